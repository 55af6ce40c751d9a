export { countResources } from './countResources';
export type { HostCall } from './hostLog';
export type { Spot } from './pointer';
export { startView, type TestOptions, type TestView } from './startView';
