export * as FeatureFlags from './FeatureFlags';
export { FeaturesProvider } from './FeaturesProvider';
export type { Flag, FlagSources } from './flags';
