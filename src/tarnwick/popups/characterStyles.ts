import { popups } from '#art';
import { image } from '../core/assets/assetDescriptors';

type Picture = keyof typeof popups.images;

/** The pictures are drawn at double size and peek over the popup's top edge. */
const portrait = (texture: Picture, x: number, y: number) => ({
  texture,
  x,
  y,
  artworkRescale: 0.5,
  assets: [image(texture, popups.images[texture])],
});

export const CHARACTER_STYLES = {
  zozirezi: portrait('popupZozirezi2X.png', 192, -142),
  rocket: portrait('popupRocket2X.png', 342, -182),
  reride: portrait('popupReride2X.png', 262, -186),
  vaverizaEngineer: portrait('popupVaverizaEngineer2X.png', 369, -147),
  twitch: portrait('popupTwitch2X.png', 359, -160),
  wordMonster: portrait('popupWordMonster2X.png', 270, -163),
  wordTemple: portrait('popupWordTemple2X.png', 348, -192),
  elderWordsmith: portrait('popupElderWordsmith2X.png', 327, -236),
  floatingIsland: portrait('popupFloatingIsland2X.png', 370, -107),
};

export const ZOZIREZI = 'zozirezi';
export const ROCKET = 'rocket';
export const RERIDE = 'reride';
export const VAVERIZA_ENGINEER = 'vaverizaEngineer';
export const TWITCH = 'twitch';
export const WORD_MONSTER = 'wordMonster';
export const WORD_TEMPLE = 'wordTemple';
export const ELDER_WORDSMITH = 'elderWordsmith';
export const FLOATING_ISLAND = 'floatingIsland';

/** A view queues the portraits that its popups show; the standard backing comes with the package. */
export const ZOZIREZI_ASSETS = CHARACTER_STYLES.zozirezi.assets;
export const ROCKET_ASSETS = CHARACTER_STYLES.rocket.assets;
export const RERIDE_ASSETS = CHARACTER_STYLES.reride.assets;
export const VAVERIZA_ENGINEER_ASSETS = CHARACTER_STYLES.vaverizaEngineer.assets;
export const TWITCH_ASSETS = CHARACTER_STYLES.twitch.assets;
export const WORD_MONSTER_ASSETS = CHARACTER_STYLES.wordMonster.assets;
export const WORD_TEMPLE_ASSETS = CHARACTER_STYLES.wordTemple.assets;
export const ELDER_WORD_SMITH_ASSETS = CHARACTER_STYLES.elderWordsmith.assets;
export const FLOATING_ISLAND_ASSETS = CHARACTER_STYLES.floatingIsland.assets;

export const POPUP_BACKING = 'popupBacking.png' satisfies Picture;
export const DEFAULT_ASSETS = [image(POPUP_BACKING, popups.images[POPUP_BACKING])];
