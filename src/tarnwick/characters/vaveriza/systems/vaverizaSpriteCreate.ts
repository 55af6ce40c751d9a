import {
  createChild,
  createCoreFactory,
  createRenderFilter,
  createTween,
} from '../../../core/componentFactories';
import type { Context } from '../../../core/context';
import { defineSystem } from '../../../core/declare';
import { chooseRandomElement, chooseRandomIndex } from '../../../core/helpers/arrayUtils';
import { VAVERIZA_ANTLERS, VAVERIZA_BODY, VAVERIZA_CARD, VAVERIZA_FACES } from '../assets';
import * as look from '../frames';

/** Antlers behind the body, the face on it, the card in front; no two look alike. */
export const create = ({ engine }: Context) => {
  const { entityApi } = engine;
  function addPart(container: string, name: string, layer: number, frames: readonly string[], tint?: string) {
    const id = createCoreFactory({ engine }).createSpriteAnim({
      id: `${container}_${name}_entity`,
      frames,
      layer,
      tint,
    });
    entityApi.addComponent(id, [createChild(container), 'vaverizaPart']);
    return id;
  }
  function paint(id: string, origColour: string, colours: readonly string[]) {
    entityApi.addComponent(id, createRenderFilter());
    const newColour = chooseRandomElement(colours);
    const tolerance = look.SHADES_WITHIN;
    const change = { enabled: true, origColour, newColour, tolerance };
    entityApi.getComponent(id, 'renderFilter').updateColourReplace(change);
  }

  return defineSystem({
    id: 'vaverizaSpriteCreate',
    entities: [{ name: 'vaverizas', components: ['vaveriza', 'character'] }],
    system({ vaverizas }) {
      for (const { id, vaveriza, character } of vaverizas) {
        if (character.state.initialised) continue;
        character.state.initialised = true;
        vaveriza.state.faceIndex = chooseRandomIndex(VAVERIZA_FACES);
        const body = addPart(id, 'body', 1, VAVERIZA_BODY);
        const face = addPart(id, 'face', 2, VAVERIZA_FACES[vaveriza.state.faceIndex] ?? []);
        const antlers = addPart(id, 'antler', 0, VAVERIZA_ANTLERS);
        const card = addPart(id, 'card', 3, VAVERIZA_CARD, '#FFFFFF');
        entityApi.addComponent(body, 'vaverizaBody');
        entityApi.addComponent(face, 'vaverizaFace');
        entityApi.addComponent(antlers, 'vaverizaAntlers');
        entityApi.addComponent(card, ['vaverizaCard', createTween()]);
        paint(body, look.VAVERIZA_BODY_SAMPLE_COLOUR, look.VAVERIZA_COLOURS);
        paint(antlers, look.ANTLER_SAMPLE_COLOUR, look.VAVERIZA_ANTLER_COLOURS);
      }
    },
  });
};
