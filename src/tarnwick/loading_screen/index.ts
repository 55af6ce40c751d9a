export { preloaderPackage } from './preloaderPackage';
