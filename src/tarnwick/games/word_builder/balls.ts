import { distanceBetweenTwoPoints, type Point } from '../../common/pointHelpers';
import { SCHOOL_FONT_AR } from '../../core/assets/fonts';
import type { Context } from '../../core/context';
import { defineSystem } from '../../core/declare';
import { createLetterMoves, LETTER, type Letter, type LetterTable } from '../common/letter_slots';
import { clips, picture } from './assets';
import { deckPlaces, readDeck, settle } from './deck';

const onDeck = (letters: readonly Letter[]) =>
  letters.filter(({ slotLetter }) => slotLetter.state.slot === null && !slotLetter.state.isHeld);

/** The free place on the deck that is nearest. */
function findHome(ball: Letter, letters: readonly Letter[], homes: readonly Point[]) {
  const taken = onDeck(letters.filter((letter) => letter !== ball)).map(
    ({ slotLetter }) => slotLetter.state.home,
  );
  const distanceTo = (home: number) => distanceBetweenTwoPoints(homes[home] as Point, ball.position.state);
  const free = [...homes.keys()].filter((home) => !taken.includes(home));
  return free.reduce((best, home) => (distanceTo(home) < distanceTo(best) ? home : best));
}

const drops = { oneOf: clips('sfxBallDrop'), volume: 0.8 };

/** Cannon balls in two pyramids, and a long ruler with hollows for them. */
export const BALLS: LetterTable = {
  size: { width: 100, height: 100 },
  picture: picture('cannon_ball.png'),
  style: { fontFamily: SCHOOL_FONT_AR, fontSize: 80, textColour: '#dddddd' },
  layer: 25,
  row: { width: 100, gap: 0, edge: 10, middleY: 625, letter: { x: 0, y: -50 } },
  slot: {
    picture: picture('cannon_ball_divot.png'),
    glow: picture('cannon_ball_divot_glow.png'),
    offset: { x: 0, y: 42 },
    layer: 23,
  },
  catches: [570, 670],
  pushes: 50,
  homes: (_, { engine }) => deckPlaces(engine.getSingleton('camera').state.virtualWidth),
  read: readDeck,
  findHome,
  sounds: { pick: { oneOf: clips('sfxClick'), volume: 0.8 }, intoSlot: drops, home: drops },
};

/** Balls that have lost what they lay on roll down. */
export const rolling = (context: Context) => {
  const { toHome } = createLetterMoves(context, BALLS);
  return defineSystem({
    id: 'wb_rolling',
    entities: [{ name: 'letters', components: LETTER }],
    system({ letters }) {
      const balls = onDeck(letters);
      const places = balls.map(({ slotLetter }) => slotLetter.state.home);
      for (const { from, to } of settle(places)) toHome(balls[places.indexOf(from)] as Letter, to);
    },
  });
};
