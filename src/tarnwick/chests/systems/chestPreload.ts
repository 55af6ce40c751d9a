import { defineSystem } from '../../core/declare';
import { chestArtOf, DEFAULT_SOUND_ASSETS } from '../chestAssets';
import { type ChestTypeRequest, isChestType } from '../chestTypes';

function assetsFor({ type, needsSounds, needsSpine, needsStatic }: ChestTypeRequest) {
  if (!isChestType(type)) throw new Error(`Tried to load assets for unexpected Chest Type:${type}`);
  const art = chestArtOf(type);
  return [
    ...(needsSounds ? [...art.soundAssets, ...DEFAULT_SOUND_ASSETS] : []),
    ...(needsSpine ? art.spineAssets : []),
    ...(needsStatic ? art.staticAssets : []),
  ];
}

export const create = () =>
  defineSystem({
    id: 'chestPreload',
    entities: [],
    singleton: [
      { name: 'assets', component: 'assets' },
      { name: 'importer', component: 'chestAssetImporter' },
    ],
    state: { isFirstRun: true },
    system({ assets, importer, state }) {
      if (!state.isFirstRun) return;
      state.isFirstRun = false;
      assets.add([...new Set(importer.state.requiredChestTypes.flatMap(assetsFor))]);
    },
  });
