export const UI_DEFAULT_BLUE = '#0c9ce5';
export const UI_ROLL_OVER_BLUE = '#0077b3';
export const UI_MOUSE_DOWN_BLUE = '#005580';
export const UI_STROKE_WHITE = '#ffffff';
export const UI_CORRECT_GREEN = '#4cb963';
export const UI_WRONG_RED = '#f23446';

/** The colours of one widget: four for its backing, one for outline, icon and label. */
export type Swatch = {
  defaultColour: string;
  rollOverColour: string;
  mouseDownColour: string;
  disabledColour: string;
  decoratorColour: string;
};

export const REGULAR_SWATCH: Swatch = {
  defaultColour: UI_DEFAULT_BLUE,
  rollOverColour: UI_ROLL_OVER_BLUE,
  mouseDownColour: UI_MOUSE_DOWN_BLUE,
  disabledColour: '#666666',
  decoratorColour: UI_STROKE_WHITE,
};
export const ACCENT_SWATCH: Swatch = {
  ...REGULAR_SWATCH,
  defaultColour: '#b88acb',
  rollOverColour: '#8647a6',
  mouseDownColour: '#5d3174',
};
export const TOGGLED_OFF_SWATCH: Swatch = {
  ...REGULAR_SWATCH,
  defaultColour: '#9f9f9f',
  rollOverColour: '#666666',
  mouseDownColour: '#333333',
};
export const CORRECT_SWATCH: Swatch = {
  ...REGULAR_SWATCH,
  defaultColour: UI_CORRECT_GREEN,
  rollOverColour: '#00802a',
  mouseDownColour: '#006622',
};
export const WRONG_SWATCH: Swatch = {
  ...REGULAR_SWATCH,
  defaultColour: UI_WRONG_RED,
  rollOverColour: '#d92335',
  mouseDownColour: '#bf1526',
};
export const EMPTY_INPUT_SWATCH: Swatch = { ...REGULAR_SWATCH, decoratorColour: '#daf0fb' };

export const getDefaultColour = (swatch: Swatch) => swatch.defaultColour;
export const getRollOverColour = (swatch: Swatch) => swatch.rollOverColour;
export const getMouseDownColour = (swatch: Swatch) => swatch.mouseDownColour;
export const getDisabledColour = (swatch: Swatch) => swatch.disabledColour;
export const getDecoratorColour = (swatch: Swatch) => swatch.decoratorColour;
