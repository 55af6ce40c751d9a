export { EngineScene } from './EngineScene';
export { Surroundings } from './Surroundings';
export { TarnwickLauncher } from './TarnwickLauncher';
export { useEarlyView } from './useEarlyView';
