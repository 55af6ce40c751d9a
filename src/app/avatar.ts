/** Avatars, from the service's answers to what engine views draw. */
import { g } from './graphql';

const skin = g.object('SkinB', { id: g.string, tint: g.string });
const item = g.object('ItemB', {
  id: g.string,
  textures: g.list(g.string),
  tint: g.list(g.string),
  slot: g.object('SlotB', { id: g.int, name: g.string }),
});
/** What a student wears, as every page asks for it. */
export const playerEquipped = g.maybe(
  g.object('PlayerEquippedB', { id: g.string, skin: g.maybe(skin), items: g.list(g.maybe(item)) }),
);

type Skin = { tint: string };
type Item = { textures: string[]; tint: string[]; slot: { name: string } };
type Equipped = { skin: Skin | null; items: (Item | null)[] };
export type Avatar = { skin: Skin; items: Item[] };

export const defaultSkin: Skin = { tint: '0xe0e1e3' };

const makeAvatarItem = ({ textures, tint, slot }: Item): Item => ({
  textures,
  tint,
  slot: { name: slot.name },
});

export const makeAvatar = ({ skin, items }: Equipped): Avatar => ({
  skin: { tint: (skin ?? defaultSkin).tint },
  items: items.filter((each) => each !== null).map(makeAvatarItem),
});
export const makeOptionalAvatar = (equipped: Equipped | null) =>
  equipped ? makeAvatar(equipped) : undefined;
