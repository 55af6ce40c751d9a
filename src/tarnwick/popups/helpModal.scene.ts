import { effectsPackage } from '../common/effects';
import { image } from '../core/assets/assetDescriptors';
import { type Moments, pressOn, type Widget, wait } from '../testing/scene';
import { UI_ASSETS, uiPackage } from '../ui';
import { createPopupFactory, HELP_MODAL_ASSETS, popupsPackage } from './index';

const COLOURS = ['#ffc93c', '#f0838a', '#95d36e', '#7fcfe9', '#9966cc'];

/** A picture that fills the window of the modal, with its number. */
function drawSlide(colour: string, index: number) {
  const canvas = document.createElement('canvas');
  Object.assign(canvas, { width: 446, height: 234 });
  const context = canvas.getContext('2d') as CanvasRenderingContext2D;
  context.fillStyle = colour;
  context.fillRect(0, 0, canvas.width, canvas.height);
  Object.assign(context, { fillStyle: 'white', font: 'bold 120px Lato', textAlign: 'center' });
  context.fillText(String(index + 1), canvas.width / 2, 155);
  return image(`slide${index + 1}`, canvas.toDataURL());
}
const slides = COLOURS.map(drawSlide);

export const widget: Widget = {
  packages: [uiPackage, effectsPackage, popupsPackage],
  assets: [...UI_ASSETS, ...HELP_MODAL_ASSETS, ...slides],
  build: (context) =>
    createPopupFactory(context).createHelpModal({
      id: 'helpModal',
      slideContentAr: slides.map(({ name }) => ({ texture: name })),
    }),
};
export const moments: Moments = {
  'the first slide': [wait(0.6)],
  'it turns by itself': [wait(4.45)],
  'turned back': [wait(0.6), pressOn('helpModalPrevBtn'), wait(1)],
};
