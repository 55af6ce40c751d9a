export * from './characterStyles';
export type { HelpModalSpec } from './help_modal/components';
export { HELP_MODAL_ASSETS } from './help_modal/styles';
export * from './popupButtons';
export { createPopupFactory } from './popupFactory';
export * from './popupGenerators';
export * from './popupHelpers';
export type { PopupButton, PopupCharacter, PopupSpec } from './popupSpec';
export { popupsPackage } from './popupsPackage';
