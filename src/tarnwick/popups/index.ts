export * from './characterStyles';
export * from './popupButtons';
export { createPopupFactory } from './popupFactory';
export * from './popupGenerators';
export * from './popupHelpers';
export type { PopupButton, PopupCharacter, PopupSpec } from './popupSpec';
export { popupsPackage } from './popupsPackage';
