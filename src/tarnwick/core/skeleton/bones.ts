import { Matrix } from 'pixi.js';
import { ROTATION, SCALE_X, SCALE_Y, VALUES_PER_BONE, X, Y } from './animation';

/** Where each bone lies in the skeleton. Parents stand before their children. */
export function placeBones(bones: readonly { parent: number }[], pose: Float64Array, places: Matrix[]) {
  bones.forEach(({ parent }, index) => {
    const at = index * VALUES_PER_BONE;
    places[index] ??= new Matrix();
    const place = places[index] as Matrix;
    place.setTransform(
      pose[at + X] as number,
      pose[at + Y] as number,
      0,
      0,
      pose[at + SCALE_X] as number,
      pose[at + SCALE_Y] as number,
      pose[at + ROTATION] as number,
      0,
      0,
    );
    const above = places[parent];
    if (above) place.prepend(above);
  });
  return places;
}
