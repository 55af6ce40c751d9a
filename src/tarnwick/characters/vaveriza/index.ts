import { createPreload } from '../../core/assets/preloadSystem';
import { definePackage } from '../../core/definePackage';
import { createFinal } from '../common/createFinal';
import { ASSETS } from './assets';
import {
  vaveriza,
  vaverizaAntlers,
  vaverizaBody,
  vaverizaCard,
  vaverizaFace,
  vaverizaPart,
  vaverizaWord,
} from './components';
import { create as vaverizaSoundEffects } from './systems/vaverizaSoundEffects';
import { create as vaverizaSpriteAnim } from './systems/vaverizaSpriteAnim';
import { create as vaverizaSpriteCreate } from './systems/vaverizaSpriteCreate';
import { create as vaverizaSpriteDragging } from './systems/vaverizaSpriteDragging';
import { create as vaverizaWords } from './systems/vaverizaWords';

export {
  VAVERIZA_CARD_WITH_HANDS,
  VAVERIZA_CARD_WITHOUT_HANDS,
  VAVERIZA_DRAG_CARD,
  VAVERIZA_HOLE,
} from './assets';
export { isMoveOver, letSniff, placeVaveriza, startMove } from './moves';
export { dropCard, wordOf, writeOnCard } from './word';

/** An antlered creature that pops out of a hole with a card. */
export const vaverizaPackage = definePackage({
  systems: [
    createPreload('vaveriza_preload', ASSETS),
    vaverizaSpriteCreate,
    vaverizaSpriteAnim,
    vaverizaSpriteDragging,
    vaverizaWords,
    vaverizaSoundEffects,
    createFinal('vaverizaFinal', 'vaveriza'),
  ],
  components: [
    vaveriza,
    vaverizaAntlers,
    vaverizaBody,
    vaverizaCard,
    vaverizaFace,
    vaverizaPart,
    vaverizaWord,
  ],
});
