import type { Level } from '../pobs/pobTypes';
import { world1 } from './world1';
import { world2 } from './world2';
import { world3 } from './world3';

/** In the order in which they are played. */
export const ALL_WORLDS_AR: readonly (readonly Level[])[] = [world1, world2, world3];
