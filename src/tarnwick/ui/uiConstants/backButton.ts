import { MIKADO_AR } from '../../core/assets/fonts';

/** A tab for the stage's top left corner; its own lower right corner is a quarter circle. */
export const BACK_BTN_CONTAINER = {
  assetKey: 'uiBackBtnContainer',
  width: 133,
  height: 54,
  svg: '<svg xmlns="http://www.w3.org/2000/svg" width="133" height="54"><path fill="#FFF" fill-rule="evenodd" d="M0 0h133v1c0 29.271-23.729 53-53 53H0z"/></svg>',
};
export const BACK_BTN_TEXT_STYLE = { fontSize: 20, fontFamily: MIKADO_AR };
