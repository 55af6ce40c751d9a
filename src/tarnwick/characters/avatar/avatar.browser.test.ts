import { afterEach, expect, test, vi } from 'vitest';
import { startView } from '../../testing';
import avatarView from '../avatar_view';
import { BODY_PART_SLOTS, FACE, HEADWEAR } from './avatarSlots';
import type { OutfitRecord, PoseUpdate } from './index';

const hat = (texture: string) => ({ slot: { name: 'head' }, textures: [texture], tint: ['#ff0000'] });
const png = Uint8Array.from(
  atob('iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mNk+M9QDwADhgGAWjR9awAAAABJRU5ErkJggg=='),
  (letter) => letter.charCodeAt(0),
);
const files = { 'cap.png': png, 'crown.png': png, 'male_face.png': png };

const props = { items: [hat('cap')], skin: { tint: '0xe0e1e3' } };
const start = () =>
  startView<OutfitRecord & PoseUpdate>(avatarView, { props, files, width: 518, height: 690 });
let view: ReturnType<typeof start>;
afterEach(() => view?.leave());

test('the avatar appears in its clothes, keeps them until new ones are there, and cheers at a purchase', async () => {
  view = start();
  await view.launch();
  view.run(0.2);
  expect(view.host.names()).toEqual(['onAvatarContainerReady']);

  const spine = view.component('avcAvatar', 'spine');
  const textures = vi.spyOn(spine, 'changeTexture');
  const tints = vi.spyOn(spine, 'changeTint');
  view.render({ ...props });
  view.run(0.2);
  expect(textures).not.toHaveBeenCalled(); // the same clothes

  view.render({ items: [hat('crown')], skin: props.skin });
  await view.until(() => textures.mock.calls.length > 0);
  expect(textures.mock.calls.map(([change]) => change)).toEqual([
    { slotName: FACE, assetKey: 'male_face' },
    { slotName: HEADWEAR, assetKey: 'crown' },
  ]);
  expect(tints).toHaveBeenCalledWith({ slotName: BODY_PART_SLOTS[0], tint: '0xe0e1e3' });

  view.render({ ...props, pendingPoseObj: { pose: 'shopBuyItem', delay: 0 } });
  view.run(0.1);
  expect(spine.getNumAnimsForTrack()).toBe(2); // the cheer, then standing again
});
