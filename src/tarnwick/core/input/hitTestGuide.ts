import { createChild, createCoreFactory, createDebugGuideComponent } from '../componentFactories';
import { TYPE_DISPLAY, TYPE_RECT, TYPE_SPINE } from '../components/hitTestTypes';
import type { Context } from '../context';
import { defineSystem, type EntityView } from '../declare';

const WHITE_PIXEL = 'whitePixel.png';

type Owner = EntityView<'display' | 'hitTest' | 'layer' | 'scale'>;

/** Place and size of a hit area, seen from the entity that has it. */
function areaOf({ display, hitTest: { state }, scale }: Owner) {
  const size = { scaleX: state.hitTestWidth / scale.state.x, scaleY: state.hitTestHeight / scale.state.y };
  if (state.type === TYPE_DISPLAY || state.type === TYPE_RECT)
    return { ...size, x: state.offsetX, y: state.offsetY };
  if (state.type !== TYPE_SPINE) throw new Error(`Switch not found - hitTest.state.type ${state.type}`);
  const [width, height] = [display.state.width / scale.state.x, display.state.height / scale.state.y];
  return { ...size, x: -width / 2 + state.spineOffsetX, y: -height / 2 + state.spineOffsetY };
}

/** Lays a translucent rectangle over the hit areas whose `showDebugGuide` is set. */
export const create = ({ engine }: Context) => {
  const factory = createCoreFactory({ engine });

  function show(owner: Owner) {
    const { debugGuideColour: tint, debugGuideAlpha: alpha } = owner.hitTest.state;
    const id = `${owner.id}_debugGuide`;
    factory.createSprite({ id, texture: WHITE_PIXEL, layer: 2, tint, alpha, ...areaOf(owner) });
    engine.entityApi.addComponent(id, [createDebugGuideComponent(), createChild(owner.id)]);
  }

  return defineSystem({
    id: 'hit_test_guide',
    entities: [
      { name: 'hitTests', components: ['display', 'hitTest', 'layer', 'scale'] },
      {
        name: 'debugGuides',
        components: ['debugGuide', 'child', 'scale', 'tint', 'alpha', 'position'],
      },
    ],
    system({ hitTests, debugGuides }) {
      for (const owner of hitTests) {
        const { state } = owner.hitTest;
        const isWanted = state.enabled && state.showDebugGuide;
        if (!isWanted && !state.debugGuideIsShowing) continue;
        const guide = debugGuides.find(({ child }) => child.state.parent === owner.id);
        if (!isWanted && guide) engine.entityApi.destroy(guide.id);
        if (isWanted && !guide) show(owner);
        if (isWanted && guide) {
          const { x, y, scaleX, scaleY } = areaOf(owner);
          guide.position.move({ x, y });
          Object.assign(guide.scale.state, { x: scaleX, y: scaleY });
          guide.tint.setTint(state.debugGuideColour);
          guide.alpha.state.alpha = state.debugGuideAlpha;
        }
        state.debugGuideIsShowing = isWanted;
      }
    },
  });
};
