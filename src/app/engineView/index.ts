export { EngineScene } from './EngineScene';
export { TarnwickLauncher } from './TarnwickLauncher';
export { useEarlyView } from './useEarlyView';
