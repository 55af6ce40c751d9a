export { formatContentAsBlock, hasNode, serializeDocument } from './exerciseDocument';
export type { DataOfKind } from './kinds';
export { safeFile, safePicture } from './safety';
export { type Components, TupperwareRenderer } from './TupperwareRenderer';
