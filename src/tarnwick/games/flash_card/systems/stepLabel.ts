import type { Context } from '../../../core/context';
import { defineSystem } from '../../../core/declare';
import { createUIFactory } from '../../../ui';
import { SLEEP } from '../../common/activity';
import { ACTIVATED_STEP_ALPHA, DEACTIVATED_STEP_ALPHA, STEP_ICONS } from '../constants';
import { STEP_LABEL_BUTTON, STEPS_AR } from '../stepIcons';

/** Lights the icon of the step that the student is at. */
export const stepLabel = ({ engine }: Context) => {
  function createIcons(camera: Components['camera']) {
    STEPS_AR.forEach(({ stepName, icon }, index) => {
      const style = {
        icon,
        x: camera.translateX(STEP_ICONS.x + STEP_ICONS.distance * index),
        y: camera.translateY(STEP_ICONS.y),
        layer: STEP_ICONS.layer,
        alpha: DEACTIVATED_STEP_ALPHA,
        invertedColours: true,
        isButton: false,
      };
      const components = [{ type: 'fcStepLabel' as const, params: { stepName } }];
      createUIFactory({ engine }).createFixedIconButton(
        `${stepName}Icon`,
        { style, components },
        STEP_LABEL_BUTTON,
      );
    });
  }

  return defineSystem({
    id: 'fc_stepLabel',
    singleton: [
      { name: 'game', component: 'fcGameState' },
      { name: 'camera', component: 'camera' },
    ],
    entities: [{ name: 'labels', components: ['fcStepLabel', 'alpha'] }],
    system({ game, camera, labels }) {
      const step = game.state.stepLabelState;
      if (step === SLEEP) return;
      game.state.stepLabelState = SLEEP;
      if (step === 'init') return createIcons(camera);
      for (const { fcStepLabel, alpha } of labels) {
        const isLit = fcStepLabel.state.stepName === `${step}Step`;
        alpha.state.alpha = isLit ? ACTIVATED_STEP_ALPHA : DEACTIVATED_STEP_ALPHA;
      }
    },
  });
};
