/**
 * A `*.scene.ts` file names the moments of a view or widget that are worth seeing. The gallery finds it by itself.
 *
 *     // lanternRow.scene.ts, beside the view's index.ts
 *     export const props = activityProps({ words: ['ship', 'chat'], seed: 7 });
 *     export const moments: Moments = { 'first word': [wait(1)], 'two letters right': [wait(1), type('sh'), wait(1)] };
 */
import type { AssetDescriptor } from '../core/assets/assetDescriptors';
import type { Context, ViewEntry } from '../core/context';
import type { Package } from '../core/declare';

export type SceneModule = {
  /** What the page would hand over. */
  props?: unknown;
  moments: Moments;
  /** The view on show; without it the default export or `create` of the `index.ts` beside the scene. */
  view?: ViewEntry<never>;
  /** Or a widget on an empty stage. */
  widget?: Widget;
};

/** By name, each from the start: the steps that lead there. The gallery opens with the first. */
export type Moments = Record<string, readonly Step[]>;

export type Widget = {
  /** What the widget needs besides the core package. */
  packages?: readonly Package[];
  assets?: readonly AssetDescriptor[];
  /** Runs once, when the assets have loaded. */
  build(context: Context): void;
};

/** What a student can do to a view that runs by frame time. Both the gallery and the test host offer it. */
export type Hands = {
  run(seconds: number): void;
  /** Places are in stage units, from the top left corner. */
  press(x: number, y: number): void;
  drag(from: readonly [number, number], to: readonly [number, number], seconds: number): void;
  key(key: string): void;
  props(props: unknown): void;
};
export type Step = (hands: Hands) => void;

export const wait =
  (seconds: number): Step =>
  (hands) =>
    hands.run(seconds);
export const press =
  (x: number, y: number): Step =>
  (hands) =>
    hands.press(x, y);
export const drag =
  (from: readonly [number, number], to: readonly [number, number], seconds = 0.3): Step =>
  (hands) =>
    hands.drag(from, to, seconds);
/** A single key by its name: 'Enter', 'Backspace'. */
export const key =
  (name: string): Step =>
  (hands) =>
    hands.key(name);
/** Types letter by letter, one a frame. */
export const type =
  (text: string): Step =>
  (hands) => {
    for (const letter of text) hands.key(letter);
  };
/** What the page hands over later, at a new render. */
export const newProps =
  (props: unknown): Step =>
  (hands) =>
    hands.props(props);
