// What the two journey scenes are built from.

export { createAmbience } from './ambience';
export * from './carousel';
export { type CloudSettings, createClouds } from './clouds';
export { createDriver } from './driver';
export { createMoves } from './floating';
export { createPartsOf } from './parts';
export { runPromptTimer } from './prompt';
export { createRefuser, createTipCloser, passTime, refusalMemory } from './refusals';
export * from './scene';
export { disc, iconShape, panel } from './shapes';
export { SOUND_ASSETS } from './sounds';
export { createSpeechBubble, speechBubbleAssets } from './speechBubble';
