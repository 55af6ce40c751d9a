import { createPreload } from '../../core/assets/preloadSystem';
import { definePackage } from '../../core/definePackage';
import { createFinal } from '../common/createFinal';
import { ASSETS } from './assets';
import elder from './elder';
import { elderSpine } from './elderSpine';

export { PRAISE, WELCOME } from './elderPoses';

export const createElder = () => 'elder' as const;

export const elderPackage = definePackage({
  systems: [elderSpine, createPreload('elder_preload', ASSETS), createFinal('elderFinal', 'elder')],
  components: [elder],
});
