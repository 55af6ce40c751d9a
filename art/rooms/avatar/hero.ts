import type { Animation } from '../../rigging/animation';
import { drawMoment } from '../../rigging/preview';
import { BASICS, FACE_ITEMS } from './costumes';
import { dressed } from './dressed';

const WEARS = ['Happy face', 'Blue T-shirt', 'Denim trousers', 'Red trainers'];

/** The student of films and scenes, as green as every avatar begins; `more` names what else it wears. */
export const heroWith = (...more: string[]) =>
  dressed([...FACE_ITEMS, ...BASICS].filter(({ name }) => [...WEARS, ...more].includes(name)));

const HERO = heroWith();

/** The student at a moment of a movement; (0, 0) is between the feet. */
export const hero = (animation: Animation, time: number) => drawMoment(HERO, animation, time);
