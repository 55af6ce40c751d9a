export { TarnwickLauncher } from './TarnwickLauncher';
