import { turtle_knock } from '#art';
import { artOf } from '../../core/assets/art';

export const ASSETS = artOf(turtle_knock);
