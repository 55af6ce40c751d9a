import { definePackage } from '../../../core/definePackage';
import { components } from './components';
import { keyboardDrag } from './keyboardDrag';

export * from './pieces';
export const piecesPackage = definePackage({ components, systems: [keyboardDrag] });
