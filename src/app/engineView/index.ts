export { EngineScene } from './EngineScene';
export { TarnwickLauncher } from './TarnwickLauncher';
