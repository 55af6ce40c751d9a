export {
  createUnderwaterLandscape,
  underwaterLandscapePackage,
} from './underwater/underwaterLandscapePackage';
