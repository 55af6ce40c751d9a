import { Howl, Howler } from 'howler';

type Events = { onLoad?(): void; onStart(): void; onEnd(): void; onFail(): void };

/** So long the player may take to wake, in seconds, on a page that has been touched. */
const LONGEST_WAKE = 5;
/** On a machine without a loudspeaker Firefox never lets the player run, and does not tell. */
let isDeaf = false;

Howler.autoSuspend = false; // iPads may never tell that it sleeps, and then it never wakes

/**
 * Tablets halt the player: while they sleep or ring, and when headphones are pulled out. It does not notice, and plays
 * on unheard. Some let it go on only in a touch.
 */
function wakePlayer() {
  const { ctx } = Howler;
  if (ctx && ctx.state !== 'running') ctx.resume().catch(() => {}); // the next sound or touch tries again
}
for (const touch of ['touchend', 'click', 'keydown']) document.addEventListener(touch, wakePlayer, true);

/** One sound of the audio player, which is held to what was asked of it last. */
export function createSound(source: string, volume: number, events: Events) {
  let listener: Events | undefined = events;
  let id: number | undefined;
  let meantToBePlaying = false;
  let isHalted = false;
  let isWaitingToStart = false;

  const player = new Howl({
    src: source,
    volume,
    onload() {
      listener?.onLoad?.();
      // A clip that another sound still holds is there at once, and told of later: it has begun by then.
      if (meantToBePlaying && id === undefined) start();
    },
    onloaderror: () => listener?.onFail(),
    onplayerror: () => listener?.onFail(),
    onplay() {
      isWaitingToStart = false;
      // The player starts late: before the page's first touch it waits for that.
      if (meantToBePlaying) listener?.onStart();
      else player.pause(id);
    },
    onpause() {
      if (meantToBePlaying) player.play(id);
    },
    onend() {
      meantToBePlaying = false;
      listener?.onEnd();
    },
  });

  /** Goes on with the play of the given id, or begins a new one. */
  function start(play?: number) {
    if (player.state() !== 'loaded') return;
    isWaitingToStart = true;
    wakePlayer();
    id = player.play(play);
    giveUpLater(isDeaf ? player.duration() : LONGEST_WAKE); // as if it were heard
  }

  function giveUpLater(seconds: number) {
    if (!isWaitingToStart || !meantToBePlaying || !Howler.ctx) return;
    const mayStart = navigator.userActivation?.hasBeenActive && !document.hidden;
    if (seconds > 0) setTimeout(giveUpLater, 1000, mayStart ? seconds - 1 : LONGEST_WAKE);
    else {
      isDeaf = true;
      listener?.onFail();
    }
  }

  return {
    isMeantToBePlaying: () => meantToBePlaying,
    play() {
      isHalted = false;
      meantToBePlaying = true;
      start();
    },
    pause() {
      if (!meantToBePlaying) return;
      isHalted = true;
      meantToBePlaying = false;
      if (id !== undefined) player.pause(id);
    },
    /** Goes on from where it was paused; a sound that had ended stays silent. */
    resume() {
      if (!isHalted) return;
      isHalted = false;
      meantToBePlaying = true;
      start(id);
    },
    // The player ignores a change to more than 1.
    setVolume: (to: number) => void player.volume(Math.min(to, 1)),
    setRate: (rate: number) => void player.rate(rate),
    setStereo: (pan: number) => void player.stereo(pan),
    fade: (to: number, seconds: number) => void player.fade(player.volume(), Math.min(to, 1), seconds * 1000),
    free() {
      // The player tells of everything a moment later, even if nobody is to hear of it any more.
      listener = undefined;
      meantToBePlaying = false;
      player.off();
      // The touch that wakes all waiting sounds may end their view too: they must not vanish before they wake.
      if (isWaitingToStart) setTimeout(player.unload.bind(player));
      else player.unload();
    },
  };
}
export type Sound = ReturnType<typeof createSound>;

type Bit = {
  pausedByPauseMenu: boolean;
  justUpdatedByPauseMenu: boolean;
  wasPlayingBeforePauseMenu: boolean;
};

/** Halts a sound when the engine pauses and goes on from there when it resumes. */
export function followEnginePause(bit: Bit, sound: Sound | undefined, isAboutToPlay = false) {
  if (!bit.justUpdatedByPauseMenu) return;
  if (bit.pausedByPauseMenu && sound?.isMeantToBePlaying()) {
    bit.wasPlayingBeforePauseMenu = true;
    sound.pause();
  } else if (!bit.pausedByPauseMenu && bit.wasPlayingBeforePauseMenu) {
    bit.wasPlayingBeforePauseMenu = false;
    if (!isAboutToPlay) sound?.resume();
  }
}

type PauseHelpers = {
  pauseFromPauseMenu(): void;
  resumeFromPauseMenu(): void;
  clearJustUpdatedByPauseMenu(): void;
};

/** Marks the sounds of one singleton in the frame in which the engine pauses or resumes. */
export function noteEnginePause(component: PauseHelpers, state: { wasPaused: boolean }, isPaused: boolean) {
  component.clearJustUpdatedByPauseMenu();
  if (isPaused === state.wasPaused) return;
  state.wasPaused = isPaused;
  if (isPaused) component.pauseFromPauseMenu();
  else component.resumeFromPauseMenu();
}
