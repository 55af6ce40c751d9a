import type { SoundBitRequest } from '../../core/components/soundEffect';
import type { Context } from '../../core/context';
import { defineSystem } from '../../core/declare';
import type { SoundTrack } from './components';
import { createCoreExtendedFactory } from './effectFactories';

/** One of these sounds after a pause of so many seconds, again and again. */
export const soundTrack = <Key extends string>(
  [minDelay, maxDelay]: readonly [number, number],
  volume: number,
  keys: readonly Key[],
): SoundTrack => ({ minDelay, maxDelay, soundsAr: keys.map((assetKey) => ({ assetKey, volume })) });

type Ambience = {
  /** Each plays a random sound of its own after a random pause, again and again. */
  tracks?: Record<string, SoundTrack>;
  /** Sounds without end. */
  loops?: readonly SoundBitRequest[];
};

/** What is heard round a scene, from its launch on; it waits for sounds that load behind the scene. */
export const createAmbience =
  (prefix: string, { tracks = {}, loops = [] }: Ambience) =>
  ({ engine }: Context) =>
    defineSystem({
      id: `${prefix}_sound_effects`,
      entities: [],
      singleton: [
        { name: 'loader', component: 'loader' },
        { name: 'assets', component: 'assets' },
        { name: 'soundEffect', component: 'soundEffect' },
      ],
      state: { isLaunched: false, hasLateSounds: false, isPlaying: false },
      system({ loader, assets, soundEffect, state }) {
        if (state.isPlaying) return;
        state.isLaunched ||= loader.state.needsToLaunchView;
        state.hasLateSounds ||= assets.state.nonEssentialQueue.length > 0;
        if (!state.isLaunched || (state.hasLateSounds && !loader.haveNonEssentialAssetsLoaded())) return;
        state.isPlaying = true;
        const { createSoundBitRandomiser } = createCoreExtendedFactory({ engine });
        for (const [id, track] of Object.entries(tracks)) createSoundBitRandomiser({ id, ...track });
        for (const loop of loops) soundEffect.add({ ...loop, loopForever: true });
      },
    });
