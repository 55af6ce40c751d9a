import { corePackage } from '../core/corePackage';
import { createView } from '../core/createView';
import { definePackage } from '../core/definePackage';
import { ASSETS } from './assets';
import { demoGem } from './components';
import { systems } from './systems';

/** Every renderer and every input of the engine at once: a place to look when one of them is in doubt. */
export default createView<object>({
  packages: [corePackage, definePackage({ systems, components: [demoGem] })],
  setUp: ({ engine }) => engine.getSingleton('assets').add(ASSETS),
});
