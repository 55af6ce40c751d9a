import { cloud } from '../../drawing/clouds';
import { at, litFromAbove } from '../../drawing/paint';
import { C, tinted } from '../../drawing/palette';
import type { Art } from '../../making/asset';
import { image } from '../../making/image';
import { picture, sheet } from '../../making/sheet';
import * as controls from './controls';
import * as effects from './effects';
import * as harbour from './harbour';
import * as menu from './menu';
import * as pond from './pond';
import * as lagoon from './scenery';
import * as seaLife from './seaLife';
import * as things from './things';
import { type Bather, smallTurtle } from './turtle';

const sharp = { density: 2 } as const;

/** Numbered pictures: "crate0001.png" and so on. */
const frames = (stem: string, width: number, height: number, drawings: readonly (() => string)[]) =>
  Object.fromEntries(
    drawings.map((draw, i) => [`${stem}${String(i + 1).padStart(4, '0')}.png`, picture(width, height, draw)]),
  );

const turtle = (who: Bather, width: number, height: number) =>
  frames(
    `tk_turtle_${who}`,
    width,
    height,
    (['dry', 'knocked', 'wet'] as const).map((state) => () => smallTurtle(who, state)),
  );
const plank = (size: string, width: number) =>
  frames(
    `tk_wood_${size}`,
    width,
    16,
    ([0, 1, 2] as const).map((damage) => () => things.plank(width, damage)),
  );
const glass = (size: string, width: number, height: number) =>
  frames(
    `tk_glass_${size}`,
    width,
    height,
    [false, true].map((isCracked) => () => things.glass(width, height, isCracked)),
  );
const stone = (width: number, height: number) => picture(width, height, () => things.stone(width, height));
const steel = (width: number) => picture(width, 18, () => things.steel(width, 18));

/** What stands side by side or is stretched is a picture of its own: no neighbour on a sheet shines in. */
const layer = (width: number, height: number, draw: () => string) => image(width, height, draw, sharp);
const column = (draw: (width: number) => string) => image(1, 175, () => draw(1), { lossless: true });

/** Three clouds for a world, up to 162 wide; the third is shown mirrored too. */
const clouds = (world: number, kinds: readonly [number, number, number], light: string) =>
  Object.fromEntries(
    kinds.map((kind, i) => [
      `tk_scenery_world${world}_cloud${i + 1}.png`,
      picture(162, 88, () => litFromAbove(() => at(-5, 1, tinted(cloud(kind), light), 0.5))),
    ]),
  );

/** What swims in the sea of a world, and what floats on it far away. */
const sea = (world: 1 | 2 | 3) => ({
  ...Object.fromEntries(
    seaLife.swimmers[world].map((draw, i) => [
      `tk_swimmer_world${world}_${i + 1}.png`,
      picture(64, 40, draw),
    ]),
  ),
  [`tk_floater_world${world}.png`]: picture(84, 52, seaLife.floaters[world]),
});

export default {
  'gameBG01.png': layer(1280, 768, lagoon.sky),
  'gameBG02.png': layer(1280, 768, harbour.sky),
  'gameBG03.png': layer(1280, 768, pond.sky),
  'tk_scenery_world1_middleground.png': layer(750, 276, lagoon.islands),
  'tk_scenery_world2_middleground.png': layer(750, 276, harbour.town),
  'tk_scenery_world3_middleground.png': layer(750, 276, pond.islets),
  'tk_scenery_world1_foreground.png': layer(1250, 175, lagoon.beach),
  'tk_scenery_world2_foreground.png': layer(1250, 175, harbour.jetties),
  'tk_scenery_world3_foreground.png': layer(1250, 201, pond.reeds),
  'tk_world1_water.png': column(lagoon.water),
  'tk_world2_water.png': column(harbour.water),
  'tk_world3_water.png': column(pond.water),
  'tk_scenery_world1_and_2_seaweed.png': layer(1026, 88, seaLife.seabed),
  'tk_scenery_world3_seaweed.png': layer(1026, 88, seaLife.pondBed),
  'tk_water_surface.png': layer(1280, 14, lagoon.waves),
  'tkMainMenuBG.png': layer(1280, 768, menu.background),

  menu: sheet(
    {
      'tkMainMenuCharacter.png': picture(360, 374, menu.character, [281, 194]),
      ...Object.fromEntries(
        menu.slides.map((draw, i) => [`instructions/templateSlide0${i + 1}.png`, picture(560, 300, draw)]),
      ),
      'instructions/templateSlide01Tablet.png': picture(560, 300, menu.tabletSlide),
    },
    { density: 1.5 },
  ),

  things: sheet(
    {
      ...turtle('blue', 55, 48),
      ...turtle('red', 54, 49),
      ...turtle('green', 54, 49),
      ...frames(
        'tk_crate',
        65,
        65,
        ([0, 1, 2] as const).map((damage) => () => things.crate(damage)),
      ),
      ...plank('small', 54),
      ...plank('med', 74),
      ...plank('large', 262),
      ...glass('small', 21, 21),
      ...glass('med', 38, 36),
      ...glass('large', 72, 36),
      ...glass('thin', 74, 19),
      'tk_stone_small.png': stone(19, 23),
      'tk_stone_med.png': stone(36, 38),
      'tk_stone_large.png': stone(72, 36),
      'tk_stone_thin.png': stone(72, 19),
      'tk_metal_med.png': steel(54),
      'tk_metal_large.png': steel(106),
      'tk_metal_corner.png': picture(42, 42, things.corner),
      'tk_metal_circle.png': picture(32, 32, things.boss),
      'tk_metal_square.png': picture(28, 28, things.plate),
      'tk_bomb.png': picture(65, 65, things.popper),
      'tk_oil_drum.png': picture(54, 54, things.drum),
      'tk_wheel.png': picture(54, 54, things.wheel),
      'tk_raft.png': picture(264, 64, things.raft),
      'tk_elastic0001.png': picture(106, 16, things.bouncer),
      'tk_cannon_ball.png': picture(16, 16, things.marble),
      'tk_cannon.png': picture(74, 22, things.cannon),
      'tk_boat.png': picture(110, 75, things.boat),
      'tk_crosshair.png': picture(26, 26, things.crosshair),
      'tk_wood_shard.png': picture(24, 14, things.splinter),
      'tk_glass_shard.png': picture(18, 18, effects.sliver),
      'tk_bomb_puff_large.png': picture(64, 64, () => effects.smoke(64, '#fff1dc')),
      'tk_bomb_puff_small.png': picture(36, 36, () => effects.smoke(36, '#ffd9d0')),
      'tk_drop.png': picture(14, 14, effects.drop),
      'tk_flight_dot.png': picture(12, 12, effects.dot),
      ...frames(
        'tk_splash',
        120,
        84,
        Array.from({ length: 7 }, (_, i) => () => effects.splash(i)),
      ),
      ...frames(
        'tk_explosion_cloud',
        128,
        126,
        Array.from({ length: 8 }, (_, i) => () => effects.cloud(i)),
      ),
      ...frames(
        'tk_bomb_flash',
        97,
        123,
        Array.from({ length: 4 }, (_, i) => () => effects.bang(i)),
      ),
    },
    sharp,
  ),

  surroundings: sheet(
    {
      ...clouds(1, [1, 4, 0], '#ffffff'),
      ...clouds(2, [4, 2, 0], '#fff0ea'),
      ...clouds(3, [2, 4, 1], '#fdfff2'),
      ...sea(1),
      ...sea(2),
      ...sea(3),
      'tk_ui_joystick_ring.png': picture(220, 220, controls.ring),
      'tk_ui_joystick_knob.png': picture(130, 130, controls.knob),
      'tk_ui_fire_btn.png': picture(130, 130, controls.fire),
      'tk_level_failed_turtle.png': picture(210, 186, menu.stillDry),
      'tk_progress_star_filled.png': picture(156, 156, () => effects.prize(true)),
      'tk_glitter_gold.png': picture(20, 20, () => effects.glitter(C.gold)),
      'tk_glitter_blue.png': picture(20, 20, () => effects.glitter('#7fd0ee')),
      'tk_glitter_coral.png': picture(20, 20, () => effects.glitter(C.coral)),
      'tk_progress_star_unfilled.png': picture(156, 156, () => effects.prize(false)),
    },
    sharp,
  ),
} satisfies Art;
