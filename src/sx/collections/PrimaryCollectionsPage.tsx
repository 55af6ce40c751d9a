export { GemCollections as default } from './GemCollections';
