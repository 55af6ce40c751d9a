import { word_pictures } from '#art';
import type { ActivityProps, StationQuestion } from '../../student/activityProps';
import { activityProps, launchActivity } from '../common/activity/fixtures';
import soundTrain from './index';
import { requiredExtras } from './speech';

const pictures: Record<string, string> = word_pictures.images;

/** Such as "begins s: sun map dog": the first word is the right one; each is written with the letters of its own sound. */
function questionOf(line: string): StationQuestion {
  const [asked = '', words = ''] = line.split(': ');
  const [location = '', name = ''] = asked.split(' ');
  return {
    phoneme: { name, location, audio: { source: `/sounds/${name}.mp3` } },
    words: words
      .split(' ')
      .filter(Boolean)
      .map((word, i) => ({
        name: word,
        isCorrect: i === 0,
        image: { source: pictures[`stickers/${word}.png`] ?? `/pictures/${word}.png` },
        audio: { source: `/words/${word}.mp3`, phonemeSource: `/sounds/of-${word}.mp3` },
      })),
  };
}

const SEED = 5; // leaves two or three stations in their order

type Request = Partial<ActivityProps> & { stations: readonly (readonly string[])[] };
export function trainProps({ stations, ...more }: Request) {
  const wordGameContent = {
    words: [],
    stations: stations.map((lines) => ({ questions: lines.map(questionOf) })),
  };
  return activityProps({ wordGameContent, extras: requiredExtras(wordGameContent), seed: SEED, ...more });
}

type Stage = Pick<Awaited<ReturnType<typeof launchActivity<'st'>>>, 'engine' | 'component'>;

/** The carts of the platform that can be taken. */
export const openCarts = ({ engine, component }: Stage) =>
  engine
    .getIDsOfFilteredEntities(['stTopCart', 'hitTest'])
    .filter((id) => component(id, 'hitTest').state.enabled)
    .map((id) => ({ id, word: component(id, 'stCart').state.load?.word }));

/** What the train has loaded, from the engine on. */
export const loadsOf = ({ engine, component }: Stage) =>
  engine.getIDsOfFilteredEntities('stBottomCart').map((id) => component(id, 'stCart').state.load?.word.name);

/** The first empty cart of the train. */
export const placeOn = ({ engine, component }: Stage) =>
  engine.getIDsOfFilteredEntities('stBottomCart').find((id) => component(id, 'hitTest').state.enabled) ?? '';

export async function playTrain(
  props: ActivityProps,
  options: { isPausedAlways?: boolean; width?: number; soundSeconds?: number } = {},
) {
  const play = await launchActivity(soundTrain, 'st', { soundSeconds: 0.3, ...options, props });
  const waitForCarts = () => {
    play.waitUntil(() => openCarts(play).length > 0);
    play.run(0.5); // they roll in
  };
  const cartWith = (isRight: boolean) => {
    const cart = openCarts(play).find(({ word }) => word?.isCorrect === isRight);
    if (!cart) throw new Error('There is no such cart');
    return cart;
  };
  return {
    ...play,
    waitForCarts,
    /** From the last question of a station to the truck at the house. */
    waitForTruck: () => play.waitUntil(() => play.game.state.deliveryState === 'celebrate'),
    cartWith,
    loads: () => loadsOf(play),
    place: () => placeOn(play),
    /** Past the opening picture, to the first question. */
    skipOpening() {
      play.tap('skipBtn');
      waitForCarts();
    },
    load(isRight: boolean) {
      waitForCarts();
      const { id, word } = cartWith(isRight);
      play.drag(id, placeOn(play));
      return word?.name;
    },
  };
}
