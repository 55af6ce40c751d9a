import { moments, options, props } from './alphabeticalOrder.scene';
import { withPenguins } from './fixtures';

export { moments, options, props, withPenguins as view };
