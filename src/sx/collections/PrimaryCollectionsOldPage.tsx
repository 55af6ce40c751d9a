/** The same page: nothing in it depends on the frame. */
export { GemCollections as default } from './GemCollections';
