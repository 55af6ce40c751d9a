import { definePackage } from '../../core/definePackage';
import { characterComponents } from './components';
import { create as blink } from './systems/blink';
import { create as character } from './systems/character';
import { create as healthBar } from './systems/healthBar';
import { create as loiter } from './systems/loiter';

/** The pose model that all animated characters share; what a pose looks like is the affair of each kind. */
export const charactersPackage = definePackage({
  systems: [healthBar, loiter, blink, character],
  components: characterComponents,
});
