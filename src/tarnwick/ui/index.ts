// The widget kit's face. Its vocabulary is open as a whole: events, notifications, colours, sizes and tags.

export * as keyCodes from '../core/helpers/keyCodes';
export type { ProgressBarPart } from './components';
export { entityQueries } from './entityQueries';
export { buildRoundedRectangle, createInlineSVG, createInlineSVGsForObj } from './inlineSvg';
export { createKeyChoice, createKeyChoices, keyChoice, keyCover } from './keyChoices';
export { UI_ASSETS } from './uiAssets';
export { createUIBackBtnFactory } from './uiBackBtnFactory';
export * from './uiComponentFactories';
export * from './uiConstants';
export * from './uiEvents';
export { createUIFactory, type PartIds, type WidgetOptions } from './uiFactory';
export * as uiIcons from './uiIcons';
export * from './uiNotifications';
export { uiPackage } from './uiPackage';
export * from './uiPalettes';
export { type DimensionRecord, type IconDrawing, type IconRecord, svgTypes, UIType } from './uiTypes';
