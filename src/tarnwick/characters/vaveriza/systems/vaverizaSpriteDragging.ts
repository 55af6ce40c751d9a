import { PLAYBACK_ONCE } from '../../../core/components/animationConstants';
import { defineSystem, type EntityView } from '../../../core/declare';
import { entityQueries } from '../../../ui';
import { VAVERIZA_ANTLERS, VAVERIZA_BODY, VAVERIZA_FACES } from '../assets';
import { MOVE_SPEED, RELEASE, STRETCH, STRETCH_FRAMES } from '../frames';

type Part = EntityView<'child' | 'animation' | 'texture'>;

/** A Vaveriza stretches towards its card that is pulled away, and snaps back when the card is let go. */
export const create = () =>
  defineSystem({
    id: 'vaverizaSpriteDragging',
    entities: [
      { name: 'vaverizas', components: ['vaveriza'] },
      { name: 'face', components: ['vaverizaFace', 'child', 'animation', 'texture'] },
      { name: 'antlers', components: ['vaverizaAntlers', 'child', 'animation', 'texture'] },
      { name: 'body', components: ['vaverizaBody', 'child', 'animation', 'texture'] },
    ],
    system({ vaverizas, face, antlers, body }) {
      for (const { id, vaveriza } of vaverizas) {
        if (!vaveriza.state.updated) continue;
        vaveriza.state.updated = false;
        const stretch = Math.floor(STRETCH_FRAMES * vaveriza.state.dragDistancePercentage);
        const faceFrames = VAVERIZA_FACES[vaveriza.getFaceIndex()] ?? [];
        const parts: { name: keyof typeof STRETCH; entities: readonly Part[]; frames: readonly string[] }[] =
          [
            { name: 'face', entities: face, frames: faceFrames },
            { name: 'antlers', entities: antlers, frames: VAVERIZA_ANTLERS },
            { name: 'body', entities: body, frames: VAVERIZA_BODY },
          ];
        for (const { name, entities, frames } of parts)
          for (const { texture, animation } of entityQueries.getAllChildEntitiesForParent(id, entities)) {
            texture.updateTexture(frames[STRETCH[name] + stretch] ?? '');
            if (stretch === STRETCH_FRAMES)
              animation.play({ ...RELEASE[name], playback: PLAYBACK_ONCE, speed: MOVE_SPEED });
          }
      }
    },
  });
