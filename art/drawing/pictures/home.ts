// Words as pictures: clothes, kitchen, food and furniture. Each lies in a 200 x 200 box.
import { at, fill, shape, stroke } from '../paint';
import { C, lineOf, mix } from '../palette';
import { box, curve, leaf, limb, oval, pebble, star } from '../shapes';
import { chest as chestOf } from '../things';

const RED = '#E9524B';
const STEEL = '#C6D0E2';
const WOOD = '#C98A52';
const CRUST = '#D08A43';
const PURPLE = C.purple;

const thing = (d: string, colour: string, size = 8, more: Parameters<typeof shape>[3] = {}) =>
  shape(d, colour, size, { line: 10, ...more });

/** Handles, legs, stalks: a round bar along an open line. */
const bar = (d: string, colour: string, width: number) =>
  stroke(d, lineOf(colour), width + 10) +
  stroke(d, mix(colour, C.dusk, 0.26), width) +
  at(-width * 0.1, -width * 0.1, stroke(d, colour, width * 0.8)) +
  at(-width * 0.2, -width * 0.2, stroke(d, C.white, width * 0.22, 0.4));

const ground = (x: number, y: number, rx: number) => fill(oval(x + 4, y, rx, 8), C.dusk, 0.2);
const glint = (d: string, width = 9) => stroke(d, C.white, width, 0.6);

/** Points "x,y x,y" turned about the middle of the box. */
const turn = (through: string, degrees: number) => {
  const [sin, cos] = [Math.sin((degrees * Math.PI) / 180), Math.cos((degrees * Math.PI) / 180)];
  return through
    .split(' ')
    .map((point) => {
      const [x = 0, y = 0] = point.split(',').map((value) => Number(value) - 100);
      return `${100 + x * cos - y * sin},${100 + x * sin + y * cos}`;
    })
    .join(' ');
};

const stalk = (d: string) => bar(d, '#8A5A3A', 8);

const greenLeaf = (x: number, y: number, length: number, degrees: number) =>
  thing(leaf(x, y, length, length * 0.52, degrees), C.leaf, 4);

/** A stone fruit cut open. */
const half = (x: number, y: number, r: number, skin: string, flesh: string, heart: string) =>
  thing(oval(x, y, r, r * 1.04), skin, 0) +
  fill(oval(x, y, r * 0.84, r * 0.88), flesh) +
  fill(oval(x, y, r * 0.54, r * 0.62), heart) +
  thing(leaf(x, y + r * 0.46, r * 0.9, r * 0.62, 0), '#A8643C', 4, { line: 6 });

const hat = () =>
  thing(pebble(100, 122, 184, 50, 0.5), C.blue, 6) +
  thing('M48 142C42 94 48 30 68 28H132C152 30 158 94 152 142Q100 164 48 142Z', C.blue, 9, {
    inside: stroke('M34 114Q100 140 166 114', C.gold, 21),
  });

const cap = () =>
  thing('M10 136C4 80 38 44 80 44C122 44 150 78 148 126Q80 152 10 136Z', RED, 9, {
    inside: stroke('M80 44C50 70 40 106 44 160M80 44C110 66 118 96 116 140', lineOf(RED), 4, 0.6),
  }) +
  thing(
    'M56 134C84 112 122 104 152 108C180 114 192 132 192 150C192 160 182 160 174 154C146 138 104 140 74 160C56 164 44 146 56 134Z',
    C.denim,
    6,
  ) +
  thing(oval(80, 42, 14, 9), C.denim, 3);

const sock = () =>
  thing(
    'M42 36H110V96C110 110 118 116 134 122C174 138 178 186 138 188C110 190 78 172 58 156C44 144 42 130 42 108Z',
    '#4FC0BE',
    8,
    {
      inside:
        stroke('M20 66H130M20 96H130', C.white, 13) +
        fill(oval(46, 150, 36, 32) + oval(164, 162, 38, 46), C.orange),
    },
  ) + thing(box(34, 12, 84, 34, 12), C.orange, 5);

const shoe = () =>
  ground(100, 160, 86) +
  thing('M22 56C24 34 62 30 76 46L80 76H24Z', mix(C.blue, C.dusk, 0.4), 0) +
  thing('M76 80L60 44Q58 32 70 32H80Q88 32 92 42L112 84Z', C.white, 4) +
  thing(
    'M20 50C32 70 56 72 72 60C90 72 110 88 142 92C176 98 186 114 186 140H18C12 108 14 76 20 50Z',
    C.blue,
    8,
    {
      inside:
        fill('M144 80C126 108 136 130 140 150H200V86Z', C.white) +
        stroke('M14 96Q48 104 46 146', lineOf(C.blue), 4, 0.5),
    },
  ) +
  stroke('M76 84L96 64M94 98L114 76M114 108L132 86', lineOf(C.blue), 16) +
  stroke('M76 84L96 64M94 98L114 76M114 108L132 86', C.white, 8) +
  thing(box(8, 132, 184, 27, 12), C.white, 5, { inside: fill('M0 149H200V162H0Z', C.gold) });

const glove = () => {
  const c = '#74BF57';
  return [
    thing(
      limb('84,110 68,48', 12) +
        limb('104,100 100,26', 12.5) +
        limb('126,100 132,28', 12.5) +
        limb('146,114 163,54', 11.5) +
        limb('88,146 38,100', 14) +
        box(70, 98, 87, 70, 18),
      c,
      7,
      { inside: fill(star(116, 126, 22), C.white, 0.9) },
    ),
    thing(box(66, 152, 98, 36, 14), C.white, 5, {
      inside: stroke('M85 150V190M105 150V190M125 150V190M145 150V190', c, 7),
    }),
  ].join('');
};

const scarf = () => {
  const c = '#F0708F';
  const end = (d: string, band: string, fringe: string) =>
    bar(fringe, C.white, 6) + thing(d, c, 6, { inside: stroke(band, C.white, 11) });
  return [
    thing(pebble(100, 10, 144, 70, 0.5), mix(c, C.dusk, 0.16), 5),
    fill(oval(100, 42, 50, 16), mix(c, C.dusk, 0.62)),
    end(
      'M104 96H150L166 164L118 171Z',
      'M100 128L170 119M104 148L174 139',
      'M126 171l2 15M142 169l2 15M158 166l2 15',
    ),
    end(
      'M60 96H108L96 154L44 146Z',
      'M46 112L116 122M42 130L112 141',
      'M53 148l-3 15M69 150l-3 15M85 153l-3 15',
    ),
    thing('M20 62C40 88 160 88 180 62C194 86 178 112 100 114C22 112 6 86 20 62Z', c, 6, {
      inside: stroke('M48 74L40 120M160 74L168 120', C.white, 12),
    }),
    thing('M28 36C42 54 158 54 172 36C190 58 182 84 100 87C18 84 10 58 28 36Z', c, 7, {
      inside: stroke('M76 40L70 96M128 40L134 96', C.white, 12),
    }),
  ].join('');
};

const coat = () => {
  const c = '#E07B39';
  const wool = { line: 9, shade: 0.16 };
  return [
    fill(oval(100, 48, 30, 26), mix(c, C.dusk, 0.6)),
    thing('M62 46C34 52 22 96 12 146L44 158L72 100Z', c, 6),
    thing('M138 46C166 52 178 96 188 146L156 158L128 100Z', c, 6),
    thing(limb('20,148 42,156', 11) + limb('180,148 158,156', 11), C.cream, 4, wool),
    thing('M62 44L100 78L138 44C150 86 158 140 162 180Q100 196 38 180C42 140 50 86 62 44Z', c, 8, {
      inside: stroke('M100 60V200', lineOf(c), 5),
    }),
    thing(box(54, 138, 27, 28, 7) + box(119, 138, 27, 28, 7), mix(c, C.white, 0.2), 4, { line: 7 }),
    thing(oval(113, 99, 7) + oval(113, 121, 7), C.denim, 2, { line: 6 }),
    thing(limb('100,22 72,30 67,52 92,74', 12) + limb('100,22 128,30 133,52 108,74', 12), C.cream, 5, wool),
  ].join('');
};

const shirt = () => {
  const c = '#5DB7EE';
  return [
    thing(
      'M66 28L18 64Q10 72 16 80L36 108L60 94V170Q60 180 70 180H130Q140 180 140 170V94L164 108L184 80Q190 72 182 64L134 28Q100 52 66 28Z',
      c,
      9,
      {
        inside: stroke('M100 40V190', mix(c, C.dusk, 0.4), 4),
      },
    ),
    thing('M68 22L100 50L76 68L56 34Z', C.white, 4, { line: 9 }),
    thing('M132 22L100 50L124 68L144 34Z', C.white, 4, { line: 9 }),
    fill(oval(110, 84, 6) + oval(110, 114, 6) + oval(110, 144, 6), C.white),
  ].join('');
};

const ring = () =>
  stroke(oval(100, 130, 50), lineOf(C.gold), 30) +
  stroke(oval(100, 130, 50), mix(C.gold, C.dusk, 0.26), 20) +
  at(-2, -2, stroke(oval(100, 130, 50), C.gold, 15)) +
  stroke('M56 118Q64 92 86 86', C.white, 5, 0.7) +
  thing('M72 10H128L152 40L100 90L48 40Z', '#3FB4F5', 5, {
    lit: 0,
    inside:
      fill('M72 0L48 40H78L100 10Z', C.white, 0.55) +
      fill('M100 10L78 40H122Z', C.white, 0.75) +
      fill('M48 40H78L100 90Z', C.white, 0.25),
  });

const crown = () =>
  thing('M26 66L62 108L100 40L138 108L174 66L162 168Q100 184 38 168Z', C.gold, 8) +
  thing('M38 142Q100 158 162 142L158 172Q100 188 42 172Z', C.orange, 5) +
  thing(oval(26, 58, 13) + oval(100, 32, 15) + oval(174, 58, 13), RED, 4) +
  thing(pebble(100, 92, 28, 34, 0.5), C.blue, 4, { line: 8 }) +
  fill(oval(66, 159, 7) + oval(134, 159, 7), C.white);

const bag = () =>
  ground(100, 184, 66) +
  bar('M44 96C14 106 14 158 40 168M156 96C186 106 186 158 160 168', C.denim, 13) +
  bar('M74 44C74 8 126 8 126 44', C.denim, 10) +
  thing('M40 96C40 50 66 34 100 34S160 50 160 96V166Q160 182 144 182H56Q40 182 40 166Z', PURPLE, 9) +
  thing(box(56, 118, 88, 52, 14), mix(PURPLE, C.white, 0.25), 5, { line: 8 }) +
  stroke('M60 82H140', lineOf(PURPLE), 5) +
  bar('M124 84V98', C.gold, 7) +
  thing(star(100, 145, 18), C.gold, 3, { line: 7 });

const cardboard = () => {
  const c = '#D9A063';
  return at(
    0,
    -7,
    [
      ground(104, 178, 78),
      thing('M30 82L100 56L172 78L104 112Z', mix(c, C.dusk, 0.5), 0),
      thing('M30 82L100 56L82 30L10 56Z', mix(c, C.white, 0.1), 4),
      thing('M100 56L172 78L190 50L120 30Z', mix(c, C.white, 0.1), 4),
      thing('M30 82L104 112V186L30 158Z', c, 6),
      thing('M104 112L172 78V154L104 186Z', mix(c, C.dusk, 0.16), 5),
      thing('M30 82L104 112L84 138L10 108Z', mix(c, C.white, 0.22), 4),
      thing('M104 112L172 78L194 102L126 138Z', mix(c, C.white, 0.1), 4),
    ].join(''),
  );
};

const chest = () => ground(100, 178, 84) + at(-6, -12, chestOf('rare'), 1.17);

const jug = () => {
  const c = '#6FC4EC';
  return [
    ground(96, 184, 58),
    bar('M136 62C190 50 190 138 148 140', c, 15),
    thing(
      'M26 30C60 38 112 36 138 28C130 52 132 72 144 94C160 128 154 172 130 184Q98 190 66 184C40 172 34 128 50 94C60 72 54 50 26 30Z',
      c,
      9,
      {
        inside:
          stroke('M30 128Q98 146 170 128', C.white, 24) +
          fill(oval(70, 136, 6) + oval(98, 138, 6) + oval(126, 136, 6), C.coral),
      },
    ),
    thing('M26 30Q84 12 138 28Q84 48 26 30Z', C.white, 0, { line: 9 }),
  ].join('');
};

const cup = () => {
  const c = C.coral;
  return [
    ground(100, 162, 84),
    thing(pebble(100, 128, 184, 34, 0.4), mix(c, C.white, 0.55), 5),
    bar('M144 66C192 54 186 110 132 112', c, 11),
    thing('M28 48H154C154 108 128 140 112 142H70C54 140 28 108 28 48Z', c, 9, {
      inside: fill(
        oval(54, 84, 8) + oval(91, 90, 8) + oval(128, 84, 8) + oval(73, 116, 8) + oval(109, 116, 8),
        C.white,
        0.85,
      ),
    }),
    thing(oval(91, 46, 63, 17), C.white, 0),
    fill(oval(91, 49, 51, 11), '#B0703D'),
  ].join('');
};

const mug = () =>
  ground(90, 182, 64) +
  bar('M128 70C188 62 188 150 128 144', PURPLE, 17) +
  thing('M28 36H140V160Q140 182 118 182H50Q28 182 28 160Z', PURPLE, 10, {
    inside: fill(star(84, 116, 36), C.gold),
  }) +
  thing(oval(84, 36, 56, 15), C.white, 0) +
  fill(oval(84, 39, 45, 9), '#7B4630');

const pan = () => {
  const iron = '#4C5A7D';
  return [
    ground(80, 156, 54),
    bar('M132 92L184 50', C.orange, 18),
    fill(oval(182, 51, 4), lineOf(C.orange)),
    thing('M8 104C10 134 36 152 60 154H100C124 152 150 134 152 104Z', iron, 8),
    thing(oval(80, 100, 72, 38), mix(iron, C.white, 0.3), 0),
    fill(oval(80, 104, 59, 29), mix(iron, C.dusk, 0.1)),
    fill(oval(82, 107, 55, 26), mix(iron, C.white, 0.12)),
  ].join('');
};

const pot = () =>
  ground(100, 180, 70) +
  bar('M40 108C8 104 8 136 40 132M160 108C192 104 192 136 160 132', '#3E4A6E', 12) +
  thing('M34 86H166V150Q166 178 138 178H62Q34 178 34 150Z', RED, 10) +
  thing('M32 84C36 50 72 44 100 44S164 50 168 84Z', mix(RED, C.white, 0.12), 7) +
  thing(box(24, 76, 152, 18, 9), STEEL, 4) +
  thing(oval(100, 34, 16, 13), '#3E4A6E', 4);

const spoon = () => {
  const bowl = (rx: number, ry: number) => {
    const ring = [0, 45, 90, 135, 180, 225, 270, 315].map((degrees) => {
      const angle = (degrees * Math.PI) / 180;
      return `${100 + rx * Math.sin(angle)},${36 - ry * Math.cos(angle)}`;
    });
    return curve(turn(ring.join(' '), 42), true);
  };
  return [
    thing(limb(turn('100,104 100,206', 42), 9, 12), C.orange, 5),
    thing(bowl(37, 46) + limb(turn('100,70 100,116', 42), 10, 8), STEEL, 6),
    fill(bowl(25, 33), mix(STEEL, C.denim, 0.35)),
  ].join('');
};

const fork = () => {
  const tine = (x: number) => limb(turn(`${x},64 ${x},9`, 42), 6.5);
  const head = turn('65,58 135,58 135,74 126,88 108,97 108,116 92,116 92,97 74,88 65,74', 42);
  return [
    thing(limb(turn('100,104 100,208', 42), 9, 12), C.blue, 5),
    thing(`${tine(71.5)}${tine(100)}${tine(128.5)}M${head.replaceAll(' ', 'L')}Z`, STEEL, 5),
  ].join('');
};

const plate = () =>
  ground(100, 160, 80) +
  thing(oval(100, 106, 92, 58), mix(C.white, C.denim, 0.2), 5) +
  thing(oval(100, 98, 92, 58), C.white, 0, { inside: stroke(oval(100, 98, 77, 46), C.blue, 10) }) +
  fill(oval(100, 99, 56, 32), mix(C.white, C.denim, 0.22)) +
  fill(oval(102, 102, 54, 29), mix(C.white, C.denim, 0.06));

const bread = () => {
  const slice = 'M34 96C8 88 10 50 44 50H96C130 50 132 88 106 96V160Q106 172 94 172H46Q34 172 34 160Z';
  return [
    ground(104, 174, 82),
    thing('M44 50L104 36H152C192 36 196 76 174 84V146Q174 156 162 160L94 172Z', CRUST, 9, {
      inside: stroke('M120 40Q146 44 150 66M146 36Q172 40 176 60', mix(CRUST, C.white, 0.45), 8),
    }),
    thing(slice, '#F8DFAE', 0, { inside: stroke(slice, CRUST, 18) }),
    fill(oval(54, 84, 5, 4) + oval(84, 106, 6, 4) + oval(60, 132, 5, 4) + oval(88, 76, 4, 3), '#E3BE82'),
  ].join('');
};

const cake = () => {
  const icing = '#F79AB0';
  const light = (x: number, y: number, c: string) =>
    thing(box(x - 6, y, 12, 40, 4), c, 3, { line: 7 }) +
    thing(leaf(x, y - 3, 24, 17, 0), C.gold, 0, { line: 6 });
  return [
    ground(100, 182, 86),
    thing(pebble(100, 146, 184, 36, 0.4), C.white, 5),
    thing('M26 94V150Q100 184 174 150V94Z', '#F2C778', 9, {
      inside: stroke('M20 132Q100 168 180 132', C.white, 10),
    }),
    thing(
      'M26 94C26 60 174 60 174 94V112Q166 128 156 112Q146 104 138 120Q126 142 114 122Q104 112 94 124Q82 140 70 120Q62 106 52 116Q34 128 26 110Z',
      icing,
      6,
    ),
    fill(oval(100, 92, 66, 19), mix(icing, C.white, 0.35)),
    light(66, 46, C.blue),
    light(100, 54, C.white),
    light(134, 46, C.blue),
  ].join('');
};

const cheese = () =>
  ground(104, 168, 86) +
  thing('M14 104L134 40Q186 56 188 104Z', '#FFE08A', 5) +
  thing('M14 104H188V158Q188 166 180 166H22Q14 166 14 158Z', C.gold, 8, {
    inside: fill(oval(52, 136, 15) + oval(112, 122, 11) + oval(150, 146, 17) + oval(92, 164, 12), '#DE9A22'),
  }) +
  fill(oval(128, 70, 15, 8) + oval(90, 90, 11, 5), '#E5B545');

const egg = () =>
  ground(100, 185, 46) +
  thing(pebble(100, 10, 132, 176, 0.62), '#FFEBD0', 12) +
  glint('M58 92Q64 62 82 46', 11);

const apple = () =>
  stalk('M100 58Q100 32 114 18') +
  greenLeaf(104, 44, 62, 68) +
  thing(
    'M100 60C78 40 20 44 20 106C20 152 54 188 80 186Q100 178 120 186C146 188 180 152 180 106C180 44 122 40 100 60Z',
    RED,
    11,
  ) +
  glint('M42 108Q42 80 62 72', 11);

const pear = () => {
  const c = '#C3D64A';
  return [
    stalk('M100 42Q98 22 110 14'),
    greenLeaf(104, 36, 56, 74),
    thing(
      curve('100,36 126,48 134,82 158,112 166,148 144,178 100,188 56,178 34,148 42,112 66,82 74,48', true),
      c,
      11,
      {
        inside: fill(
          oval(112, 146, 4) + oval(130, 128, 4) + oval(96, 168, 4) + oval(134, 158, 4),
          mix(c, C.dusk, 0.35),
        ),
      },
    ),
    glint('M52 142Q50 122 66 106', 10),
  ].join('');
};

const plum = () => {
  const c = '#7A4BB0';
  return [
    stalk('M92 38Q92 22 102 12'),
    greenLeaf(96, 30, 54, 76),
    thing(pebble(86, 32, 136, 142, 0.52), c, 10, {
      inside: stroke('M92 30C124 70 120 130 92 176', lineOf(c), 5, 0.7),
    }),
    glint('M38 100Q40 72 60 58', 10),
    half(142, 138, 44, c, '#FFC65A', '#FFD98A'),
  ].join('');
};

const peach = () => {
  const c = '#FFAC70';
  return [
    stalk('M84 46Q82 28 92 16'),
    greenLeaf(88, 40, 60, 74),
    thing(
      'M84 42C46 30 12 62 14 106C16 148 52 174 90 174C130 174 160 146 160 106C160 62 124 30 84 42Z',
      c,
      10,
      {
        inside:
          fill(oval(30, 150, 74, 66), C.coral, 0.35) +
          fill(oval(26, 158, 62, 54), C.coral, 0.5) +
          stroke('M84 40C126 60 136 110 116 172', lineOf(c), 5, 0.6),
      },
    ),
    glint('M34 102Q36 76 54 64', 10),
    half(146, 140, 44, c, '#FFD27A', '#F2806A'),
  ].join('');
};

const cherry = () =>
  bar('M58 118C64 80 92 46 128 32M142 128C146 94 140 56 128 32', '#6E9A3C', 7) +
  greenLeaf(126, 34, 64, -80) +
  thing(pebble(54, 96, 88, 84, 0.5), '#D42E4C', 8) +
  thing(pebble(144, 106, 88, 84, 0.5), '#D42E4C', 8) +
  glint('M28 138Q28 120 42 114M118 148Q118 130 132 124', 8);

const grapes = () => {
  const spots = '52,74 86,66 120,68 152,78 68,102 102,98 136,106 84,132 118,134 102,162';
  const grape = (spot: string) => {
    const [x = 0, y = 0] = spot.split(',').map(Number);
    return thing(oval(x, y, 22), '#9A5CC6', 6) + fill(oval(x - 8, y - 8, 6, 5), C.white, 0.6);
  };
  return stalk('M104 60Q102 30 116 14') + greenLeaf(100, 40, 66, -72) + spots.split(' ').map(grape).join('');
};

const carrot = () => {
  const c = '#FA8A2A';
  return [
    thing(leaf(128, 74, 66, 28, 2) + leaf(128, 74, 72, 30, 45) + leaf(128, 74, 66, 28, 88), C.leaf, 4),
    thing(curve('106,52 140,60 148,92 116,130 68,168 20,188 14,180 32,134 66,88', true), c, 9, {
      inside: stroke(
        'M80 64L102 84M54 98L74 112M124 122L106 108M78 162L62 148M34 134L46 142',
        mix(c, C.dusk, 0.35),
        5,
      ),
    }),
  ].join('');
};

const corn = () => {
  const rows = Array.from({ length: 9 }, (_, row) =>
    Array.from({ length: 5 }, (_, i) => box(58.5 + i * 17, 15 + row * 16, 15, 14, 5)).join(''),
  ).join('');
  return [
    thing(leaf(92, 180, 122, 54, -34, -0.1) + leaf(108, 180, 122, 54, 34, 0.1), C.leaf, 6),
    thing(pebble(100, 8, 86, 168, 0.5), '#E9A01E', 9, { inside: fill(rows, '#FFD75A') }),
    thing(leaf(88, 182, 92, 48, -16), '#7CC35A', 5),
    thing(leaf(112, 182, 92, 48, 16), '#7CC35A', 5),
  ].join('');
};

const nut = () => {
  const c = '#E0AC68';
  const line = (through: string) => curve(turn(through, 40));
  const ribs =
    line('100,-10 100,210') +
    line('80,0 70,40 84,84 70,140 78,210') +
    line('120,0 130,40 116,84 130,140 122,210') +
    line('50,28 100,36 150,28') +
    line('50,56 100,62 150,56') +
    line('50,114 100,120 150,114') +
    line('40,142 100,150 160,142') +
    line('40,170 100,178 160,170');
  return thing(
    curve(
      turn(
        '100,-2 132,10 142,42 126,80 132,108 150,144 136,186 100,202 64,186 50,144 68,108 74,80 58,42 68,10',
        40,
      ),
      true,
    ),
    c,
    10,
    { inside: stroke(ribs, mix(c, C.dusk, 0.32), 4) },
  );
};

const jam = () => {
  const c = '#D9304F';
  return [
    ground(100, 184, 62),
    thing(box(36, 62, 128, 122, 26), c, 10),
    thing(pebble(100, 92, 88, 70, 0.5), '#FFF1D6', 0, { line: 7 }),
    thing('M100 150C84 142 76 126 80 116Q100 106 120 116C124 126 116 142 100 150Z', RED, 4, { line: 6 }),
    thing(leaf(100, 118, 20, 10, -60) + leaf(100, 118, 18, 10, 0) + leaf(100, 118, 20, 10, 60), C.leaf, 0, {
      line: 5,
    }),
    thing(
      'M38 30Q100 10 162 30L176 66Q160 78 146 66Q130 80 114 68Q100 80 86 68Q70 80 54 66Q40 78 24 66Z',
      C.white,
      6,
      {
        inside: stroke(
          'M50 10L36 90M76 10L70 90M100 10V90M124 10L130 90M150 10L164 90M20 40Q100 20 180 40M10 60Q100 40 190 60',
          C.blue,
          6,
          0.7,
        ),
      },
    ),
  ].join('');
};

const soup = () =>
  stroke('M70 54Q56 40 70 30T70 10M104 50Q90 38 104 26T104 8', '#C2D3E8', 8) +
  bar('M136 84L180 26', STEEL, 11) +
  ground(100, 182, 60) +
  thing('M12 92H188C188 146 148 176 130 180H70C52 176 12 146 12 92Z', '#4E8FD8', 10, {
    inside: stroke('M10 126Q100 158 190 126', C.white, 8),
  }) +
  thing(oval(100, 90, 88, 30), C.white, 0) +
  fill(oval(100, 93, 74, 22), '#F59A3C') +
  fill(oval(66, 92, 12, 6) + oval(112, 102, 12, 6), '#E36B1F') +
  fill(oval(92, 84, 7, 5) + oval(140, 92, 7, 5) + oval(82, 106, 7, 5), '#6DB54A');

const chair = () =>
  ground(100, 184, 74) +
  bar('M60 120V164M140 120V164', mix(WOOD, C.dusk, 0.25), 10) +
  bar('M54 18V110M146 18V110', WOOD, 14) +
  thing(box(48, 28, 104, 20, 8) + box(48, 62, 104, 20, 8), WOOD, 5) +
  bar('M42 136V182M158 136V182', WOOD, 14) +
  thing('M52 100H148L172 128V138Q172 144 166 144H34Q28 144 28 138V128Z', RED, 7);

const table = () =>
  ground(100, 166, 88) +
  bar('M56 90V136M144 90V136', mix(WOOD, C.dusk, 0.25), 11) +
  bar('M28 90V164M172 90V164', WOOD, 15) +
  thing(box(24, 82, 152, 28, 6), mix(WOOD, C.dusk, 0.08), 5) +
  thing('M44 32H156L192 74V82Q192 88 186 88H14Q8 88 8 82V74Z', mix(WOOD, C.white, 0.16), 7, {
    inside: stroke('M52 48H112M92 64H160', WOOD, 4),
  });

const bed = () =>
  ground(100, 166, 90) +
  thing(box(8, 28, 22, 138, 10), WOOD, 5) +
  thing(box(24, 118, 152, 30, 5), WOOD, 5) +
  thing(box(27, 90, 146, 36, 12), mix(C.sky, C.white, 0.5), 6) +
  thing('M38 66Q62 58 92 66Q100 80 94 96Q64 102 36 96Q30 80 38 66Z', C.white, 6) +
  thing('M86 80H156Q176 80 176 98V136Q130 146 86 136Z', C.blue, 8, {
    inside: fill(star(118, 110, 13) + star(149, 110, 13), C.gold) + stroke('M90 70V150', C.white, 18),
  }) +
  thing(box(170, 72, 22, 94, 10), WOOD, 5);

const lamp = () => {
  const shade = 'M66 14H134Q140 14 142 20L172 96Q174 106 164 106H36Q26 106 28 96L58 20Q60 14 66 14Z';
  return [
    ground(100, 184, 48),
    bar('M100 100V166', C.denim, 12),
    thing(oval(100, 136, 15, 13), C.denim, 4),
    thing(pebble(100, 154, 96, 32, 0.6), C.denim, 5),
    bar('M136 100V126', C.white, 3),
    thing(oval(136, 130, 6), RED, 2, { line: 7 }),
    thing(shade, C.gold, 10, { inside: stroke('M20 97H180M40 20H160', C.orange, 13) }),
  ].join('');
};

const candle = () =>
  ground(98, 184, 74) +
  bar('M148 160C154 122 196 132 186 158Q180 174 158 174', C.denim, 8) +
  thing(pebble(84, 152, 150, 32, 0.5), C.denim, 6) +
  thing('M52 98H116V160Q84 172 52 160Z', '#FFF3DC', 8) +
  thing(
    'M52 98Q52 86 84 86T116 98V114Q110 124 104 112Q98 104 92 116V128Q86 138 80 126V110Q72 102 68 114Q60 120 52 110Z',
    C.white,
    4,
  ) +
  stroke('M84 92V66', lineOf(C.white), 6) +
  thing('M84 8C90 26 105 33 105 50C105 63 96 71 84 71S63 63 63 50C63 33 78 26 84 8Z', C.orange, 4) +
  fill('M84 34C88 44 95 48 95 56C95 63 90 67 84 67S73 63 73 56C73 48 80 44 84 34Z', '#FFE27A');

const door = () => {
  const c = '#2E9E94';
  return [
    thing(box(30, 9, 140, 178, 10), C.cream, 6),
    thing(box(46, 22, 108, 164, 5), c, 7),
    thing(
      box(58, 36, 32, 58, 6) + box(98, 36, 32, 58, 6) + box(58, 110, 32, 62, 6) + box(98, 110, 32, 62, 6),
      mix(c, C.white, 0.24),
      4,
      { line: 6 },
    ),
    thing(oval(140, 102, 8), C.gold, 3, { line: 7 }),
    thing(box(18, 177, 164, 14, 6), STEEL, 4),
  ].join('');
};

const bath = () =>
  ground(100, 182, 76) +
  thing(pebble(48, 152, 26, 30, 0.5) + pebble(152, 152, 26, 30, 0.5), C.gold, 4) +
  bar('M166 92V46Q166 28 148 28T132 44', STEEL, 12) +
  thing(oval(40, 82, 22) + oval(70, 68, 26) + oval(104, 78, 24) + oval(128, 86, 16), '#DDF1FB', 5) +
  thing('M18 92H182C182 146 164 168 136 168H64C36 168 18 146 18 92Z', C.white, 10, {}) +
  thing(box(8, 84, 184, 20, 10), C.white, 5);

export const home = {
  hat,
  cap,
  sock,
  shoe,
  glove,
  scarf,
  coat,
  shirt,
  ring,
  crown,
  bag,
  box: cardboard,
  chest,
  jug,
  cup,
  mug,
  pan,
  pot,
  spoon,
  fork,
  plate,
  bread,
  cake,
  cheese,
  egg,
  apple,
  pear,
  plum,
  peach,
  cherry,
  grapes,
  carrot,
  corn,
  nut,
  jam,
  soup,
  chair,
  table,
  bed,
  lamp,
  candle,
  door,
  bath,
};
