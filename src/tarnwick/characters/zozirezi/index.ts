import { definePackage } from '../../core/declare';
import { create as zozireziFinal } from './systems/zozireziFinal';
import { create as zozireziPreload } from './systems/zozireziPreload';
import { create as zozireziSpine } from './systems/zozireziSpine';
import { create as zozireziStarParticles } from './systems/zozireziStarParticles';
import zozirezi from './zozirezi';

export const createZozirezi = () => 'zozirezi' as const;

/** The friendly sea creature that acts out what the student is to do. */
export const zozireziPackage = definePackage({
  systems: [zozireziSpine, zozireziPreload, zozireziStarParticles, zozireziFinal],
  components: [zozirezi],
});
