import { defineSystem } from '../../../core/declare';
import { chooseRandomElement } from '../../../core/helpers/arrayUtils';
import { randomDecimalNumber } from '../../../core/helpers/randomUtils';

type Track = Components['soundBitRandomiser']['state'];

function checked(name: 'minDelay' | 'maxDelay', value: number | null) {
  if (value === null || Number.isNaN(value) || value < 0)
    throw new Error(`${name} must be a positive number: ${value}`);
  return value;
}

/** Seconds, drawn anew for every sound; bounds in the wrong order are put right. */
export function getRandomDelay(track: Track) {
  const bounds = [checked('minDelay', track.minDelay), checked('maxDelay', track.maxDelay)];
  const [low = 0, high = 0] = bounds.sort((a, b) => a - b);
  track.minDelay = low;
  track.maxDelay = high;
  return low === high ? low : randomDecimalNumber(low, high);
}

function queueSound(track: Track, soundEffect: Components['soundEffect']) {
  track.instanceCount += 1;
  track.soundBitInstanceName = `${track.instanceName}${track.instanceCount}`;
  const { assetKey, volume } = chooseRandomElement(track.soundsAr);
  soundEffect.add({
    instanceName: track.soundBitInstanceName,
    assetKey,
    volume,
    delay: getRandomDelay(track),
    ...(track.tag ? { tag: track.tag } : {}),
  });
}

export const create = () =>
  defineSystem({
    id: 'sound_bit_randomiser',
    singleton: [{ name: 'soundEffect', component: 'soundEffect' }],
    entities: [{ name: 'tracks', components: ['soundBitRandomiser'] }],
    system({ tracks, soundEffect }) {
      for (const { soundBitRandomiser } of tracks) {
        const track = soundBitRandomiser.state;
        const current = soundEffect.get(track.soundBitInstanceName ?? '');
        if (track.initialised && !current?.hasCompleted) continue;
        queueSound(track, soundEffect);
        track.initialised = true;
      }
    },
  });
