import type { Colour } from '../core/components/tint';
import { defineComponent, type Instance } from '../core/declare';
import type { EventBody, UIEvent, UIEventName, UserData } from './uiEvents';
import type { Notification } from './uiNotifications';
import { REGULAR_SWATCH, type Swatch } from './uiPalettes';
import uiState from './uiState';

/** On every entity of a widget: makes it answer to the widget's tag. */
export const uiComponent = defineComponent({
  type: 'uiComponent',
  state: {
    tag: '',
    /** Follows the enable and disable requests. The look of a button follows its `uiButton`. */
    enabled: true,
    needsToBecomeVisible: false,
    needsToBecomeInvisible: false,
    userData: {} as UserData,
    /** Raised since the last gathering. */
    events: [] as UIEvent[],
    /** Delivered in this frame. */
    notifications: [] as Notification[],
  },
  helpers: {
    addEvent(state, event: UIEventName, body: EventBody<UIEventName> = {}) {
      state.events.push({ event, body });
    },
    populateEvents(state, entity: string) {
      const { tag, userData } = state;
      state.events = state.events.map(({ event, body }) => ({ event, body, tag, entity, userData }));
    },
    notify(state, notification: Notification) {
      state.notifications.push(notification);
    },
  },
});

/** Marks the text of a widget. */
const uiTextField = defineComponent({ type: 'uiTextField', state: {} });

/** Marks the filled shape behind a widget. */
const uiBacking = defineComponent({ type: 'uiBacking', state: {} });

/** Marks the outline of a widget. */
const uiStroke = defineComponent({ type: 'uiStroke', state: {} });

/** Marks the icon of a widget. */
const uiIcon = defineComponent({ type: 'uiIcon', state: {} });

/** Marks the entity that the parts of a widget hang on. */
const uiContainer = defineComponent({ type: 'uiContainer', state: {} });

const plainProgressBar = {
  oldProgress: 0,
  progress: 0, // percent
  bgColour: 0xffffff as Colour,
  progressColour: 0 as Colour,
  middleWidth: 100,
  addEndCaps: true,
  tweenDuration: 0.4, // seconds
  /** The parts do not yet show the progress and colours. */
  updated: true,
};
type ProgressBar = typeof plainProgressBar;

const setStyle = (state: ProgressBar, style: Partial<ProgressBar>) => void Object.assign(state, style);

/** Each part of a progress bar has its own, all made from one style. */
const uiProgressBar = defineComponent({
  type: 'uiProgressBar',
  state: plainProgressBar,
  init: setStyle,
  helpers: {
    setStyle,
    /** What lies outside 0 to 100 is ignored. */
    setProgress(state, progress: number) {
      if (!(progress >= 0 && progress <= 100)) return;
      state.progress = progress;
      state.updated = true;
    },
    setProgressColour(state, colour: Colour) {
      state.progressColour = colour;
      state.updated = true;
    },
  },
});

export const TYPE_LEFT = 'TYPE_LEFT';
export const TYPE_MIDDLE = 'TYPE_MIDDLE';
export const TYPE_MIDDLE_BACKING = 'TYPE_MIDDLE_BACKING';
export const TYPE_RIGHT = 'TYPE_RIGHT';
export type ProgressBarPart =
  typeof TYPE_LEFT | typeof TYPE_MIDDLE | typeof TYPE_MIDDLE_BACKING | typeof TYPE_RIGHT;

/** Tells the two ends of a progress bar, its filling and what lies behind it apart. */
const uiProgressBarPart = defineComponent({
  type: 'uiProgressBarPart',
  state: { partType: null as ProgressBarPart | null },
  init(state, partType: ProgressBarPart) {
    state.partType = partType;
  },
});

const plainPalette = {
  /** Of the backing: the swatch's colour for the state that the widget is in. */
  primaryColour: null as string | null,
  /** Of outline, icon and text. */
  secondaryColour: null as string | null,
  invertedColours: false,
  swatch: REGULAR_SWATCH,
};

function setSwatch(state: typeof plainPalette, swatch: Swatch) {
  state.swatch = swatch;
  state.primaryColour = swatch.defaultColour;
  state.secondaryColour = swatch.decoratorColour;
}

/** The colours in force of a whole widget. */
const uiPalette = defineComponent({
  type: 'uiPalette',
  state: plainPalette,
  init(state, { swatch, invertedColours }: { swatch: Swatch; invertedColours: boolean }) {
    setSwatch(state, swatch);
    state.invertedColours = invertedColours;
  },
  helpers: {
    setSwatch,
    setInvertedColours(state, invertedColours: boolean) {
      state.invertedColours = invertedColours;
    },
  },
});

const uiButton = defineComponent({
  type: 'uiButton',
  state: {
    /** Off, the button turns grey and loses the hand cursor; its clicks are still told. */
    enabled: true,
    /** A busy button keeps its colours and counts no clicks. */
    isBusy: false,
    /** True in the one frame in which a click is handed over. */
    wasClicked: false,
  },
  helpers: {
    enable(state) {
      state.enabled = true;
    },
    disable(state) {
      state.enabled = false;
    },
    setToBusy(state) {
      state.isBusy = true;
    },
    setToNotBusy(state) {
      state.isBusy = false;
    },
  },
});

/** On a text field: the widgets that take other colours while it is empty. */
const uiTagLink = defineComponent({ type: 'uiTagLink', state: { tags: [] as readonly string[] } });

/** Where the feedback banner stands before and after it slides in. */
const uiFeedback = defineComponent({ type: 'uiFeedback', state: { hiddenY: 0, revealedY: 0 } });

/** Marks a picture that notifications can change. */
const uiImage = defineComponent({ type: 'uiImage', state: {} });

/** The widget answers the Enter key while it is shown. */
const uiEnterPress = defineComponent({ type: 'uiEnterPress', state: { enabled: true } });

/** The tab in the stage's corner; its parts are made in its first frame. */
const uiBackBtn = defineComponent({ type: 'uiBackBtn', state: { initialised: false } });

/** Marks the word on the back button. */
const uiBackBtnText = defineComponent({ type: 'uiBackBtnText', state: {} });

/** Marks the disc behind the arrow of the back button. */
const uiBackBtnIconBacking = defineComponent({ type: 'uiBackBtnIconBacking', state: {} });

export const uiComponents = [
  uiState,
  uiComponent,
  uiTextField,
  uiBacking,
  uiStroke,
  uiIcon,
  uiContainer,
  uiProgressBar,
  uiProgressBarPart,
  uiPalette,
  uiButton,
  uiTagLink,
  uiFeedback,
  uiImage,
  uiEnterPress,
  uiBackBtn,
  uiBackBtnText,
  uiBackBtnIconBacking,
];

declare global {
  interface Components {
    uiComponent: Instance<typeof uiComponent>;
    uiTextField: Instance<typeof uiTextField>;
    uiBacking: Instance<typeof uiBacking>;
    uiStroke: Instance<typeof uiStroke>;
    uiIcon: Instance<typeof uiIcon>;
    uiContainer: Instance<typeof uiContainer>;
    uiProgressBar: Instance<typeof uiProgressBar>;
    uiProgressBarPart: Instance<typeof uiProgressBarPart>;
    uiPalette: Instance<typeof uiPalette>;
    uiButton: Instance<typeof uiButton>;
    uiTagLink: Instance<typeof uiTagLink>;
    uiFeedback: Instance<typeof uiFeedback>;
    uiImage: Instance<typeof uiImage>;
    uiEnterPress: Instance<typeof uiEnterPress>;
    uiBackBtn: Instance<typeof uiBackBtn>;
    uiBackBtnText: Instance<typeof uiBackBtnText>;
    uiBackBtnIconBacking: Instance<typeof uiBackBtnIconBacking>;
  }
}
