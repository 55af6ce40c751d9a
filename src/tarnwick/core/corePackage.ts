import { create as backgroundLoader } from './assets/backgroundLoader';
import { create as loaderNonEssential } from './assets/loaderNonEssential';
import { create as loaderRegular } from './assets/loaderRegular';
import { create as prepreloader } from './assets/prepreloader';
import { create as audioAutoplayJumpstart } from './audio/audioAutoplayJumpstart';
import { create as soundEffectSystem } from './audio/soundEffectSystem';
import { create as vocalSoundSystem } from './audio/vocalSoundSystem';
import { create as cameraSystem } from './camera/cameraSystem';
import { coreComponents } from './components';
import { definePackage } from './definePackage';
import { create as clickAndDragDetection } from './input/clickAndDragDetection';
import { create as customCursorSystem } from './input/customCursorSystem';
import { create as dragExtentsRepositioner } from './input/dragExtentsRepositioner';
import { create as hitTestAreaUpdater } from './input/hitTestAreaUpdater';
import { create as hitTestGuide } from './input/hitTestGuide';
import { create as mouseEventListener } from './input/mouseEventListener';
import { create as movementSystem } from './motion/movementSystem';
import { create as rotationSystem } from './motion/rotationSystem';
import { create as tweenSystem } from './motion/tweenSystem';
import { create as animationSystem } from './render/animationSystem';
import { create as childDisplaySystem } from './render/childDisplaySystem';
import { create as displaySystem } from './render/displaySystem';
import { create as layering } from './render/layering';
import { create as maskingByRect } from './render/maskingByRect';
import { create as maskingBySprite } from './render/maskingBySprite';
import { create as renderBitmapText } from './render/renderBitmapText';
import { create as renderFilter } from './render/renderFilter';
import { create as renderHtmlText } from './render/renderHtmlText';
import { create as renderInputText } from './render/renderInputText';
import { create as renderParticle } from './render/renderParticle';
import { create as renderSpine } from './render/renderSpine';
import { create as renderSprite } from './render/renderSprite';
import { create as renderStage } from './render/renderStage';
import { create as renderSvg } from './render/renderSvg';
import { create as renderText } from './render/renderText';
import { create as tintSystem } from './render/tintSystem';

/** Every view registers it first: the order of the list is the order within a frame. */
export const corePackage = definePackage({
  systems: [
    cameraSystem,
    animationSystem,
    dragExtentsRepositioner,
    displaySystem,
    childDisplaySystem,
    hitTestAreaUpdater,
    hitTestGuide,
    movementSystem,
    mouseEventListener,
    clickAndDragDetection,
    customCursorSystem,
    audioAutoplayJumpstart,
    soundEffectSystem,
    vocalSoundSystem,
    tintSystem,
    rotationSystem,
    tweenSystem,
    renderSprite,
    renderSvg,
    renderInputText,
    renderHtmlText,
    renderSpine,
    renderParticle,
    renderText,
    renderBitmapText,
    renderFilter,
    maskingBySprite,
    maskingByRect,
    layering,
    renderStage,
    prepreloader,
    loaderRegular,
    loaderNonEssential,
    backgroundLoader,
  ],
  components: coreComponents,
  singletons: ['render', 'pointerInput', 'vocalSound', 'soundEffect', 'popupManager', 'loader', 'assets'],
});
