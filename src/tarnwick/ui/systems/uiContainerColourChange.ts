import { defineSystem, type EntityView } from '../../core/declare';
import { entityQueries } from '../entityQueries';
import { UPDATE_SWATCH } from '../uiNotifications';

type Painted = Pick<
  EntityView<'uiPalette'>['uiPalette']['state'],
  'primaryColour' | 'secondaryColour' | 'invertedColours'
>;
type Part = EntityView<'tint' | 'child'>;

function paint(container: string, parts: readonly Part[], colour: string | null) {
  if (!colour) return;
  for (const { tint } of entityQueries.getAllChildEntitiesForParent(container, parts)) tint.setTint(colour);
}

/** Paints the parts of a widget when its palette has changed. */
export const create = () =>
  defineSystem({
    id: 'uiContainerColourChange',
    entities: [
      { name: 'uiContainers', components: ['uiComponent', 'uiPalette', 'uiContainer'] },
      { name: 'uiBackings', components: ['uiComponent', 'tint', 'uiBacking', 'child'] },
      { name: 'uiTextFields', components: ['uiComponent', 'tint', 'uiTextField', 'child'] },
      { name: 'uiIcons', components: ['uiComponent', 'tint', 'uiIcon', 'child'] },
      { name: 'uiStrokes', components: ['uiComponent', 'tint', 'uiStroke', 'child'] },
    ],
    deleted: [{ name: 'gone', components: ['uiComponent', 'uiPalette', 'uiContainer'] }],
    state: { paletteHash: new Map<string, Painted>() },
    system({ uiContainers, uiBackings, uiTextFields, uiIcons, uiStrokes, gone, state: { paletteHash } }) {
      for (const id of gone) paletteHash.delete(id);
      for (const { id, uiComponent, uiPalette } of uiContainers) {
        for (const { name, value } of uiComponent.state.notifications)
          if (name === UPDATE_SWATCH) uiPalette.setSwatch(value);

        const { primaryColour, secondaryColour, invertedColours } = uiPalette.state;
        const last = paletteHash.get(id);
        if (
          last?.primaryColour === primaryColour &&
          last.secondaryColour === secondaryColour &&
          last.invertedColours === invertedColours
        )
          continue;
        paletteHash.set(id, { primaryColour, secondaryColour, invertedColours });
        paint(id, uiBackings, invertedColours ? secondaryColour : primaryColour);
        const decorators = invertedColours ? primaryColour : secondaryColour;
        for (const parts of [uiTextFields, uiIcons, uiStrokes]) paint(id, parts, decorators);
      }
    },
  });
