// What the two journey scenes are built from.

export { orders, SLEEP } from '../../common/orders';
export { createPartsOf } from '../../common/parts';
export { type AtStep, type Steps, takeStep } from '../../common/steps';
export * from './carousel';
export { createDriver } from './driver';
export { createMoves } from './floating';
export { createPointing, runPromptTimer } from './prompt';
export { createRefuser, createTipCloser, passTime, refusalMemory } from './refusals';
export * from './scene';
export { disc, iconShape, panel } from './shapes';
export { SOUND_ASSETS } from './sounds';
export { createSpeechBubble, speechBubbleAssets } from './speechBubble';
