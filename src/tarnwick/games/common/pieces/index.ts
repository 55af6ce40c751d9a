import { definePackage } from '../../../core/definePackage';
import { components } from './components';
import { keyboardDrag } from './keyboardDrag';
import { landing } from './landing';

export * from './pieces';
export const piecesPackage = definePackage({ components, systems: [landing, keyboardDrag] });
