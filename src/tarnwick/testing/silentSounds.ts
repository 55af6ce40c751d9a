import { Howl, type HowlOptions } from 'howler';

type Play = { id: number; left: number; isPlaying: boolean; hasStarted: boolean };
type Silent = { options: HowlOptions; plays: Map<number, Play>; rate: number; isLoaded: boolean };

/** Puts silence in place of the audio player: every sound lasts `seconds` of frame time, however fast a test runs. */
export function silenceSounds(seconds: number) {
  const real = { ...Howl.prototype };
  const sounds = new Map<Howl, Silent>();
  let lastID = 0;

  const own = (howl: Howl) => sounds.get(howl) as Silent;
  const playOf = (howl: Howl, id?: number) =>
    own(howl).plays.get(id ?? [...own(howl).plays.keys()].at(-1) ?? 0);

  Object.assign(Howl.prototype, {
    init(this: Howl, options: HowlOptions) {
      sounds.set(this, { options, plays: new Map(), rate: 1, isLoaded: false });
      return this;
    },
    state(this: Howl) {
      return sounds.get(this)?.isLoaded ? 'loaded' : 'loading';
    },
    play(this: Howl, id?: number) {
      const old = id === undefined ? undefined : playOf(this, id);
      if (!old) lastID += 1;
      const play = old ?? { id: lastID, left: seconds, isPlaying: false, hasStarted: false };
      own(this).plays.set(play.id, Object.assign(play, { isPlaying: true, hasStarted: false }));
      return play.id;
    },
    pause(this: Howl, id?: number) {
      const play = playOf(this, id);
      if (play?.isPlaying) {
        play.isPlaying = false;
        own(this).options.onpause?.(play.id);
      }
      return this;
    },
    stop(this: Howl) {
      own(this).plays.clear();
      return this;
    },
    playing(this: Howl) {
      return [...own(this).plays.values()].some((play) => play.isPlaying);
    },
    rate(this: Howl, rate: number) {
      own(this).rate = rate;
      return this;
    },
    volume(this: Howl, volume?: number) {
      if (volume === undefined) return own(this).options.volume ?? 1;
      own(this).options.volume = volume;
      return this;
    },
    fade(this: Howl, _from: number, to: number) {
      own(this).options.volume = to;
      return this;
    },
    stereo(this: Howl) {
      return this;
    },
    duration: () => seconds,
    off(this: Howl) {
      own(this).options = {} as HowlOptions;
      return this;
    },
    unload(this: Howl) {
      sounds.delete(this);
    },
  });

  return {
    /** Lets the sounds go on by the time of one frame. */
    advance(dt: number) {
      for (const sound of [...sounds.values()]) {
        const { options, plays, rate } = sound;
        if (!sound.isLoaded) {
          sound.isLoaded = true;
          options.onload?.(0);
        }
        for (const play of [...plays.values()]) {
          if (!play.isPlaying) continue;
          if (!play.hasStarted) options.onplay?.(play.id);
          play.hasStarted = true;
          play.left -= dt * rate;
          if (play.left > 0) continue;
          if (options.loop) play.left = seconds;
          else plays.delete(play.id);
          options.onend?.(play.id);
        }
      }
    },
    /** How many sounds have been made and not released. */
    count: () => sounds.size,
    giveBack: () => void Object.assign(Howl.prototype, real),
  };
}
export type SilentSounds = ReturnType<typeof silenceSounds>;
