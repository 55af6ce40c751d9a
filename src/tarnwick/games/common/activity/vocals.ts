import { defineSystem } from '../../../core/declare';
import {
  type AnyQuestions,
  type CreateSystem,
  gameOf,
  type OwnOrder,
  type Prefix,
  type QuestionsOf,
  questionsOf,
} from './activitySystem';
import { SLEEP } from './gameState';

const KEY_AS_IN = 'extraVocal_asIn';
/** The clip that `wordAndSentence` requires. */
export const AS_IN_VOCAL = { name: 'as in', key: KEY_AS_IN };

/** "Ship, as in: the ship sails." A word without a sentence stands alone. */
export function wordAndSentence(questions: AnyQuestions) {
  const sentence = questions.getCurrentSentenceAudioKeys();
  return [questions.getCurrentWordAudioKey(), ...(sentence.length > 0 ? [KEY_AS_IN, ...sentence] : [])];
}

type Playlist<P extends Prefix> = (questions: QuestionsOf<P>) => string[];
type Vocals<P extends Prefix> = {
  /** What is heard, by the order that asks for it: asset keys in turn. */
  playlists: Record<OwnOrder<P, 'vocalState'>, Playlist<P>>;
  /** The order that a press of a speaker button gives, in games that have one. */
  onSpeaker?: OwnOrder<P, 'vocalState'>;
  /** The button is busy with its own order only: a press cuts all other speech short. */
  speakerInterrupts?: true;
  /** Seconds of silence before it speaks: for games in which the sound of the last answer would drown the word. */
  breath?: number;
};

/**
 * Speaks on order. While a playlist plays the sub-state is a waiting one, then "playlistComplete" for one frame,
 * then "sleep". "exit" cuts the speech short; greyed speaker buttons are deaf, and all are after "activityComplete".
 */
export const createVocals =
  <P extends Prefix>(
    prefix: P,
    { playlists, onSpeaker, speakerInterrupts, breath = 0 }: Vocals<P>,
  ): CreateSystem =>
  ({ engine }) => {
    const lists: Partial<Record<string, Playlist<P>>> = playlists;
    return defineSystem({
      id: `${prefix}_vocal`,
      singleton: [{ name: 'vocalSound', component: 'vocalSound' }],
      entities: [{ name: 'speakers', components: ['speakerBtn', 'uiButton'] }],
      state: { silence: 0 },
      system({ vocalSound, speakers, state: memory }, dt) {
        const { state } = gameOf(engine, prefix);
        const release = () => {
          for (const { speakerBtn, uiButton } of speakers) {
            uiButton.setToNotBusy();
            speakerBtn.state.vocalIsPlaying = false;
          }
        };
        const wasSpeakerClicked = speakers.some(
          ({ uiButton }) => uiButton.state.enabled && uiButton.state.wasClicked,
        );
        if (onSpeaker && wasSpeakerClicked && state.vocalState !== 'activityComplete') {
          state.vocalState = onSpeaker;
          memory.silence = breath; // who asks need not wait
        }

        const listed = lists[state.vocalState];
        memory.silence = listed ? memory.silence + dt : 0;
        if (listed && memory.silence < breath) return;
        const playlist = listed?.(questionsOf(engine, prefix));
        if (playlist) {
          vocalSound.clearPlaylist();
          for (const key of playlist) vocalSound.add(key);
          const isSilent = playlist.length === 0; // nothing will ever end it
          const isBusy = !isSilent && (!speakerInterrupts || state.vocalState === onSpeaker);
          if (!isBusy) release();
          for (const { speakerBtn } of speakers) speakerBtn.state.vocalIsPlaying = isBusy;
          state.vocalState = isSilent ? 'playlistComplete' : 'waitForPlaylistComplete';
        } else if (state.vocalState === 'waitForPlaylistComplete') {
          if (!vocalSound.state.hasPlaylistFinished) return;
          release();
          for (const { uiButton } of speakers) uiButton.enable();
          state.vocalState = 'playlistComplete';
        } else if (state.vocalState === 'playlistComplete') {
          state.vocalState = SLEEP;
        } else if (state.vocalState === 'exit') {
          vocalSound.clearPlaylist();
          release();
          state.vocalState = SLEEP;
        }
      },
    });
  };
