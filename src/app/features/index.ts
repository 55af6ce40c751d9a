export * as FeatureFlags from './FeatureFlags';
export { FeaturesProvider } from './FeaturesProvider';
