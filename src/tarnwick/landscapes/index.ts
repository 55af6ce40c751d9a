export { lavaLandscapePackage } from './lava/lavaLandscapePackage';
export { underwaterLandscapePackage } from './underwater/underwaterLandscapePackage';
