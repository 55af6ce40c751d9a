import cameraShake from './cameraShake';
import debugTrace from './debugTrace';
import dock from './dock';
import gravity from './gravity';
import hyperlink from './hyperlink';
import killOnParticleComplete from './killOnParticleComplete';
import killOnStageExit from './killOnStageExit';
import killOnTweenComplete from './killOnTweenComplete';
import momentum from './momentum';
import soundBitRandomiser from './soundBitRandomiser';
import spineBitRandomiser from './spineBitRandomiser';
import tickerText from './tickerText';
import trail from './trail';
import windowLoop from './windowLoop';

export const effectComponents = [
  cameraShake,
  debugTrace,
  dock,
  momentum,
  gravity,
  soundBitRandomiser,
  spineBitRandomiser,
  killOnStageExit,
  killOnTweenComplete,
  killOnParticleComplete,
  windowLoop,
  tickerText,
  trail,
  hyperlink,
];
