import { expect, test } from 'vitest';
import { damage, getImpactDamage, makeWet } from './damage';
import type { PobState } from './pob';
import { POB_TYPES, type PobType } from './pobTypes';

const newPob = (pobType: PobType): PobState => ({
  pobType,
  record: POB_TYPES[pobType],
  health: POB_TYPES[pobType].health,
  currentFrame: 0,
  previousFrame: 0,
  hasEnteredWater: false,
  hasTouchedAnything: false,
});

test.each<{ pobType: PobType; hits: number[]; outcomes: string[]; frame: number; why: string }>([
  { pobType: 'glassMed', hits: [600], outcomes: ['damaged'], frame: 1, why: 'glass cracks' },
  { pobType: 'glassMed', hits: [500], outcomes: ['damaged'], frame: 1, why: 'half its health rounds up' },
  { pobType: 'woodMed', hits: [1200, 400], outcomes: ['damaged', 'damaged'], frame: 2, why: 'step by step' },
  {
    pobType: 'woodMed',
    hits: [100, 100],
    outcomes: ['none', 'none'],
    frame: 0,
    why: 'scratches do not show',
  },
  { pobType: 'woodMed', hits: [2500], outcomes: ['destroyed'], frame: 0, why: 'one hard hit breaks it' },
  { pobType: 'redTurtle', hits: [300], outcomes: ['none'], frame: 0, why: 'a turtle bears all its health' },
  {
    pobType: 'redTurtle',
    hits: [301, 9999],
    outcomes: ['damaged', 'none'],
    frame: 1,
    why: 'it never breaks',
  },
  { pobType: 'stoneMed', hits: [99999], outcomes: ['none'], frame: 0, why: 'nothing hurts a stone' },
])('$pobType hit for $hits: $why', ({ pobType, hits, outcomes, frame }) => {
  const pob = newPob(pobType);
  expect(hits.map((amount) => damage(pob, amount))).toEqual(outcomes);
  expect(pob.currentFrame).toBe(frame);
});

test('a turtle in the water is happy, and stays so', () => {
  const turtle = newPob('blueTurtle');
  makeWet(turtle);
  expect([damage(turtle, 1000), turtle.currentFrame]).toEqual(['none', 2]);
});

const hit = (impulseNormal: number, collideType = 'wood') => ({
  impulseNormal,
  otherUserData: { collideType },
});
test.each([
  { impacts: [], amount: 0, why: 'a touch without force' },
  { impacts: [hit(0.005)], amount: 0, why: 'only a nudge' },
  { impacts: [hit(0.02), hit(0.9)], amount: 175, why: 'the first of the frame counts' },
  {
    impacts: [hit(0.5), hit(0.02, 'cannonBall')],
    amount: 525,
    why: 'a ball counts before all else, threefold',
  },
  { impacts: [hit(0.02), hit(0.009, 'cannonBall')], amount: 175, why: 'unless it only rolls' },
])('$why: $amount', ({ impacts, amount }) => {
  expect(getImpactDamage(impacts)).toBeCloseTo(amount);
});
