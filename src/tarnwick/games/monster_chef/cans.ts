import { createMotions } from '../../common/motions';
import type { Context } from '../../core/context';
import { defineSystem } from '../../core/declare';
import { shuffleClean } from '../../dictionary';
import type { Phoneme } from '../../student/activityProps';
import { SLEEP } from '../common/activity';
import { makePiece, setOpen } from '../common/pieces';
import { createTin, paint, TIN_SIZE, TIN_STEP, write } from './tins';
import { CANS_IN_A_ROW, cansFor, hasSilentE } from './words';

const SHELVES = { x: 154, y: 527, step: 78.625 };
const LAYER = 60;

const PLAIN = '#FFFFFF';
const SPENT = '#929292';
/** Seconds. */
const FADE_OUT = { delay: 1.2, duration: 0.4 };

const rowOf = (place: number) => Math.floor(place / CANS_IN_A_ROW);
/** As a child reads the shelves. */
const read = (cans: readonly Phoneme[]) =>
  [cans.slice(0, CANS_IN_A_ROW), cans.slice(CANS_IN_A_ROW)]
    .map((row) => row.map(({ name }) => name.toLowerCase()).join(''))
    .join(' ');

function createCan(context: Context, { name, audio }: Phoneme, place: number) {
  const id = `letterCan_${place}`;
  const x = SHELVES.x + TIN_STEP * (place % CANS_IN_A_ROW);
  const y = SHELVES.y + SHELVES.step * rowOf(place);
  createTin(context, id, { x, y, layer: LAYER, text: name });
  makePiece(context, id, { name, ...TIN_SIZE, needsPlace: true });
  const params = { phoneme: name, clip: audio.source };
  const { addComponent, getComponent } = context.engine.entityApi;
  addComponent(id, { type: 'mcLetterCan', params });
  getComponent(id, 'hitTest').state.enabled = false; // until its sound is asked for
}

/** What has been poured shows how it was, and fades. */
export function fadeCan(context: Context, id: string, colour = PLAIN) {
  const { getComponent } = context.engine.entityApi;
  const { delay, duration } = FADE_OUT;
  const tween = getComponent(id, 'tween');
  paint(context, id, colour);
  tween.clearAll();
  tween.add({ target: getComponent(id, 'alpha'), duration, values: { alpha: 0 }, props: { delay } });
}

/** Full again, it grows at its place on the shelf. */
export function refillCan(context: Context, id: string) {
  const { getComponent } = context.engine.entityApi;
  const { homeX, homeY, homeLayer } = getComponent(id, 'piece').state;
  getComponent(id, 'tween').clearAll();
  getComponent(id, 'alpha').state.alpha = 1;
  getComponent(id, 'layer').state.layer = homeLayer;
  getComponent(id, 'position').move({ x: homeX, y: homeY });
  write(context, id, getComponent(id, 'mcLetterCan').state.phoneme);
  paint(context, id, PLAIN);
  createMotions(context).popIn(id, TIN_SIZE);
}

/** Fills the shelves for each word, and opens them for each answer. */
export const cans = (context: Context) =>
  defineSystem({
    id: 'mc_letter_can_creation',
    singleton: [
      { name: 'game', component: 'mcGameState' },
      { name: 'questions', component: 'mcQuestionData' },
      { name: 'dictionaryData', component: 'dictionaryData' },
    ],
    entities: [{ name: 'letterCans', components: ['mcLetterCan', 'hitTest'] }],
    system({ game: { state }, questions, dictionaryData, letterCans }) {
      if (state.letterCanState === 'setupNextWord') {
        const { bannedWords } = dictionaryData.state;
        const onShelves = shuffleClean(cansFor(questions.getCurrentWord()), read, bannedWords);
        for (const [place, phoneme] of onShelves.entries()) createCan(context, phoneme, place);
      } else if (state.letterCanState === 'reenable') {
        const toCome = questions.getPhonemes().slice(questions.getPhonemeIndex());
        const isSilentEKnown = !toCome.some(({ name }) => hasSilentE(name));
        const isSpent = ({ mcLetterCan }: (typeof letterCans)[number]) =>
          isSilentEKnown && hasSilentE(mcLetterCan.state.phoneme);
        for (const can of letterCans) {
          setOpen([can], !isSpent(can));
          if (isSpent(can)) paint(context, can.id, SPENT);
        }
      }
      state.letterCanState = SLEEP;
    },
  });
