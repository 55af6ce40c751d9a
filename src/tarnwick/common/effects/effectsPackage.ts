import { definePackage } from '../../core/definePackage';
import { effectComponents } from './components';
import { create as dock } from './systems/dock';
import { create as gravity } from './systems/gravity';
import { create as hyperlinkClicks } from './systems/hyperlinkClicks';
import { create as killOnParticleComplete } from './systems/killOnParticleComplete';
import { create as killOnStageExit } from './systems/killOnStageExit';
import { create as killOnTweenComplete } from './systems/killOnTweenComplete';
import { create as momentum } from './systems/momentum';
import { create as soundBitRandomiser } from './systems/soundBitRandomiser';
import { create as spineBitRandomiser } from './systems/spineBitRandomiser';
import { create as tickerText } from './systems/tickerText';
import { create as trail } from './systems/trail';
import { create as windowLoop } from './systems/windowLoop';

/** Small behaviours that game code switches on by adding a component to an entity. */
export const effectsPackage = definePackage({
  systems: [
    dock,
    momentum,
    gravity,
    killOnStageExit,
    killOnTweenComplete,
    killOnParticleComplete,
    soundBitRandomiser,
    spineBitRandomiser,
    tickerText,
    trail,
    windowLoop,
    hyperlinkClicks,
  ],
  components: effectComponents,
});
