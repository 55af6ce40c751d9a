// The engine's face. The helpers stand apart, one module a family in helpers/: they run without a browser too.

export * from './assets';
export {
  type CoreRequest,
  createAlpha,
  createAnimation,
  createAssets,
  createBitmapTextComponent,
  createCamera,
  createChild,
  createClick,
  createCoreFactory,
  createCustomCursor,
  createDebugGuideComponent,
  createDispatch,
  createDisplay,
  createDrag,
  createDummyCamera,
  createHitTest,
  createHTMLTextComponent,
  createInputTextComponent,
  createLayer,
  createLoader,
  createMaskableByRect,
  createMaskableBySprite,
  createMousePress,
  createMovement,
  createParticleComponent,
  createPointerInput,
  createPopupManager,
  createPosition,
  createRender,
  createRenderFilter,
  createRotation,
  createScale,
  createSoundEffect,
  createSpine,
  createSvgComponent,
  createTextComponent,
  createTexture,
  createTint,
  createTween,
  createVisible,
  createVocalSound,
  type EntityRequest,
  getCoreComponents,
  type ScaleRequest,
} from './componentFactories';
export {
  DIRECTION_BACKWARD,
  DIRECTION_FORWARD,
  PLAYBACK_LOOPING,
  PLAYBACK_ONCE,
  PLAYBACK_YOYO,
  type Playback,
  SPEED_15_FPS,
  SPEED_30_FPS,
  SPEED_60_FPS,
} from './components/animationConstants';
export { ACTIVITY_EXIT, GO_TO_HEXLARK } from './components/dispatch';
export type { Extent } from './components/drag';
export { TYPE_DISPLAY, TYPE_RECT, TYPE_SPINE } from './components/hitTestTypes';
export type { PointerType } from './components/pointerInput';
export { type Ease, easeNone, type TweenBit, type TweenRequest } from './components/tween';
export type { Context, HostCallbacks, LaunchRecord, Tarnwick, ViewEntry, ViewHandle } from './context';
export { corePackage } from './corePackage';
export { createView, type ViewParts } from './createView';
export {
  type ComponentRequest,
  type ComponentType,
  type CreationRecord,
  defineComponent,
  defineSystem,
  defineTag,
  type EntityView,
  type Instance,
  type Tag,
} from './declare';
export { definePackage, type Package } from './definePackage';
export { log, logError, logInfo, logStyledInfo, logStyledWarning, logWarning } from './logger';
export type { ParticleConfig } from './particles/config';
export { create as createEngine, type Engine } from './registry';
