import { createPreload } from '../../core/assets/preloadSystem';
import { definePackage } from '../../core/definePackage';
import { createFinal } from '../common/createFinal';
import { ASSETS } from './assets';
import { create as zozireziSpine } from './systems/zozireziSpine';
import { create as zozireziStarParticles } from './systems/zozireziStarParticles';
import zozirezi from './zozirezi';

export const createZozirezi = () => 'zozirezi' as const;

/** The friendly sea creature that acts out what the student is to do. */
export const zozireziPackage = definePackage({
  systems: [
    zozireziSpine,
    createPreload('zozirezi_preload', ASSETS),
    zozireziStarParticles,
    createFinal('zozireziFinal', 'zozirezi'),
  ],
  components: [zozirezi],
});
