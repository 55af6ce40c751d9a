import { at } from '../../../drawing/paint';
import { chest } from '../../../drawing/things';
import { nip, tuft } from '../tug/cast';

/** Answers about "Tug!", 300 by 300. */
export const finds = {
  nip: () => at(150, 250, nip({ mouth: 'glad' }), 0.6),
  tuft: () => at(150, 272, tuft({ eyes: 'open', mouth: 'small' }), 0.62),
  treasure_chest: () => at(14, 20, chest('mythic'), 1.5),
};
