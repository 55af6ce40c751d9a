import { characterPoses, createPoseActor } from '../../characters/common';
import { createPartsOf } from '../../common/parts';
import type { Context } from '../../core/context';
import { defineSystem } from '../../core/declare';
import { chooseRandomElement } from '../../core/helpers/arrayUtils';
import { randomDecimalNumber, wasRandomNumChosen } from '../../core/helpers/randomUtils';
import { VAVERIZA_ENGINEER } from '../../popups';
import { sound, type TrainArt } from './assets';

const { IDLE, LOITER, WON_POINT, LOST_POINT, CELEBRATION } = characterPoses;
export const GO_REGULAR_SPEED = 'goRegularSpeed';
export const GO_FAST_SPEED = 'goFastSpeed';
const PULL_LEVER = 'pullLever';

const SOFTLY = 0.15; // seconds from one move into another

const WHISTLE = 'trainWhistle';
const LATEST_WHISTLE = 3; // seconds
function maybeWhistle({ engine }: Context) {
  const soundEffect = engine.getSingleton('soundEffect');
  if (soundEffect.hasSoundBitWithTag(WHISTLE) || !wasRandomNumChosen(3)) return;
  const delay = randomDecimalNumber(0, LATEST_WHISTLE);
  soundEffect.add({ assetKey: sound('trainWhistle01'), volume: 0.8, delay, tag: WHISTLE });
}

const enginePackage = createPoseActor<TrainArt, 'trainEngine'>('stEngine', {
  skeleton: 'trainEngine',
  poses: {
    [IDLE]: [{ anim: 'idle', loop: true }],
    [GO_REGULAR_SPEED]: [{ anim: 'speedNormal', loop: true }],
    [GO_FAST_SPEED]: [{ anim: 'speedFast', loop: true }],
  },
  sounds: {
    [GO_FAST_SPEED]: [
      {
        oneOf: [
          'trainSpark01',
          'trainSpark02',
          'trainSpark03',
          'trainSpark04',
          'trainSpark05',
          'trainSpark06',
          'trainSpark07',
          'trainSpark08',
          'trainSpark09',
        ],
      },
    ],
  },
  effects: { [GO_REGULAR_SPEED]: maybeWhistle },
});

const atEase = { anim: 'idle', loop: true } as const;

const engineerPackage = createPoseActor<TrainArt, 'engineerVaveriza'>('stEngineer', {
  skeleton: 'engineerVaveriza',
  skin: () => 'engineer',
  portrait: VAVERIZA_ENGINEER,
  poses: {
    [IDLE]: [atEase],
    [GO_REGULAR_SPEED]: [atEase],
    [GO_FAST_SPEED]: [{ anim: 'speeding', loop: true }],
    [LOITER]: [{ anim: ['wave', 'hat_pop'] }, atEase],
    [WON_POINT]: [{ anim: 'clap' }, atEase],
    [LOST_POINT]: [{ anim: 'incorrect' }, atEase],
  },
  fades: [
    ['idle', 'speeding', SOFTLY],
    ['speeding', 'idle', SOFTLY],
    ['idle', 'wave', SOFTLY],
    ['idle', 'hat_pop', SOFTLY],
    ['idle', 'clap', SOFTLY],
    ['idle', 'incorrect', SOFTLY],
    ['incorrect', 'clap', SOFTLY],
  ],
  sounds: {
    [GO_FAST_SPEED]: [{ oneOf: ['speedBoostVaveriza01', 'speedBoostVaveriza02', 'speedBoostVaveriza03'] }],
    [WON_POINT]: [{ oneOf: ['happyVaveriza01', 'happyVaveriza02', 'happyVaveriza03'] }],
    [LOST_POINT]: [{ oneOf: ['sadVaveriza01'] }],
  },
});

const pointsmanPackage = createPoseActor<TrainArt, 'engineerVaveriza'>('stPointsman', {
  skeleton: 'engineerVaveriza',
  skin: () => 'switchOperator',
  poses: { [IDLE]: [atEase], [PULL_LEVER]: [{ anim: 'lever_pull' }, atEase] },
  fades: [['idle', 'lever_pull', SOFTLY]],
});

/** Round the truck's envelope; below the toolbar and the pause menu. */
function sparkle(context: Context, truck: string) {
  const { spine } = createPartsOf(context, truck);
  for (let i = 0; i < 5; i += 1) {
    const id = spine(`sparkle_${i}`, {
      assetKey: 'starburst',
      x: randomDecimalNumber(-200, -70),
      y: randomDecimalNumber(-233, -193),
      scale: randomDecimalNumber(0.1, 0.3),
      layer: 10,
    });
    const star = context.engine.entityApi.getComponent(id, 'spine');
    star.setTimeScale(randomDecimalNumber(0.6, 1));
    star.setAnimation({ anim: chooseRandomElement(['starburst1', 'starburst2']), loop: true });
  }
}

const truckPackage = createPoseActor<TrainArt, 'truck'>('stTruck', {
  skeleton: 'truck',
  poses: {
    [IDLE]: [{ anim: 'truck_idle', loop: true }],
    [CELEBRATION]: [{ anim: 'truck_wave', loop: true }],
  },
  fades: [['truck_idle', 'truck_wave', SOFTLY]],
  sounds: { [CELEBRATION]: [{ oneOf: ['truckHorn'], volume: 0.5 }] },
  effects: { [CELEBRATION]: sparkle },
});

export const figurePackages = [enginePackage, engineerPackage, pointsmanPackage, truckPackage];

/** From here on the pointsman can be seen at his work as the train rides past. */
const PULLS_AT_X = 1500;

/** Each sets the points for the train once. */
export const pointsmen = () =>
  defineSystem({
    id: 'st_pointsmen',
    entities: [{ name: 'pointsmen', components: ['stPointsman', 'character', 'display'] }],
    system({ pointsmen }) {
      for (const { character, display } of pointsmen) {
        const { pose, pendingPose, initialised } = character.state;
        if (!initialised || display.state.x > PULLS_AT_X) continue;
        if (pose !== PULL_LEVER && pendingPose !== PULL_LEVER) character.setPendingPose(PULL_LEVER);
      }
    },
  });
