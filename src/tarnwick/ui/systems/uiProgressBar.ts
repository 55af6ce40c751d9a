import type { Colour } from '../../core/components/tint';
import { defineSystem, type EntityView } from '../../core/declare';
import { toHsl } from '../../core/helpers/colourUtils';
import { TYPE_LEFT, TYPE_MIDDLE, TYPE_RIGHT } from '../components';
import { UPDATE_PROGRESS_BAR, UPDATE_PROGRESS_COLOUR } from '../uiNotifications';

type Part = EntityView<'uiProgressBar' | 'tint' | 'scale' | 'tween'>;

const AT_ONCE = 0.001; // seconds: a tween that only waits for its delay

/** A change of progress while an older one still moves the part starts from where the part is. */
function recolour({ tint, tween }: Part, colour: Colour, duration: number, delay = 0) {
  tween.clearAllForComp('tint');
  if (duration + delay === 0) return tint.setTint(colour);
  const { h, s, l } = toHsl(colour);
  tween.add({ target: tint, duration, values: { h, s, l }, props: { delay } });
}

function updateLeftEnd(part: Part) {
  const { oldProgress, progress, bgColour, progressColour, tweenDuration } = part.uiProgressBar.state;
  if (oldProgress <= 0 && progress > 0) recolour(part, progressColour, 0);
  else if (oldProgress > 0 && progress <= 0) recolour(part, bgColour, AT_ONCE, tweenDuration);
  else recolour(part, progress === 0 ? bgColour : progressColour, tweenDuration);
}

function updateMiddle(part: Part) {
  const { progress, progressColour, middleWidth, tweenDuration } = part.uiProgressBar.state;
  const { scale, tween } = part;
  const x = (middleWidth * progress) / 100;
  recolour(part, progressColour, tweenDuration);
  tween.clearAllForComp('scale');
  if (tweenDuration > 0) tween.add({ target: scale, duration: tweenDuration, values: { x } });
  else scale.state.x = x;
}

function updateRightEnd(part: Part) {
  const { oldProgress, progress, bgColour, progressColour, tweenDuration } = part.uiProgressBar.state;
  if (oldProgress < 100 && progress >= 100) recolour(part, progressColour, AT_ONCE, tweenDuration);
  else if (oldProgress >= 100 && progress < 100) recolour(part, bgColour, 0);
  else recolour(part, progress < 100 ? bgColour : progressColour, tweenDuration);
}

/** Fills progress bars: the ends take the colour when the middle has left or reached them. */
export const create = () =>
  defineSystem({
    id: 'uiProgressBar',
    entities: [
      {
        name: 'parts',
        components: ['uiComponent', 'uiProgressBar', 'uiProgressBarPart', 'scale', 'tint', 'tween'],
      },
    ],
    system({ parts }) {
      for (const part of parts) {
        const bar = part.uiProgressBar;
        const { partType } = part.uiProgressBarPart.state;
        if (bar.state.updated) {
          if (partType === TYPE_LEFT) updateLeftEnd(part);
          if (partType === TYPE_MIDDLE) updateMiddle(part);
          if (partType === TYPE_RIGHT) updateRightEnd(part);
        }
        bar.state.updated = false;
        bar.state.oldProgress = bar.state.progress;
        for (const { name, value } of part.uiComponent.state.notifications) {
          if (name === UPDATE_PROGRESS_BAR) bar.setProgress(value);
          if (name === UPDATE_PROGRESS_COLOUR) bar.setProgressColour(value);
        }
      }
    },
  });
