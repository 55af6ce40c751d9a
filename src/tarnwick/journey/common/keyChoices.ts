import type { Context } from '../../core/context';
import { defineComponent, defineSystem, type EntityView, type Instance } from '../../core/declare';
import { leftOf, topOf } from '../../core/render/pageElements';

/**
 * What the keyboard can choose on a scene's canvas. The scene registers `keyChoice` with its components, places the
 * system `keyChoices` before those that read clicks, and gives whatever may be pressed `createKeyChoice('its name')`.
 *
 * While such an entity is on the stage, an unseen button of the page lies over it: Tab goes from one to the next and
 * shows a ring, Enter and Space click the entity, and a screen reader says the name.
 */
export const keyChoice = defineComponent({
  type: 'keyChoice',
  state: { name: '', isRound: false },
});
export const createKeyChoice = (name: string, { isRound = false } = {}) =>
  ({ type: 'keyChoice', params: { name, isRound } }) as const;

declare global {
  interface Components {
    keyChoice: Instance<typeof keyChoice>;
  }
}

type Choice = EntityView<'keyChoice' | 'click' | 'hitTest' | 'display'>;

/** Gold with a dark edge: it shows on every ground. */
const RING = { outline: '5px solid #ffc93c', boxShadow: '0 0 0 8px #062c45' };
const NO_RING = { outline: 'none', boxShadow: 'none' };
const LOOK = { position: 'absolute', pointerEvents: 'none', background: 'none', border: 'none' };

const isOnStage =
  ({ virtualWidth, virtualHeight }: Components['camera']['state']) =>
  ({ display: { state: drawn }, hitTest: { state: area } }: Choice) =>
    drawn.visible &&
    area.enabled &&
    drawn.x >= 0 &&
    drawn.x + area.hitTestWidth <= virtualWidth &&
    drawn.y < virtualHeight;

export const keyChoices = ({ tarnwick: { meta } }: Context) => {
  const group = document.createElement('div');
  const pressed = new Set<string>();
  let shownIDs = '';
  /** The last one with the focus. */
  let focusedID = '';
  /** It went, with its page or under a popup; the focus comes back with the next ones. */
  let isFocusAway = false;

  function createButton({ id, keyChoice }: Choice) {
    const button = document.createElement('button');
    button.type = 'button';
    button.ariaLabel = keyChoice.state.name;
    button.onclick = () => pressed.add(id);
    button.onfocus = () => {
      focusedID = id;
      Object.assign(button.style, RING);
    };
    button.onblur = () => Object.assign(button.style, NO_RING);
    const borderRadius = keyChoice.state.isRound ? '50%' : '20px';
    Object.assign(button.style, LOOK, NO_RING, { borderRadius });
    return button;
  }

  function lay(button: HTMLElement, { display, hitTest }: Choice, { state: camera }: Components['camera']) {
    const { hitTestWidth, hitTestHeight } = hitTest.state;
    Object.assign(button.style, {
      left: `${leftOf(display.state, camera, meta)}px`,
      top: `${topOf(display.state, camera)}px`,
      width: `${hitTestWidth * camera.xScale}px`,
      height: `${hitTestHeight * camera.yScale}px`,
    });
  }

  return defineSystem({
    id: 'key_choices',
    singleton: [{ name: 'camera', component: 'camera' }],
    entities: [
      { name: 'choices', components: ['keyChoice', 'click', 'hitTest', 'display'] },
      { name: 'popups', components: ['popup'] },
    ],
    system({ camera, choices, popups }) {
      if (!group.isConnected) meta.htmlDiv?.append(group);
      for (const { id, click } of choices) if (pressed.has(id)) click.state.clicked = true;
      pressed.clear();

      const shown = popups.length > 0 ? [] : choices.filter(isOnStage(camera.state));
      shown.sort((a, b) => a.display.state.x - b.display.state.x); // Tab goes from left to right
      const ids = shown.map(({ id }) => id);
      if (ids.join() !== shownIDs) {
        shownIDs = ids.join();
        isFocusAway ||= group.contains(document.activeElement);
        group.replaceChildren(...shown.map(createButton));
      }
      const buttons = [...group.querySelectorAll('button')];
      for (const [index, button] of buttons.entries()) lay(button, shown[index] as Choice, camera);
      if (!isFocusAway || shown.length === 0) return;
      isFocusAway = false;
      if (document.activeElement === document.body)
        buttons[Math.max(0, ids.indexOf(focusedID))]?.focus({ preventScroll: true });
    },
    destroy: () => group.remove(),
  });
};
