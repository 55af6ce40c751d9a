/**
 * A `*.scene.ts` file names the moments of a view or widget that are worth seeing. The gallery finds it by itself.
 *
 *     // lanternRow.scene.ts, beside the view's index.ts
 *     export const props = activityProps({ words: ['ship', 'chat'], seed: 7 });
 *     export const moments: Moments = { 'first word': [wait(1)], 'two letters right': [wait(1), type('sh'), wait(1)] };
 */
import type { AssetDescriptor } from '../core/assets/assetDescriptors';
import type { Context, ViewEntry } from '../core/context';
import type { Package } from '../core/definePackage';
import type { TestOptions, TestView } from './startView';

export type SceneModule = {
  /** What the page would hand over. */
  props?: unknown;
  moments: Moments;
  /** The view on show; without it the default export of the `index.ts` beside the scene. */
  view?: ViewEntry<never>;
  /** Or a widget on an empty stage. */
  widget?: Widget;
  /** How the page and the service answer, and `soundSeconds`: a game's instruction goes when it has been heard. */
  options?: Partial<TestOptions<never>>;
};

/** By name, each from the start of the game: the steps that lead there. The gallery opens with the first. */
export type Moments = Record<string, readonly Step[]>;
export type Step = (view: TestView) => void;

export type Widget = {
  /** What the widget needs besides the core package. */
  packages?: readonly Package[];
  assets?: readonly AssetDescriptor[];
  /** Runs once, when the assets have loaded. */
  build(context: Context): void;
};

export const wait =
  (seconds: number): Step =>
  (view) =>
    view.run(seconds);
/** Taps a place, in stage units from the top left corner. */
export const press =
  (x: number, y: number): Step =>
  (view) =>
    view.tap({ x, y });
/** Taps an entity, by its id, or a widget, by its tag. */
export const pressOn =
  (name: string): Step =>
  (view) =>
    view.tap(name);
export const drag =
  (from: readonly [x: number, y: number], to: readonly [x: number, y: number]): Step =>
  (view) =>
    view.drag({ x: from[0], y: from[1] }, { x: to[0], y: to[1] });
/** A single key by its name: 'Enter', 'Backspace'. */
export const key =
  (name: string): Step =>
  (view) =>
    view.key(name);
/** Types letter by letter, one a frame. */
export const type =
  (text: string): Step =>
  (view) => {
    for (const letter of text) view.type(letter);
  };
/** What the page hands over later, at a new render. */
export const newProps =
  (props: unknown): Step =>
  (view) =>
    view.render(props as never);
