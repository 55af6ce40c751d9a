/** The coloured pictures of the slim and the Bubble bar, one for each area. */

import planet from '../../../core_styles/icons/planet.svg';
import arcade from '../pictures/arcade.svg';
import avatar from '../pictures/avatar.svg';
import book from '../pictures/book.svg';
import chest from '../pictures/chest.svg';
import letterA from '../pictures/letterA.svg';

const picture =
  (src: string) =>
  ({ className }: { className: string }) => <img className={className} src={src} alt="" />;

export const Planet = picture(planet);
export const Chest = picture(chest);
export const Avatar = picture(avatar);
export const Book = picture(book);
export const Lettera = picture(letterA);
export const Arcade = picture(arcade);
