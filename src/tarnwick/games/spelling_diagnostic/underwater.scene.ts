import { createDiagnostic } from './index';
import { UNDERWATER_THEME } from './themes';

export { moments, options, props } from './lava.scene';
export const view = createDiagnostic(UNDERWATER_THEME);
