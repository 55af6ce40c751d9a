import { at } from '../../../drawing/paint';
import { C } from '../../../drawing/palette';
import { cloud, flower, ground, hill, tree, tuft } from '../../../drawing/scenery';
import { many } from '../../../drawing/valley';
import { croc } from '../hic/cast';
import { air, houses, path, sunlight } from '../hic/places';
import { elder, walrus } from '../nothing_happened/cast';
import { pirate, spy } from './cast';
import { balloon, parcel } from './things';

const carrying = (load: string) => ({
  arms: ['-74,-286 -150,-220 -60,-170', '74,-286 150,-220 60,-170'] as const,
  held: at(0, -130, load, 1.3),
});

/** They look out for secrets, and a secret goes by behind them. */
export function oneSpy() {
  return [
    air('#6FC6E8', '#EAF7EA', 420) + sunlight(1010, 60, 420),
    cloud(210, 110, 0.8) + cloud(800, 84, 0.66) + cloud(1110, 190, 0.5),
    hill('-20,330 180,262 420,318 640,250 880,320 1080,268 1230,310', C.haze, '#A4DCD2', 600),
    hill('-20,400 240,352 520,390 800,346 1230,392', C.vale, '#86CC98', 640),
    houses('96,446,.95 250,436,.74 716,430,.8 1090,442,1', 1),
    tree(376, 448, 0.62, '#5CB768') + tree(938, 440, 0.7, '#5CB768'),
    hill('-20,450 300,436 640,446 940,434 1230,450', C.meadow, '#4C9F58', 820),
    path('-60,570 260,558 620,566 960,550 1260,562', 62, 62),
    // on tiptoe, and not a word
    [92, 250, 786, 940, 1092].map((x) => ground(x, 576, 130)).join(''),
    at(92, 576, elder({ eyes: 'right', mouth: 'small', ...carrying(parcel(C.coral, C.gold)) }), 0.42),
    balloon(340, 330, C.gold, 'M0 0Q-10 60 -30 112') +
      balloon(272, 322, C.purple, 'M0 0Q14 60 38 120') +
      balloon(306, 300, C.coral, 'M0 0Q10 80 4 142'),
    at(248, 578, croc({ look: [0.9, 0.1], arms: 'up' }), 0.44),
    at(
      786,
      576,
      pirate('lookout', { wingL: { rot: 118 }, wingR: { rot: -118 } }, { eyes: 'right' }) +
        at(0, -404, parcel(C.blue, C.white), 1.5),
      0.42,
    ),
    at(940, 578, walrus({}, { eyes: 'glad' }), 0.48),
    at(1096, 576, pirate('gunner', { wingL: { rot: 74 } }, { eyes: 'right' }), 0.44),
    at(534, 786, spy(), 0.98),
    many('110,720,1.2 250,764,1.4 860,730,1.2 1080,770,1.5', (x, y, s) => tuft(x, y, s, '#5FB45F')),
    many('190,700,1 340,774,1.2 920,776,1.2 1140,706,1', (x, y, s) =>
      flower(x, y, s, x < 900 ? C.white : C.coral),
    ),
  ].join('');
}
