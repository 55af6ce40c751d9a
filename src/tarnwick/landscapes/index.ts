export { underwaterLandscapePackage } from './underwater/underwaterLandscapePackage';
