// The seven places of the base, one a level, and the hour at which a child gets there: in by dusk, at the treasure by dawn.
import { HOURS } from './evening';
import { castle } from './places/castle';
import { controlRoom } from './places/controlRoom';
import { den } from './places/den';
import { laundry } from './places/laundry';
import { library } from './places/library';
import { treasury } from './places/treasury';
import { treeHouse } from './places/treeHouse';

export const PLACES = {
  BG_1: { gates: castle, hour: HOURS.dusk },
  BG_2: { gates: den, hour: HOURS.dusk },
  BG_3: { gates: controlRoom, hour: HOURS.dusk },
  BG_4: { gates: laundry, hour: HOURS.midnight },
  BG_5: { gates: library, hour: HOURS.midnight },
  BG_6: { gates: treeHouse, hour: HOURS.midnight },
  BG_7: { gates: treasury, hour: HOURS.dawn },
};
