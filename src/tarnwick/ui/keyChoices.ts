import type { Context } from '../core/context';
import {
  defineComponent,
  defineSystem,
  defineTag,
  type EntityView,
  type Instance,
  type Tag,
} from '../core/declare';
import { leftOf, topOf } from '../core/render/pageElements';
import { CLICK } from './uiEvents';

/**
 * What the keyboard can choose on a view's canvas. The view registers `keyChoice` with its components, places the
 * system of `createKeyChoices` before those that read clicks, and gives whatever may be pressed
 * `createKeyChoice('its name')`.
 *
 * While such an entity is on the stage, an unseen button of the page lies over it: Tab goes from one to the next and
 * shows a ring, Enter and Space click the entity, and a screen reader says the name.
 */
export const keyChoice = defineComponent({
  type: 'keyChoice',
  state: {
    name: '',
    isRound: false,
    /** It stands beside what the view is about: the focus of something that goes never falls to it. */
    isAside: false,
    /**
     * What the view is played with: it has the focus as soon as it is there, if nothing else has, and hears each press
     * of a quick player.
     */
    takesFocus: false,
    /** Those that stand alone take the place of all others: the answers to what was just pressed. */
    offer: 'always' as 'always' | 'alone' | 'never',
    /** Escape presses it without a click, offered or not. */
    takesEscape: false,
    hasFocus: false,
    /** It shows that it has the focus: somebody looks for things by keyboard. */
    hasRing: false,
    /** In the frame in which a key pressed it. */
    isPressed: false,
  },
});
type Look = Partial<Pick<Components['keyChoice']['state'], 'isRound' | 'isAside' | 'takesFocus' | 'offer'>>;
export const createKeyChoice = (name: string, look: Look = {}) =>
  ({ type: 'keyChoice', params: { name, ...look } }) as const;

/** A picture as large as the stage: no key reaches what lies under it. */
export const keyCover = defineTag('keyCover');

declare global {
  interface Components {
    keyChoice: Instance<typeof keyChoice>;
    keyCover: Tag;
  }
}

type Area = EntityView<'hitTest' | 'display'>;
type Thing = EntityView<'keyChoice' | 'click'> & Area;
type KitButton = EntityView<'uiButton' | 'uiComponent'> & Area;
type Choice = Thing | KitButton;
const isThing = (choice: Choice): choice is Thing => 'keyChoice' in choice;
const takesFocus = (choice: Choice) => isThing(choice) && choice.keyChoice.state.takesFocus;

/** Gold with a dark edge: it shows on every ground. */
const RING = { outline: '5px solid #ffc93c', boxShadow: '0 0 0 8px #062c45' };
const NO_RING = { outline: 'none', boxShadow: 'none' };
/** The last press was a key; it may have led from another view to this one. */
let isByKeyboard: boolean | undefined;
/** What was pressed on the page before the first view, the browser knows. */
const showsRing = (button: HTMLElement) => isByKeyboard ?? button.matches(':focus-visible');
const LOOK = { position: 'absolute', pointerEvents: 'none', background: 'none', border: 'none' };

/** Left, top, width and height in the page. */
type Place = readonly [number, number, number, number];
const NOWHERE: Place = [0, 0, 0, 0];
/** Between their middles. */
const distance = ([left, top, width, height]: Place, [x, y, w, h]: Place) =>
  Math.hypot(left + width / 2 - x - w / 2, top + height / 2 - y - h / 2);
/** Of what is drawn in another size than its own, no two reckonings agree to the last digit. Pixels. */
const SAME_PLACE = 0.5;
/** A style costs the browser work: only the ring of the focus follows what drifts at every step. Pixels. */
const UNSEEN_SLACK = 20;

/**
 * The second half of a double press is not meant for what the focus has just come to by itself, nor does it take back
 * what the first half has done.
 */
const DEAF_SECONDS = 0.3;

/** So long things keep their places while all of them are deaf: two cards are looked at, a wrong word shudders. */
const LONGEST_REST = 2;

type Camera = Components['camera']['state'];

const isOpen = ({ hitTest }: Area) => hitTest.state.enabled;
const isOnStage =
  ({ virtualWidth, virtualHeight }: Camera) =>
  ({ display: { state: drawn }, hitTest: { state: area } }: Area) =>
    drawn.visible && drawn.x >= 0 && drawn.x + area.hitTestWidth <= virtualWidth && drawn.y < virtualHeight;

/** Of the cover behind a popup, which is as large as the stage. */
function coverLayerOf(areas: readonly Area[], { virtualWidth, virtualHeight }: Camera) {
  const covers = areas.filter(
    ({ hitTest: { state } }) => state.hitTestWidth >= virtualWidth && state.hitTestHeight >= virtualHeight,
  );
  return Math.max(...covers.map(({ display }) => display.state.layer));
}

const topOfArea = ({ display, hitTest }: Area) => display.state.y + hitTest.state.offsetY;

/** Row by row, and each from the left. Whatever has its middle beside the highest thing of a row belongs to the row. */
function inReadingOrder<Each extends Area>(areas: readonly Each[]) {
  const rows: { end: number; row: Each[] }[] = [];
  for (const area of [...areas].sort((a, b) => topOfArea(a) - topOfArea(b))) {
    const [top, height] = [topOfArea(area), area.hitTest.state.hitTestHeight];
    const last = rows.at(-1);
    if (last && top + height / 2 < last.end) last.row.push(area);
    else rows.push({ end: top + height, row: [area] });
  }
  return rows.flatMap(({ row }) => row.sort((a, b) => a.display.state.x - b.display.state.x));
}

/**
 * It offers the kit's own buttons too: those with a label, and by their tags those that are given a name here. Tab comes
 * to these last, in this order.
 */
export const createKeyChoices = (buttonNames: Readonly<Record<string, string>>) => (context: Context) => {
  const { entityApi } = context.engine;
  const { meta } = context.tarnwick;
  const group = document.createElement('div');
  group.onkeypress = (event) => {
    event.stopPropagation(); // the button with the focus is meant, and no other
    if (event.repeat) event.preventDefault(); // a key held down must not run on into the next button
  };
  let isEscaping = false;
  group.onkeydown = ({ key }) => {
    isEscaping ||= key === 'Escape';
    // Who has listened once more begins to write: the letter goes where letters are written.
    if (!/^\p{L}$/u.test(key)) return;
    const field = meta.htmlDiv?.querySelector<HTMLElement>('input, textarea');
    if (field?.offsetParent) field.focus({ preventScroll: true });
  };
  /** A finger and a mouse see no ring: they are where they point. */
  const showRing = (button: HTMLElement) => Object.assign(button.style, showsRing(button) ? RING : NO_RING);
  function noteHow({ type }: Event) {
    isByKeyboard = type === 'keydown';
    for (const button of buttons) if (button === document.activeElement) showRing(button);
  }
  for (const type of ['keydown', 'pointerdown']) addEventListener(type, noteHow, true);
  const pressed = new Set<string>();
  let buttons: HTMLButtonElement[] = [];
  const places = new WeakMap<HTMLElement, Place>();
  const placeOf = (button: HTMLElement) => places.get(button) ?? NOWHERE;
  /** Ids in the order of their buttons. It stays while the same things are shown, wherever they drift. */
  let order: string[] = [];
  let isCovered = false;
  let areAlone = false;
  /** The last one with the focus. Another may take over its place: "on" that of "off". */
  let focused = { id: '', place: NOWHERE, isThing: false };
  /** It went, with its page or under a popup; the focus comes back with the next ones. */
  let isFocusAway = false;
  let deafFor = 0;
  /** Seconds since nothing could be chosen any more. */
  let restFor = 0;
  function giveFocusTo(button: HTMLElement) {
    button.focus({ preventScroll: true });
    deafFor = DEAF_SECONDS;
  }
  /** It has the focus without having been looked for. When it goes, Enter means what it meant before. */
  let given: HTMLButtonElement | undefined;

  const answersEnter = ({ id }: Choice) =>
    entityApi.hasComponent(id, 'uiEnterPress') && entityApi.getComponent(id, 'uiEnterPress').state.enabled;
  const isWriting = () =>
    [...(meta.htmlDiv?.querySelectorAll<HTMLElement>('input, textarea') ?? [])].some(
      (each) => each.offsetParent,
    );
  /** What can only be meant: a thing that stands alone, and what Enter presses from anywhere, such as Play and Skip. */
  function findMeant(shown: readonly Choice[]) {
    if (shown.length === 1 && shown.every(isThing)) return buttons[0];
    if (shown.some(isThing) || (!isCovered && isWriting())) return;
    const [meant, ...more] = buttons.filter((_, index) => answersEnter(shown[index] as Choice));
    return more.length === 0 ? meant : undefined;
  }

  function labelOf({ id }: KitButton) {
    const label = `${id}_text`;
    const type = (['htmlText', 'text'] as const).find(
      (each) => entityApi.hasEntity(label) && entityApi.hasComponent(label, each),
    );
    return type && entityApi.getComponent(label, type).state.text;
  }
  const nameOf = (choice: Choice) =>
    isThing(choice)
      ? choice.keyChoice.state.name
      : (labelOf(choice) ?? buttonNames[choice.uiComponent.state.tag] ?? '');

  /** What the view is about, then buttons with a label, then the others as they are listed. */
  function inTabOrder(choices: readonly Choice[]) {
    const tags = Object.keys(buttonNames);
    const rankOf = (choice: Choice) => {
      if (isThing(choice)) return 0;
      return labelOf(choice) === undefined ? 2 + tags.indexOf(choice.uiComponent.state.tag) : 1;
    };
    return inReadingOrder(choices).sort((a, b) => rankOf(a) - rankOf(b));
  }
  function isRound(choice: Choice) {
    if (isThing(choice)) return choice.keyChoice.state.isRound;
    return choice.hitTest.state.hitTestWidth === choice.hitTest.state.hitTestHeight;
  }

  function remember(choice: Choice, button: HTMLElement) {
    if (isCovered || areAlone) return;
    focused = { id: choice.id, place: placeOf(button), isThing: isThing(choice) };
  }
  function createButton(choice: Choice) {
    const button = document.createElement('button');
    button.type = 'button';
    button.ariaLabel = nameOf(choice);
    button.onclick = () => {
      if (deafFor <= 0) pressed.add(choice.id);
    };
    button.onfocus = () => {
      deafFor = 0;
      remember(choice, button);
      showRing(button);
    };
    button.onblur = () => Object.assign(button.style, NO_RING);
    Object.assign(button.style, LOOK, NO_RING, { borderRadius: isRound(choice) ? '50%' : '20px' });
    return button;
  }

  function lay(button: HTMLElement, { display, hitTest }: Area, camera: Camera) {
    const { hitTestWidth, hitTestHeight, offsetX, offsetY } = hitTest.state;
    const left = leftOf(display.state, camera, meta) + offsetX * camera.xScale;
    const top = topOf(display.state, camera) + offsetY * camera.yScale;
    const [width, height] = [hitTestWidth * camera.xScale, hitTestHeight * camera.yScale];
    const place: Place = [left, top, width, height];
    const known = places.get(button);
    const slack = button === document.activeElement ? 0 : UNSEEN_SLACK;
    if (known?.every((each, side) => Math.abs(each - (place[side] ?? 0)) <= slack)) return;
    places.set(button, place);
    Object.assign(button.style, {
      left: `${left}px`,
      top: `${top}px`,
      width: `${width}px`,
      height: `${height}px`,
    });
  }

  /** What was pressed since the last frame hears of it now. */
  function handOverPresses(things: readonly Thing[], offered: readonly KitButton[]) {
    for (const thing of things) {
      const { state } = thing.keyChoice;
      const isPressed = pressed.has(thing.id) && isOpen(thing);
      state.isPressed = isPressed || (isEscaping && state.takesEscape);
      if (!isPressed) continue;
      thing.click.state.clicked = true;
      if (!state.takesFocus) deafFor = DEAF_SECONDS;
    }
    for (const { id, uiComponent } of offered) if (pressed.has(id)) uiComponent.addEvent(CLICK);
    isEscaping = false;
    pressed.clear();
  }

  /** What can be chosen now, and for a while the things that were deaf a moment ago. */
  function findChoices(
    things: readonly Thing[],
    offered: readonly KitButton[],
    isInSight: (choice: Choice) => boolean,
    dt: number,
  ) {
    const isInReach = (choice: Choice) => isOpen(choice) && isInSight(choice);
    const alone = things.filter(({ keyChoice }) => keyChoice.state.offer === 'alone').filter(isInReach);
    const others = things.filter(({ keyChoice }) => keyChoice.state.offer === 'always');
    areAlone = alone.length > 0;
    const choices: Choice[] = areAlone ? alone : [...others, ...offered].filter(isInReach);
    restFor = choices.some(isThing) ? 0 : restFor + dt;
    const isNew = ({ id }: Choice) => !order.includes(id);
    if (restFor > 0 && restFor < LONGEST_REST && !choices.some((each) => isNew(each) && answersEnter(each)))
      choices.push(...others.filter((each) => !isNew(each) && isInSight(each)));
    return choices;
  }

  /** Gives the choices in the order of their buttons. Others than before get new buttons. */
  function showButtons(choices: readonly Choice[]) {
    const isKnown = choices.length === order.length && choices.every(({ id }) => order.includes(id));
    if (isKnown) return [...choices].sort((a, b) => order.indexOf(a.id) - order.indexOf(b.id));
    const { activeElement } = document;
    isFocusAway ||= choices.some(takesFocus) || (group.contains(activeElement) && activeElement !== given);
    const shown = inTabOrder(choices);
    order = shown.map(({ id }) => id);
    buttons = shown.map(createButton);
    group.replaceChildren(...buttons);
    return shown;
  }

  /** Who gets the focus that is away: its old owner if that is there again, what has taken its place, or a neighbour. */
  function findHeir(shown: readonly Choice[]) {
    const wayTo = (button: HTMLElement) => distance(placeOf(button), focused.place);
    // Better none than a button of the frame, while the next things to choose from are on their way.
    const neighbours = buttons.filter((_, index) => {
      const choice = shown[index] as Choice;
      return isThing(choice) && !choice.keyChoice.state.isAside;
    });
    // What comes after a button, and answers, are read from the left.
    if (focused.isThing && !areAlone) neighbours.sort((a, b) => wayTo(a) - wayTo(b));
    return (
      buttons[order.indexOf(focused.id)] ??
      buttons.find((button) => wayTo(button) < SAME_PLACE) ??
      neighbours[0]
    );
  }

  return defineSystem({
    id: 'key_choices',
    singleton: [
      { name: 'camera', component: 'camera' },
      { name: 'popupManager', component: 'popupManager' },
    ],
    entities: [
      { name: 'things', components: ['keyChoice', 'click', 'hitTest', 'display'] },
      { name: 'kitButtons', components: ['uiButton', 'uiComponent', 'hitTest', 'display'] },
      { name: 'areas', components: ['hitTest', 'display'] },
      { name: 'covers', components: ['keyCover', 'display'] },
    ],
    system({ camera, popupManager, things, kitButtons, areas, covers }, dt) {
      deafFor -= dt;
      const offered = kitButtons.filter((each) => !isThing(each) && nameOf(each));
      // Last of all, so that Tab leads to it from a text field.
      if (meta.htmlDiv?.lastElementChild !== group && !group.contains(document.activeElement))
        meta.htmlDiv?.append(group);
      handOverPresses(things, offered);

      isCovered = popupManager.state.popupIsShowing;
      const coverLayer = Math.max(
        isCovered ? coverLayerOf(areas, camera.state) : Number.NEGATIVE_INFINITY,
        ...covers.map(({ display }) => display.state.layer),
      );
      const isInSight = (choice: Choice) =>
        isOnStage(camera.state)(choice) && choice.display.state.layer > coverLayer;
      const idInFocus = order[buttons.indexOf(document.activeElement as HTMLButtonElement)];
      const shown = showButtons(findChoices(things, offered, isInSight, dt));
      for (const { keyChoice } of things) Object.assign(keyChoice.state, { hasFocus: false, hasRing: false });
      for (const [index, button] of buttons.entries()) {
        const choice = shown[index] as Choice;
        lay(button, choice, camera.state);
        const hasFocus = button === document.activeElement;
        if (hasFocus && isOpen(choice)) remember(choice, button); // it may drift
        if (isThing(choice))
          Object.assign(choice.keyChoice.state, { hasFocus, hasRing: hasFocus && showsRing(button) });
      }

      const isGiven = given !== undefined && buttons.includes(given);
      const meant = isGiven || document.activeElement !== document.body ? undefined : findMeant(shown);
      if (meant) {
        given = meant;
        giveFocusTo(meant);
      }
      const heir = isFocusAway && !isCovered ? findHeir(shown) : undefined;
      if (!heir) return;
      isFocusAway = false;
      if (document.activeElement !== document.body) return;
      const rest = deafFor;
      giveFocusTo(heir);
      const owner = shown[buttons.indexOf(heir)] as Choice;
      if (isThing(owner) && owner.id === idInFocus) deafFor = rest; // it has only got a new button
    },
    destroy() {
      group.remove();
      for (const type of ['keydown', 'pointerdown']) removeEventListener(type, noteHow, true);
    },
  });
};
