// Pictures of words: what people make and use. Each lies in a 200 x 200 box, without the white rim of the games.
import { eyes, mouth } from '../figures/face';
import { at, fill, flip, type Part, shape, stroke } from '../paint';
import { C, lineOf, mix } from '../palette';
import { box, curve, leaf, limb, oval, type Point, pebble, round1, star } from '../shapes';

const RED = '#EC5560';
const STEEL = '#BECADD';
const WOOD = '#DD9C5C';
const GLASS = '#A8DDF2';
const RUBBER = '#5A5478';
const PALE = '#E8F3FA';

const thing = (d: string, colour: string, size = 7, more: Omit<Part, 'd' | 'colour' | 'size'> = {}) =>
  shape(d, colour, size, { line: 10, ...more });

/** A handle, wire or rope along a path. */
const tube = (d: string, colour: string, width: number) =>
  stroke(d, lineOf(colour), width + 10) +
  stroke(d, colour, width) +
  at(-width * 0.18, -width * 0.18, stroke(d, C.white, width * 0.26, 0.34));

const ground = (x: number, y: number, width: number) => fill(oval(x + 4, y, width / 2, 7), C.dusk, 0.18);

/** Cuts a hole into the shape before it. */
const hole = (x: number, y: number, rx: number, ry = rx) =>
  `M${x - rx} ${y}a${rx} ${ry} 0 1 0 ${2 * rx} 0a${rx} ${ry} 0 1 0 ${-2 * rx} 0Z`;

/** Stands upright in its drawing, leans to the right in the picture; (x, y) is where the drawing's middle goes. */
const leaning = (degrees: number, body: string, scale = 1, x = 100, y = 100) =>
  at(x, y, at(-100, -100, body), scale, degrees);

const pane = (d: string) =>
  thing(d, GLASS, 4, {
    line: 7,
    shade: 0.12,
    inside: stroke('M-40 200L160 0M-20 200L180 0', C.white, 5, 0.5),
  });

const petals = (x: number, y: number) => [0, 72, 144, 216, 288].map((a) => leaf(x, y, 18, 17, a)).join('');

const wheelAt = (x: number, y: number, r: number) =>
  thing(oval(x, y, r), RUBBER, 5, { line: 9 }) +
  fill(oval(x, y, r * 0.55), STEEL) +
  fill(oval(x, y, r * 0.22), lineOf(STEEL));

const kite = () => {
  const bow = (x: number, y: number, degrees: number) =>
    at(x, y, thing('M2 0L17 -9V9ZM-2 0L-17 -9V9Z', C.blue, 3, { line: 9 }), 1, degrees);
  return [
    tube(curve('104,126 88,146 60,146 42,162 36,186'), C.orange, 4),
    bow(73, 149, 84) + bow(38, 172, 12),
    at(
      128,
      74,
      thing('M0 -78L58 -18L0 76L-58 -18Z', C.gold, 7, {
        inside:
          fill('M0 -78L58 -18H0ZM0 76L-58 -18H0Z', RED) + stroke('M0 -78V76M-58 -18H58', lineOf(C.gold), 5),
      }),
      0.86,
      25,
    ),
  ].join('');
};

const ball = () => {
  const [px, py] = [74, 62];
  // seams run from the pole to the edge and bulge away from the middle
  const seam = (i: number) => {
    const angle = (i * Math.PI) / 3 + 0.3;
    const [x, y] = [100 + 84 * Math.cos(angle), 100 + 84 * Math.sin(angle)];
    const [mx, my] = [(px + x) / 2, (py + y) / 2];
    return { x, y, bend: `${mx + (mx - 100) * 0.5} ${my + (my - 100) * 0.5}`, angle };
  };
  const panel = (i: number) => {
    const [a, b] = [seam(i), seam(i + 1)];
    const far = (angle: number) => `${100 + 200 * Math.cos(angle)} ${100 + 200 * Math.sin(angle)}`;
    return `M${px} ${py}Q${a.bend} ${a.x} ${a.y}L${far(a.angle)}L${far(b.angle)}L${b.x} ${b.y}Q${b.bend} ${px} ${py}Z`;
  };
  return thing(oval(100, 100, 82), C.white, 12, {
    inside:
      fill(panel(0), RED) +
      fill(panel(2), C.blue) +
      fill(panel(4), C.gold) +
      fill(oval(px, py, 13, 11), C.white),
  });
};

const drum = () =>
  [
    ground(100, 178, 150),
    thing('M24 84V152Q30 182 100 182T176 152V84Z', RED, 9, {
      inside: stroke('M20 96L46 164L74 108L100 172L126 108L154 164L180 96', C.white, 6),
    }),
    thing('M20 140Q30 168 100 168T180 140V156Q170 186 100 186T20 156Z', C.gold, 5),
    thing('M20 76Q30 104 100 104T180 76V92Q170 120 100 120T20 92Z', C.gold, 5),
    thing(oval(100, 76, 80, 27), C.white, 5, { shade: 0.14 }),
    tube('M34 22L92 72', WOOD, 9) + thing(oval(94, 74, 10), WOOD, 3, { line: 9 }),
    tube('M168 20L122 66', WOOD, 9) + thing(oval(120, 68, 10), WOOD, 3, { line: 9 }),
  ].join('');

const bell = () =>
  leaning(
    10,
    thing(oval(100, 172, 18), C.orange, 5) +
      tube('M84 32Q80 14 100 14T116 32', C.gold, 9) +
      thing(
        'M100 28C140 28 150 62 152 96C153 124 158 138 168 150H32C42 138 47 124 48 96C50 62 60 28 100 28Z',
        C.gold,
        11,
      ) +
      thing(box(20, 142, 160, 22, 11), mix(C.gold, C.orange, 0.35), 5),
    0.96,
    109,
    100,
  );

const key = () =>
  leaning(
    42,
    thing(
      `${box(90, 76, 20, 118, 7)}${box(104, 142, 32, 18, 5)}${box(104, 170, 26, 18, 5)}${oval(100, 48, 46)}${hole(100, 42, 19)}`,
      C.gold,
      6,
    ),
    0.98,
    94,
    100,
  );

const lock = () =>
  [
    ground(100, 184, 118),
    tube('M62 98V62Q62 24 100 24T138 62V98', STEEL, 18),
    thing(box(34, 88, 132, 96, 22), C.gold, 9),
    fill(`${oval(100, 124, 13)}M94 124H106L112 158H88Z`, lineOf(C.gold)),
  ].join('');

const clock = () => {
  const ticks = Array.from({ length: 12 }, (_, i) => {
    const angle = (i * Math.PI) / 6;
    const ray = (r: number) => `${100 + r * Math.sin(angle)} ${112 - r * Math.cos(angle)}`;
    return `M${ray(i % 3 ? 42 : 38)}L${ray(46)}`;
  }).join('');
  const ear = () => thing('M-24 10A24 24 0 0 1 24 10Z', C.gold, 5);
  return [
    ground(100, 186, 120),
    tube('M58 166L44 182M142 166L156 182', RED, 9),
    tube('M100 44V22', STEEL, 8) + thing(box(84, 12, 32, 14, 7), RED, 3),
    at(52, 40, ear(), 1, -38) + at(148, 40, ear(), 1, 38),
    thing(oval(100, 112, 74), RED, 8),
    thing(oval(100, 112, 54), C.white, 5, { line: 7, shade: 0.16 }),
    stroke(ticks, C.denim, 5),
    stroke('M100 112V80M100 112L122 124', C.dusk, 8) + fill(oval(100, 112, 7), C.dusk),
  ].join('');
};

const book = () =>
  leaning(
    7,
    thing('M46 18H160Q168 18 168 26V184H46Q28 182 28 164V36Q28 20 46 18Z', mix(C.purple, C.dusk, 0.2), 6) +
      thing('M44 150H170V176H44Q34 172 34 163T44 150Z', C.paper, 4, {
        line: 7,
        inside: stroke('M40 159H170M40 167H170', mix(C.paper, C.earth, 0.5), 3),
      }) +
      thing('M46 16H162Q170 16 170 24V150H46Q34 152 30 164V34Q32 18 46 16Z', C.purple, 8, {
        inside: stroke('M52 0V200', mix(C.purple, C.dusk, 0.35), 6),
      }) +
      fill(star(112, 84, 34), C.gold) +
      thing('M134 150H152V190L143 182L134 190Z', RED, 3, { line: 7 }),
    0.95,
    100,
    97,
  );

const pen = () =>
  leaning(
    42,
    thing(box(90, -14, 20, 30, 6), STEEL, 4) +
      thing('M94 178H106L103 206H97Z', mix(STEEL, C.dusk, 0.3), 2, { line: 8 }) +
      thing('M82 138H118L108 186H92Z', STEEL, 5) +
      thing('M80 18Q80 8 90 8H110Q120 8 120 18V142H80Z', C.blue, 7, {
        inside: fill('M70 112H130V122H70Z', C.white),
      }) +
      thing(box(108, 22, 15, 62, 7), STEEL, 3, { line: 8 }),
    0.98,
    97,
    104,
  );

const pencil = () =>
  leaning(
    42,
    thing('M78 -2Q78 -14 90 -14H110Q122 -14 122 -2V16H78Z', C.coral, 5) +
      thing('M78 140L100 208L122 140Z', C.cream, 6, { inside: fill('M80 184H120V220H80Z', C.dusk) }) +
      thing('M78 30H122V142Q115 150 107 142Q100 150 93 142Q85 150 78 142Z', C.gold, 7, {
        inside:
          fill('M93 20H107V160H93Z', mix(C.gold, C.white, 0.4)) + fill('M107 20H130V160H107Z', C.orange, 0.5),
      }) +
      thing(box(76, 12, 48, 22, 4), STEEL, 4, { inside: stroke('M70 23H130', lineOf(STEEL), 3, 0.6) }),
    0.88,
    92,
    107,
  );

const ruler = () => {
  const marks = Array.from({ length: 13 }, (_, i) => `M70 ${4 + i * 16}H${i % 2 ? 84 : 94}`).join('');
  return leaning(
    45,
    thing(box(68, -16, 64, 232, 8), C.gold, 6, {
      inside: stroke(marks, lineOf(C.gold), 5) + fill(oval(115, 3, 6), lineOf(C.gold)),
    }),
    0.86,
  );
};

const brush = () =>
  leaning(
    40,
    thing(
      `M86 -10Q100 -22 114 -10Q118 30 114 56Q118 76 138 86V104H62V86Q82 76 86 56Q82 30 86 -10Z${hole(100, 4, 6)}`,
      RED,
      7,
    ) +
      thing(
        'M60 130H140Q146 176 134 204Q122 196 116 206Q106 196 98 208Q90 198 80 206Q74 198 64 202Q56 172 60 130Z',
        C.cream,
        8,
        {
          inside: stroke('M78 130V190M94 130V180M108 130V190M124 130V180', mix(C.cream, C.earth, 0.6), 4),
        },
      ) +
      thing(box(56, 100, 88, 36, 5), STEEL, 6, {
        inside: fill(oval(70, 118, 4) + oval(130, 118, 4), lineOf(STEEL)),
      }),
    0.86,
  );

const paint = () =>
  [
    ground(100, 186, 140),
    thing('M28 60V162Q32 188 100 188T172 162V60Z', STEEL, 9, {
      inside:
        fill('M0 96Q100 130 200 96V154Q100 188 0 154Z', C.white) +
        fill(oval(132, 140, 13), C.gold) +
        fill(oval(158, 128, 8), C.leaf) +
        fill(oval(42, 132, 9), RED),
    }),
    thing(oval(100, 54, 78, 27), mix(STEEL, C.white, 0.4), 4),
    thing(
      'M36 54Q40 34 100 34T164 54Q162 66 144 71V92Q144 102 134 102T124 92V77Q116 78 110 78V138Q110 152 97 152T84 138V78Q76 78 72 76V104Q72 115 62 115T52 104V71Q38 66 36 54Z',
      C.blue,
      6,
      { line: 8 },
    ),
  ].join('');

const lantern = () =>
  [
    ground(100, 184, 100),
    tube('M56 68C34 -2 166 -2 144 68', STEEL, 7),
    thing('M60 82H140Q158 118 140 154H60Q42 118 60 82Z', '#FFE9A3', 7, {
      shade: 0.14,
      inside: fill(oval(100, 122, 34), C.white, 0.55),
    }),
    fill(leaf(100, 150, 56, 40, 0), C.orange) + fill(leaf(100, 149, 32, 22, 0), C.gold),
    stroke('M78 84Q68 118 78 154M122 84Q132 118 122 154', lineOf(C.leaf), 5),
    thing(box(48, 152, 104, 32, 10), C.leaf, 6),
    thing('M52 86Q56 64 78 58V46H122V58Q144 64 148 86Z', C.leaf, 6),
  ].join('');

const windowPicture = () => {
  const view =
    fill(oval(68, 62, 20, 9) + oval(82, 54, 13, 12), C.white) +
    fill(oval(60, 180, 90, 50) + oval(160, 186, 80, 52), C.meadow) +
    stroke('M96 90L146 26M114 90L164 26', C.white, 6, 0.5);
  const panes = [35, 105].flatMap((x) => [27, 95].map((y) => box(x, y, 60, 58, 4)));
  return [
    thing(box(20, 12, 160, 156, 10), WOOD, 7),
    panes.map((d) => thing(d, C.sky, 4, { line: 8, lit: 0, shade: 0.14, inside: view })).join(''),
    thing(box(10, 162, 180, 26, 9), WOOD, 5),
  ].join('');
};

const house = () =>
  [
    ground(100, 182, 150),
    thing(box(132, 28, 26, 56, 4), mix(RED, C.dusk, 0.2), 5),
    thing('M34 84L100 30L166 84V182H34Z', C.paper, 8),
    thing('M100 14L186 86Q190 94 184 100T170 102L100 46L30 102Q22 106 16 100T14 86Z', RED, 7),
    thing('M50 182V136Q50 118 68 118T86 136V182Z', C.blue, 5, { line: 8 }) + fill(oval(77, 152, 4), C.gold),
    thing(box(106, 114, 44, 40, 5), GLASS, 4, { line: 8 }) +
      stroke('M128 114V154M106 134H150', lineOf(GLASS), 5),
    thing(oval(100, 80, 12), GLASS, 3, { line: 8 }),
  ].join('');

const tent = () =>
  [
    ground(100, 172, 176),
    thing('M74 26L148 34Q164 104 190 162L128 172Z', C.orange, 8),
    thing('M74 26Q100 100 134 172H12Q52 100 74 26Z', C.gold, 8),
    thing('M74 58Q88 122 110 172H38Q62 122 74 58Z', mix(C.denim, C.dusk, 0.4), 1, { line: 7, lit: 0 }),
    thing('M74 58Q70 122 38 172H22Q56 122 74 58Z', C.cream, 2, { line: 7 }),
    thing('M74 58Q80 122 110 172H126Q92 122 74 58Z', C.cream, 2, { line: 7 }),
  ].join('');

const bridge = () => {
  const stone = '#B7B3D0';
  return at(
    0,
    -16,
    [
      thing('M22 150H178Q190 158 182 172Q100 186 18 172Q10 158 22 150Z', C.blue, 6, {
        inside: stroke('M40 164Q50 158 60 164T80 164M112 170Q122 164 132 170T152 170', C.white, 5, 0.7),
      }),
      thing('M12 108Q100 30 188 108V160H154Q146 100 100 100T46 160H12Z', stone, 8, {
        inside: stroke(
          'M100 60V100M70 64L78 108M130 64L122 108M46 84L58 122M154 84L142 122M10 134H52M190 134H148',
          mix(stone, C.dusk, 0.35),
          4,
        ),
      }),
      thing('M10 96Q100 14 190 96Q192 112 182 114Q100 44 18 114Q8 112 10 96Z', mix(stone, C.white, 0.35), 5),
    ].join(''),
  );
};

const wheel = () => {
  const spokes = Array.from({ length: 8 }, (_, i) => {
    const angle = (i * Math.PI) / 4;
    return `M100 100L${100 + 48 * Math.sin(angle)} ${100 - 48 * Math.cos(angle)}`;
  }).join('');
  return [
    thing(oval(100, 100, 84), RUBBER, 9),
    thing(oval(100, 100, 60), PALE, 6, { line: 9, shade: 0.3 }),
    stroke(spokes, lineOf(RED), 19) + stroke(spokes, RED, 10),
    stroke(oval(100, 100, 56), lineOf(RED), 16) + stroke(oval(100, 100, 57), RED, 9),
    thing(oval(100, 100, 19), C.gold, 5, { line: 9 }),
  ].join('');
};

const bike = () => {
  const round = (x: number) =>
    fill(oval(x, 130, 38), PALE) +
    stroke(
      `M${x} 94V166M${x - 36} 130H${x + 36}M${x - 25} 105L${x + 25} 155M${x + 25} 105L${x - 25} 155`,
      lineOf(STEEL),
      2.5,
    ) +
    tube(oval(x, 130, 37), RUBBER, 7);
  const frame = 'M52 130L76 78H128L148 130M128 78L98 130L76 78M52 130H98M76 78L72 62M128 78L122 50';
  return at(
    0,
    -8,
    [
      round(52) + round(148),
      stroke(frame, lineOf(RED), 17) + stroke(frame, RED, 8),
      tube('M122 50H138Q148 50 148 60', STEEL, 6),
      thing(leaf(50, 58, 46, 22, 94), C.denim, 4, { line: 8 }),
      thing(oval(98, 130, 11), C.gold, 3, { line: 8 }),
      tube('M98 130L108 150M100 152H116', STEEL, 5),
    ].join(''),
  );
};

const car = () =>
  [
    ground(100, 164, 170),
    thing(
      'M12 134V112Q12 94 32 90L50 86Q68 46 98 44H118Q144 46 162 88Q188 92 190 116V134Q190 146 178 146H24Q12 146 12 134Z',
      RED,
      9,
      {
        inside: stroke('M104 90V146M112 104H122', lineOf(RED), 4, 0.7),
      },
    ),
    pane('M66 88Q78 58 97 58V88Z') + pane('M110 58H117Q134 60 146 88H110Z'),
    thing(oval(182, 110, 9, 11), C.gold, 2, { line: 7 }),
    wheelAt(52, 144, 24) + wheelAt(150, 144, 24),
  ].join('');

const bus = () =>
  [
    ground(100, 178, 172),
    thing(box(12, 14, 176, 146, 22), C.orange, 9, {
      inside: fill(box(0, 72, 200, 11), C.white) + fill(box(0, 134, 200, 7), C.white),
    }),
    [25, 65, 105, 145].map((x) => pane(box(x, 30, 30, 32, 5))).join(''),
    pane(box(24, 94, 27, 30, 5)) + pane(box(62, 94, 26, 30, 5)) + pane(box(145, 94, 30, 30, 5)),
    thing(box(98, 90, 35, 68, 5), C.cream, 4, { line: 7 }) +
      pane(box(104, 97, 9, 50, 3)) +
      pane(box(118, 97, 9, 50, 3)),
    wheelAt(50, 158, 21) + wheelAt(156, 158, 21),
  ].join('');

const van = () =>
  [
    ground(100, 166, 174),
    thing(
      'M12 138V54Q12 38 28 38H124Q138 38 146 52L164 88Q190 92 190 114V138Q190 150 178 150H24Q12 150 12 138Z',
      C.leaf,
      9,
      {
        inside: stroke('M104 30V160', lineOf(C.leaf), 5) + fill(box(0, 118, 200, 10), C.white, 0.85),
      },
    ),
    pane('M116 54H124Q132 54 136 62L148 90H116Z'),
    fill(petals(58, 80), C.white) + fill(oval(58, 80, 6), C.gold),
    thing(oval(183, 112, 7, 10), C.gold, 2, { line: 7 }),
    wheelAt(48, 148, 23) + wheelAt(150, 148, 23),
  ].join('');

const truck = () =>
  [
    ground(100, 166, 176),
    thing('M28 66Q46 30 74 44Q92 30 110 66Z', C.cream, 5),
    thing(box(14, 128, 172, 20, 6), C.denim, 4),
    thing('M8 62H126L118 128H26Z', C.gold, 8, {
      inside: stroke('M46 60L52 130M72 60V130M98 60L94 130', lineOf(C.gold), 5, 0.7),
    }),
    thing(
      'M130 134V62Q130 52 140 52H160Q168 52 172 62L184 92Q190 96 190 104V134Q190 142 182 142H138Q130 142 130 134Z',
      C.blue,
      7,
    ),
    pane('M142 64H160L170 92H142Z'),
    wheelAt(42, 146, 21) + wheelAt(90, 146, 21) + wheelAt(158, 146, 21),
  ].join('');

const train = () =>
  [
    ground(100, 178, 172),
    thing(pebble(136, 12, 32, 20) + pebble(112, 10, 36, 22) + pebble(90, 14, 26, 18), C.white, 4, {
      line: 8,
      shade: 0.14,
    }),
    thing('M132 74L128 48Q126 38 136 38H158Q168 38 166 48L162 74Z', C.denim, 5),
    thing(pebble(104, 56, 30, 40), C.gold, 4),
    thing(box(70, 72, 108, 62, 18), RED, 8, {
      inside: stroke('M98 60V140M140 60V140', C.gold, 7),
    }),
    thing(box(22, 50, 62, 92, 6), C.blue, 7) + pane(box(36, 66, 34, 32, 5)),
    thing(box(12, 36, 82, 18, 8), C.denim, 4),
    thing('M14 130H166L190 166H160L150 150H14Z', C.denim, 4),
    wheelAt(48, 152, 26) + wheelAt(104, 156, 21) + wheelAt(146, 156, 21),
  ].join('');

const plane = () =>
  leaning(
    -16,
    thing('M104 84L82 34Q80 26 90 26H102L142 84Z', mix(C.blue, C.dusk, 0.2), 5) +
      thing('M24 100L10 46Q8 38 18 38H34L74 86Z', C.blue, 6) +
      thing('M14 92Q40 80 128 78C172 78 194 94 194 110S170 134 128 134H84Q36 132 14 92Z', C.white, 9, {
        shade: 0.2,
        inside: fill('M0 116Q100 128 200 110V150H0Z', GLASS),
      }) +
      thing('M152 84Q172 88 180 98H152Z', C.denim, 3, { line: 6 }) +
      fill([70, 92, 114, 136].map((x) => oval(x, 98, 6)).join(''), C.denim) +
      thing('M92 114H138L86 176Q80 182 72 182H62Q56 180 58 174Z', C.blue, 7),
    0.92,
    104,
    91,
  );

const rocket = () =>
  leaning(
    24,
    thing(
      leaf(84, 140, 44, 30, 196) + leaf(116, 140, 44, 30, 164) + leaf(100, 138, 66, 40, 180),
      C.orange,
      5,
    ) +
      fill(leaf(100, 142, 40, 26, 180), C.gold) +
      thing('M66 88Q32 106 36 156Q52 140 74 140Z', RED, 6) +
      thing('M134 88Q168 106 164 156Q148 140 126 140Z', RED, 6) +
      thing('M100 2Q156 54 130 146H70Q44 54 100 2Z', C.white, 9, {
        shade: 0.2,
        inside: fill('M0 0H200V48Q100 62 0 48Z', RED) + fill(box(0, 126, 200, 10), C.blue),
      }) +
      thing(oval(100, 84, 19), C.blue, 5, { line: 9 }) +
      fill(oval(94, 77, 6), C.white, 0.7),
    0.92,
    114,
    98,
  );

const robot = () => {
  const body = '#4FC0BE';
  const arm = () =>
    tube('M0 0Q-26 8 -22 40', STEEL, 10) +
    thing('M-36 62Q-38 38 -22 38T-8 62L-16 62Q-22 48 -28 62Z', C.gold, 3, { line: 8 });
  const leg = () => tube('M0 0V18', STEEL, 12) + thing('M-20 34Q-20 16 0 16T16 34Z', C.gold, 4, { line: 9 });
  return [
    ground(100, 186, 110),
    at(80, 152, leg()) + at(120, 152, flip(leg)),
    at(60, 108, arm()) + at(140, 108, flip(arm)),
    tube('M100 30V22', STEEL, 6) + thing(oval(100, 18, 9), RED, 3, { line: 8 }),
    thing(box(28, 48, 20, 28, 6) + box(152, 48, 20, 28, 6), C.gold, 4, { line: 9 }),
    thing(box(58, 98, 84, 60, 14), body, 7),
    thing(box(74, 112, 52, 30, 7), PALE, 3, { line: 7 }),
    fill(oval(86, 127, 6), RED) + fill(oval(100, 127, 6), C.gold) + fill(oval(114, 127, 6), C.leaf),
    thing(box(40, 28, 120, 70, 22), body, 8),
    eyes(100, 58, 32, body, { gap: 1.3 }),
    mouth(100, 80, 22),
  ].join('');
};

const ship = () =>
  [
    thing(box(70, 22, 24, 50, 4) + box(112, 22, 24, 50, 4), RED, 5, {
      inside: fill(box(0, 36, 200, 11), C.white),
    }),
    thing(box(56, 64, 100, 34, 6), C.white, 5, { shade: 0.16 }),
    thing(box(36, 90, 132, 34, 6), C.white, 5, { shade: 0.16 }),
    fill([72, 94, 116, 138].map((x) => box(x - 6, 74, 12, 10, 3)).join(''), C.denim),
    fill([54, 76, 98, 120, 142].map((x) => box(x - 6, 100, 12, 10, 3)).join(''), C.denim),
    thing('M8 116H192Q186 152 168 176H36Q14 152 8 116Z', C.denim, 9, {
      inside:
        fill(box(0, 158, 200, 40), RED) +
        fill([52, 80, 108, 136].map((x) => oval(x, 138, 7)).join(''), GLASS),
    }),
  ].join('');

const boat = () =>
  [
    tube('M102 20V136', WOOD, 7),
    thing('M102 14L134 24L102 34Z', RED, 2, { line: 7 }),
    thing('M112 34Q172 74 176 124H112Z', C.white, 8, { shade: 0.16 }),
    thing('M92 50Q42 82 32 124H92Z', C.gold, 6),
    thing('M14 134H188Q176 184 146 184H58Q26 184 14 134Z', WOOD, 9, {
      inside: stroke('M0 156H200', mix(WOOD, C.dusk, 0.3), 5),
    }),
  ].join('');

const umbrella = () =>
  leaning(
    14,
    tube('M100 90V166Q100 184 84 184T68 166', WOOD, 10) +
      tube('M100 24V10', WOOD, 6) +
      thing(
        'M12 108A88 88 0 0 1 188 108Q166 88 144 108Q122 88 100 108Q78 88 56 108Q34 88 12 108Z',
        C.purple,
        10,
        {
          inside: fill('M100 16Q58 50 56 120H100ZM100 16Q180 40 200 120H144Q142 50 100 16Z', C.gold),
        },
      ),
    0.96,
  );

const ladder = () => {
  const rungs = [34, 78, 122, 166].map((y) => thing(box(60, y - 8, 80, 16, 4), WOOD, 4)).join('');
  return leaning(
    12,
    rungs + thing(box(44, 6, 22, 188, 8), WOOD, 5) + thing(box(134, 6, 22, 188, 8), WOOD, 5),
    0.9,
  );
};

const hammer = () =>
  leaning(
    38,
    thing('M88 40H112L116 198Q116 208 100 208T84 198Z', WOOD, 6, {
      inside: fill(box(60, 140, 80, 80), C.blue),
    }) +
      thing(
        'M34 2Q34 -6 42 -6H54Q62 -6 62 2V8H120Q158 10 176 50Q148 36 130 48H62V54Q62 62 54 62H42Q34 62 34 54Z',
        STEEL,
        7,
      ),
    0.86,
    91,
    112,
  );

const nail = () =>
  leaning(
    40,
    thing('M84 8H116V168L100 208L84 168Z', STEEL, 7, {
      inside: stroke('M80 34H104M80 46H104M80 58H104', lineOf(STEEL), 4, 0.6),
    }) + thing(box(56, -12, 88, 24, 10), STEEL, 6),
    0.9,
    88,
    110,
  );

const rope = () => {
  const yarn = '#E3B878';
  const cord = (path: readonly Point[]) => {
    const twist = path.slice(1).map(([x, y], i) => {
      const [fromX, fromY] = path[i] ?? [x, y];
      const [dx, dy] = [(x - fromX) * 0.42, (y - fromY) * 0.42];
      const [middleX, middleY] = [(x + fromX) / 2, (y + fromY) / 2];
      return `M${round1(middleX - dx + dy)} ${round1(middleY - dy - dx)}L${round1(middleX + dx - dy)} ${round1(middleY + dy + dx)}`;
    });
    const d = curve(path);
    return stroke(d, lineOf(yarn), 26) + stroke(d, yarn, 17) + stroke(twist.join(''), lineOf(yarn), 3.5, 0.7);
  };
  const ring = (r: number) => {
    const count = Math.round(r / 2);
    return cord(
      Array.from({ length: count + 1 }, (_, i): Point => {
        const angle = (i * 2 * Math.PI) / count;
        return [96 + r * Math.cos(angle), 112 + r * Math.sin(angle)];
      }),
    );
  };
  const band = (x: number) => cord([32, 44, 56, 68, 80, 92].map((y): Point => [x + (y - 62) * 0.16, y]));
  const end = '112,34 125,26 139,22 153,23 166,29 177,39 185,52 189,66 190,81 188,96 190,111 196,124'
    .split(' ')
    .map((each) => each.split(',').map(Number) as Point);
  const drawn = [[70, 49, 28].map(ring).join(''), cord(end), [74, 95, 116].map(band).join('')];
  return at(2, 4, drawn.join(''), 0.92);
};

const net = () => {
  const mesh = Array.from(
    { length: 14 },
    (_, i) => `M${-60 + i * 20} 60L${40 + i * 20} 200M${-20 + i * 20} 60L${-120 + i * 20} 200`,
  ).join('');
  return [
    tube('M138 62L186 16', WOOD, 12),
    thing('M18 70C22 150 46 186 82 186S142 150 146 70Z', PALE, 9, { inside: stroke(mesh, C.denim, 4, 0.75) }),
    fill(oval(82, 68, 62, 22), mix(PALE, C.denim, 0.45)),
    tube(oval(82, 68, 62, 22), RED, 8),
  ].join('');
};

const whistle = () =>
  leaning(
    -8,
    tube(oval(172, 72, 11), STEEL, 5) +
      thing(`${oval(120, 118, 58)}${box(10, 60, 116, 42, 8)}`, C.gold, 9) +
      fill('M72 62H106L92 88H72Z', lineOf(C.gold)) +
      thing(oval(120, 118, 29), C.orange, 5, { line: 7 }),
    1,
    104,
    91,
  );

const thumb = () => {
  const skin = '#E5AA78';
  return [
    thing(limb('92,118 84,76 92,34', 30, 21), skin, 7),
    thing(box(50, 95, 100, 89, 26), skin, 8),
    thing(limb('92,118 84,76 92,34', 30, 21), skin, 7, { open: [88, 122, 44] }),
    [92, 115, 138, 161]
      .map((y, i) => thing(box(104 + (i % 3 === 0 ? 0 : -2), y, 74 - i * 5, 25, 12), skin, 4, { line: 8 }))
      .join(''),
    thing(box(14, 98, 44, 84, 8), C.blue, 6),
  ].join('');
};

const king = () => {
  const skin = '#DDA377';
  const beard = '#8C5843';
  return [
    ground(100, 188, 140),
    thing('M100 112C150 112 170 150 174 188H26C30 150 50 112 100 112Z', RED, 9, {
      inside: fill(box(82, 100, 36, 100), C.white) + fill(oval(92, 180, 4) + oval(108, 170, 4), C.dusk),
    }),
    thing('M48 124Q100 150 152 124L164 144Q100 188 36 144Z', C.white, 5, { line: 9, shade: 0.16 }),
    thing(pebble(100, 34, 106, 110, 0.6), skin, 7),
    thing(
      'M46 84C54 100 66 106 80 100Q100 94 120 100C134 106 146 100 154 84C164 136 132 160 100 160S36 136 46 84Z',
      beard,
      7,
    ),
    eyes(100, 79, 28, skin, { gap: 1.1 }),
    thing(
      leaf(100, 112, 38, 20, -100, 0.1) + leaf(100, 112, 38, 20, 100, -0.1),
      mix(beard, C.white, 0.2),
      3,
      { line: 7 },
    ),
    thing(pebble(100, 90, 24, 18), mix(skin, C.coral, 0.45), 3, { line: 7 }),
    thing(
      'M58 52L48 20Q48 14 54 18L76 32L96 12Q100 8 104 12L124 32L146 18Q152 14 152 20L142 52Q100 62 58 52Z',
      C.gold,
      7,
      {
        inside: fill(oval(100, 43, 7), RED) + fill(oval(74, 42, 5) + oval(126, 42, 5), C.blue),
      },
    ),
  ].join('');
};

const queen = () => {
  const skin = '#EDBB90';
  const hair = '#8A4B35';
  return [
    ground(100, 188, 140),
    thing(
      'M100 34C150 34 160 70 160 100C160 130 174 140 164 156H36C26 140 40 130 40 100C40 70 50 34 100 34Z',
      hair,
      8,
    ),
    thing('M100 126C136 126 162 156 170 188H30C38 156 64 126 100 126Z', C.purple, 9, {
      inside: fill('M100 130L128 200H72Z', mix(C.purple, C.white, 0.6)),
    }),
    thing(pebble(100, 40, 100, 98, 0.6), skin, 7, {
      inside:
        fill('M40 108Q54 70 100 58Q146 70 160 108V20H40Z', hair) +
        fill(oval(66, 112, 10, 7) + oval(134, 112, 10, 7), C.coral, 0.5),
    }),
    eyes(100, 94, 31, skin, { gap: 1.05 }),
    mouth(100, 117, 18),
    stroke('M72 140Q100 162 128 140', lineOf(C.gold), 12) + stroke('M72 140Q100 162 128 140', C.gold, 6),
    thing(oval(100, 154, 8), C.blue, 2, { line: 7 }),
    thing(
      'M60 56Q48 28 54 20Q72 22 76 36Q80 14 100 10Q120 14 124 36Q128 22 146 20Q152 28 140 56Q100 66 60 56Z',
      C.gold,
      6,
      {
        inside: fill(oval(100, 42, 8), C.blue) + fill(oval(74, 46, 5) + oval(126, 46, 5), RED),
      },
    ),
  ].join('');
};

const igloo = () => {
  const snow = '#DDF0FA';
  const seams =
    'M0 138H200M0 104H200M0 74H200M52 172V138M148 172V138M32 138V104M72 138V104M128 138V104M168 138V104M58 104V74M100 104V74M142 104V74M80 74V40M120 74V40';
  return at(
    0,
    -12,
    [
      ground(100, 172, 176),
      thing('M12 172C12 96 46 52 100 52S188 96 188 172Z', snow, 10, {
        inside: stroke(seams, mix(snow, C.denim, 0.4), 5),
      }),
      thing('M60 172V138A40 40 0 0 1 140 138V172Z', mix(snow, C.white, 0.5), 6),
      fill('M78 172V140A22 24 0 0 1 122 140V172Z', mix(C.denim, C.dusk, 0.5)),
    ].join(''),
  );
};

const map = () => {
  const land =
    fill(box(0, 0, 200, 200), '#BFE3A0') +
    fill('M0 120Q50 100 80 130T140 150L150 200H0Z', C.sky) +
    fill('M58 0H100V200H58ZM142 0H200V200H142Z', C.dusk, 0.12) +
    stroke('M36 68L50 74M64 82L76 92M90 98L104 98M118 92L130 82', C.white, 8);
  return [
    thing('M14 50L58 34L100 50L142 34L186 50V166L142 150L100 166L58 150L14 166Z', C.paper, 7, {
      inside: land,
    }),
    thing('M146 92Q118 62 124 42Q130 24 146 24T168 42Q174 62 146 92Z', RED, 5, { line: 9 }),
    fill(oval(146, 46, 8), C.white),
  ].join('');
};

const vase = () => {
  const bloom = (x: number, y: number, colour: string) =>
    thing(petals(x, y), colour, 3, { line: 8 }) + fill(oval(x, y, 6), C.gold);
  const stems = 'M94 80L66 40M100 80V34M106 80L134 42';
  return [
    ground(100, 188, 76),
    stroke(stems, lineOf(C.leaf), 13) + stroke(stems, C.leaf, 5),
    bloom(62, 36, C.coral) + bloom(138, 38, C.coral) + bloom(100, 26, C.white),
    thing(
      'M82 72H118C118 90 152 96 152 124C152 152 126 166 126 188H74C74 166 48 152 48 124C48 96 82 90 82 72Z',
      C.blue,
      9,
      {
        inside: stroke('M30 118L50 132L70 118L90 132L110 118L130 132L150 118L170 132', C.white, 7),
      },
    ),
    thing(box(70, 64, 60, 15, 7), C.blue, 4),
  ].join('');
};

export const work = {
  kite,
  ball,
  drum,
  bell,
  key,
  lock,
  clock,
  book,
  pen,
  pencil,
  ruler,
  brush,
  paint,
  lantern,
  window: windowPicture,
  house,
  tent,
  bridge,
  wheel,
  bike,
  car,
  bus,
  van,
  truck,
  train,
  plane,
  rocket,
  robot,
  ship,
  boat,
  umbrella,
  ladder,
  hammer,
  nail,
  rope,
  net,
  whistle,
  thumb,
  king,
  queen,
  igloo,
  map,
  vase,
};
