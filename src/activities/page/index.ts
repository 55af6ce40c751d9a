export { ActivityKindSwitch } from './ActivityKindSwitch';
