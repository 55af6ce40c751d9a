import { defineSystem } from '../../../core/declare';
import { createUIFactory } from '../../../ui';
import { type CreateSystem, gameOf, type Prefix, SLEEP } from '../activity';
import { STEP_LABEL_BUTTON, STEPS_AR } from './stepIcons';
import type { LookCoverWriteState } from './steps';

/** In the 1024 by 768 layout. */
const FIRST = { x: 395, y: 87 };
const DISTANCE = 50;
const LAYER = 40;
const ACTIVATED_STEP_ALPHA = 1;
const DEACTIVATED_STEP_ALPHA = 0.6;

const idOf = (stepName: string) => `${stepName}Icon`;

/** A row of icons; it lights the one of the step that the student is at. */
export const createStepLabels =
  (prefix: Prefix): CreateSystem =>
  ({ engine }) => {
    function createIcons(camera: Components['camera']) {
      STEPS_AR.forEach(({ stepName, icon }, index) => {
        const style = {
          icon,
          x: camera.translateX(FIRST.x + DISTANCE * index),
          y: camera.translateY(FIRST.y),
          layer: LAYER,
          alpha: DEACTIVATED_STEP_ALPHA,
          invertedColours: true,
          isButton: false,
        };
        createUIFactory({ engine }).createFixedIconButton(idOf(stepName), { style }, STEP_LABEL_BUTTON);
      });
    }

    return defineSystem({
      id: `${prefix}_stepLabel`,
      entities: [],
      singleton: [{ name: 'camera', component: 'camera' }],
      system({ camera }) {
        const { state } = gameOf(engine, prefix) as unknown as { state: LookCoverWriteState };
        const step = state.stepLabelState;
        if (step === SLEEP) return;
        state.stepLabelState = SLEEP;
        if (step === 'init') return createIcons(camera);
        for (const { stepName } of STEPS_AR) {
          const isLit = stepName === `${step}Step`;
          const { state: alpha } = engine.entityApi.getComponent(idOf(stepName), 'alpha');
          alpha.alpha = isLit ? ACTIVATED_STEP_ALPHA : DEACTIVATED_STEP_ALPHA;
        }
      },
    });
  };
