import { NON_CRITICAL_FILE_PLACEHOLDER } from '../assets/assetDescriptors';
import type { SoundBit } from '../components/soundEffect';
import { defineSystem } from '../declare';
import { createSound, followEnginePause, noteEnginePause, type Sound } from './sound';

type Frame = {
  soundEffect: Components['soundEffect'];
  /** Data addresses by asset key. */
  sfx: Record<string, string>;
  sounds: Map<SoundBit, Sound>;
};

function soundOf(bit: SoundBit, { soundEffect, sfx, sounds }: Frame) {
  const { assetKey } = bit;
  if (assetKey === undefined) throw new Error('Tried to play soundBit with undefined assetKey');
  const source = sfx[assetKey];
  if (!source) throw new Error(`Assets singleton does not have sfx with assetKey '${assetKey}'`);
  let sound = sounds.get(bit);
  if (!sound) {
    sound = createSound(source, soundEffect.state.areSoundEffectsMuted ? 0 : bit.volume, {
      onLoad() {
        bit.hasLoaded = true;
      },
      onStart() {
        bit.hasStarted = true;
        bit.hasErrored = false; // the player has woken late
      },
      onEnd() {
        bit.onSoundCompleteHasBeenCalled = true;
      },
      onFail() {
        bit.hasErrored = true;
      },
    });
    sounds.set(bit, sound);
  }
  return sound;
}

function remove(bit: SoundBit, { soundEffect, sounds }: Frame) {
  sounds.get(bit)?.free();
  sounds.delete(bit);
  delete soundEffect.state.soundBits[bit.instanceName];
}

/** Acts on what the game has asked for since the last frame. */
function fulfil(bit: SoundBit, frame: Frame) {
  if (bit.needsToPlay) soundOf(bit, frame).play();
  else if (bit.needsToPause) frame.sounds.get(bit)?.pause();
  else if (bit.needsToResume) frame.sounds.get(bit)?.resume();

  const sound = frame.sounds.get(bit);
  const isMuted = frame.soundEffect.state.areSoundEffectsMuted; // then it gets its volume when that ends
  if (bit.needsToUpdateRate) sound?.setRate(bit.rate);
  if (bit.needsToUpdateVolume && !isMuted) sound?.setVolume(bit.volume);
  if (bit.needsToUpdateStereo) sound?.setStereo(bit.stereo);
  if (bit.needsToFade && !isMuted) sound?.fade(bit.fadeDestVolume ?? bit.volume, bit.fadeDuration ?? 0);

  bit.needsToPlay = bit.needsToPause = bit.needsToResume = false;
  bit.needsToUpdateRate = bit.needsToUpdateVolume = bit.needsToUpdateStereo = bit.needsToFade = false;
  bit.fadeOrigVolume = bit.fadeDestVolume = bit.fadeDuration = null;
}

function countPlay(bit: SoundBit) {
  bit.completedLoops += 1;
  if (bit.loopForever || bit.completedLoops < bit.requiredLoops) bit.needsToPlay = true;
  else bit.needsToDelete = bit.hasCompleted = true;
}

/** Whoever waits for the end of a sound that cannot be heard must not wait for ever; a loop waits for its file. */
function endSilently(bit: SoundBit) {
  if (!bit.loopForever) bit.hasErrored = bit.needsToDelete = bit.hasCompleted = true;
}

function update(bit: SoundBit, dt: number, frame: Frame) {
  followEnginePause(bit, frame.sounds.get(bit), bit.needsToPlay || bit.needsToResume);
  if (bit.pausedByPauseMenu) return;
  if (bit.needsToDelete) return remove(bit, frame);
  if (bit.hasErrored || frame.sfx[bit.assetKey] === NON_CRITICAL_FILE_PLACEHOLDER) return endSilently(bit);
  if (bit.needsToDelay) {
    bit.completedDelay += dt;
    bit.needsToDelay = bit.completedDelay < bit.requiredDelay;
    return;
  }
  fulfil(bit, frame);
  if (bit.onSoundCompleteHasBeenCalled) countPlay(bit);
  bit.onSoundCompleteHasBeenCalled = false;
}

/** Plays what the `soundEffect` singleton asks for. */
export const create = () =>
  defineSystem({
    id: 'sound_effect',
    entities: [],
    singleton: [
      { name: 'assets', component: 'assets' },
      { name: 'soundEffect', component: 'soundEffect' },
    ],
    state: { sounds: new Map<SoundBit, Sound>(), wasMuted: false, wasPaused: false },
    system({ state, isPaused, assets, soundEffect }, dt) {
      const { areSoundEffectsMuted, soundBits } = soundEffect.state;
      if (areSoundEffectsMuted !== state.wasMuted) {
        state.wasMuted = areSoundEffectsMuted;
        for (const [bit, sound] of state.sounds) sound.setVolume(areSoundEffectsMuted ? 0 : bit.volume);
      }
      noteEnginePause(soundEffect, state, isPaused);
      const frame = { soundEffect, sfx: assets.state.sfx, sounds: state.sounds };
      for (const bit of Object.values(soundBits)) update(bit, dt, frame);
    },
    destroy({ state }) {
      for (const sound of state.sounds.values()) sound.free();
      state.sounds.clear();
    },
  });
