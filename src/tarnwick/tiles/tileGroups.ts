import { createPartsOf } from '../common/parts';
import { ROBOTO_BLACK_AR } from '../core/assets/fonts';
import { createTexture } from '../core/componentFactories';
import type { Context } from '../core/context';
import { defineSystem } from '../core/declare';
import { TILE_GROUP_BACKING, TILE_GROUP_BACKING_EMPTY, TILE_GROUP_GEM } from './tileAssets';

const BLUE = '#21A4E7';
const GREY = '#AAAAAA';
const LETTER_STYLE = {
  maxWidth: 73,
  alignH: 'center',
  fontFamily: ROBOTO_BLACK_AR,
  fontWeight: '900',
  dropShadow: true,
  dropShadowDistance: 2.5,
} as const;
/** For one, two and three letters. */
const LETTER_SIZES = [
  { y: 13, fontSize: 42 },
  { y: 16, fontSize: 33 },
  { y: 20, fontSize: 28 },
];

const COUNT = { x: 8, y: 56, style: { fontSize: 15, fill: '#FFFFFF', maxWidth: 44 } };
const GEM = { x: 46, y: 56, scale: 0.8, texture: TILE_GROUP_GEM };

/** A stack of tiles: its letters, how many there are, and a gem where one is worth more than the others. */
export const tileGroups = (context: Context) => {
  const { entityApi } = context.engine;

  function build(id: string, { state }: Components['tileGroup']) {
    const size = LETTER_SIZES[state.letter.length - 1];
    if (!size) throw new Error(`Switch not found - letter.length${state.letter.length}`);
    entityApi.addComponent(id, createTexture(TILE_GROUP_BACKING));
    const style = { ...LETTER_STYLE, fontSize: size.fontSize };
    const text = { text: state.letter.toUpperCase(), y: size.y, style };
    const letters = createPartsOf(context, id).text('letterText', text);
    entityApi.getComponent(letters, 'text').state.needsToInheritAncestorScaleForTextAlignment = true;
  }

  function show(id: string, group: Components['tileGroup']) {
    const isEmpty = group.isEmpty();
    const backing = isEmpty ? TILE_GROUP_BACKING_EMPTY : TILE_GROUP_BACKING;
    entityApi.getComponent(id, 'texture').updateTexture(backing);
    entityApi.getComponent(`${id}_letterText`, 'text').updateStyle({ fill: isEmpty ? GREY : BLUE });
    for (const mark of [`${id}_tileCountText`, `${id}_tileGem`])
      if (entityApi.hasEntity(mark)) entityApi.destroy(mark);
    const parts = createPartsOf(context, id);
    if (!isEmpty) parts.text('tileCountText', { ...COUNT, text: String(group.state.tiles.length) });
    if (group.hasGem()) parts.sprite('tileGem', GEM);
  }

  return defineSystem({
    id: 'tile_groups',
    entities: [{ name: 'groups', components: ['tileGroup'] }],
    system({ groups }) {
      for (const { id, tileGroup } of groups) {
        const { state } = tileGroup;
        if (state.shownTiles === state.tiles) continue;
        if (!state.shownTiles) build(id, tileGroup);
        state.shownTiles = state.tiles;
        show(id, tileGroup);
      }
    },
  });
};
