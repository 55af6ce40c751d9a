import { ADHOC_BUTTON_LEFT_END, ADHOC_BUTTON_RIGHT_END } from './icons';

// Widgets that stretch: end pieces from the kit's sheet with a white pixel between them.
export const input = {
  leftTexture: 'inputLeft.png',
  rightTexture: 'inputRight.png',
  height: 86,
  leftWidth: 43,
  rightWidth: 43,
  requiresStroke: true,
  strokeLeftTexture: 'inputStrokeLeft.png',
  strokeMiddleTexture: 'inputStrokeMiddle.png',
  strokeRightTexture: 'inputStrokeRight.png',
  strokeHeight: 76,
  strokeLeftWidth: 38,
} as const;

export const feedback = {
  leftTexture: 'feedbackLeft.png',
  rightTexture: 'feedbackRight.png',
  height: 73,
  leftWidth: 9,
  rightWidth: 9,
  strokeLeftTexture: 'feedbackStrokeLeft.png',
  strokeRightTexture: 'feedbackStrokeRight.png',
  strokeLeftWidth: 15,
} as const;

export const progress = {
  leftTexture: 'progressLeft.png',
  rightTexture: 'progressRight.png',
  height: 76,
  leftWidth: 38,
  rightWidth: 38,
} as const;

export const adhocButton = {
  leftEnd: ADHOC_BUTTON_LEFT_END,
  rightEnd: ADHOC_BUTTON_RIGHT_END,
  height: 76,
  strokeThickness: 5,
};

export const inputCover = { texture: 'inputCover.png', width: 125, height: 35 } as const;

export const roundedRectTopLeft = { texture: 'roundedRectTopLeft.png', width: 5, height: 5 } as const;
export const roundedRectTopRight = { texture: 'roundedRectTopRight.png', width: 5, height: 5 } as const;
export const roundedRectBottomLeft = { texture: 'roundedRectBottomLeft.png', width: 5, height: 5 } as const;
export const roundedRectBottomRight = { texture: 'roundedRectBottomRight.png', width: 5, height: 5 } as const;
