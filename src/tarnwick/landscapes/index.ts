export { lavaLandscapePackage } from './lava/lavaLandscapePackage';
export {
  createUnderwaterLandscape,
  underwaterLandscapePackage,
} from './underwater/underwaterLandscapePackage';
