import { Texture } from 'pixi.js';
import { onTestFinished } from 'vitest';
import { createCoreFactory } from '../core/componentFactories';
import { corePackage } from '../core/corePackage';
import { createView } from '../core/createView';
import { startView, type TestOptions } from '.';

/** A picture of one colour. */
export function plainTexture(colour: string, width = 10, height = width) {
  const canvas = document.createElement('canvas');
  Object.assign(canvas, { width, height });
  const context = canvas.getContext('2d') as CanvasRenderingContext2D;
  context.fillStyle = colour;
  context.fillRect(0, 0, width, height);
  return Texture.from(canvas);
}

/** An empty stage of 200 by 100, drawn already, with a few pictures of 10 by 10 loaded. */
export function startStage(options: Partial<TestOptions<object>> = {}) {
  const entry = createView<object>({ packages: [corePackage] });
  const view = startView(entry, { props: {}, width: 200, height: 100, ...options });
  onTestFinished(view.leave);
  const { texture } = view.singleton('assets').state;
  for (const colour of ['white', 'red', 'lime', 'blue']) texture[colour] = plainTexture(colour);
  view.run(0.1);
  return { ...view, ...createCoreFactory(view), frame: () => view.run(1 / 60) };
}
