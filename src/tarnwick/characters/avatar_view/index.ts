import { corePackage } from '../../core/corePackage';
import { createView } from '../../core/createView';
import { definePackage } from '../../core/definePackage';
import { preloaderPackage } from '../../loading_screen';
import { avatarPackage, createAvatarManager, type OutfitRecord, type PoseUpdate } from '../avatar';
import { charactersPackage } from '../common';
import { driver } from './driver';

type Props = OutfitRecord & PoseUpdate;

/** The student's avatar alone, as the shop shows it. */
export default createView<Props>({
  packages: [
    corePackage,
    preloaderPackage,
    charactersPackage,
    avatarPackage,
    definePackage({ systems: [driver] }),
  ],
  /** The first clothes load with everything else, before the avatar appears. */
  setUp: ({ engine }, { props }) => createAvatarManager({ engine }).updateItems(props, false),
  render(props, { engine }) {
    const manager = createAvatarManager({ engine });
    manager.updateItems(props);
    manager.updatePose(props);
  },
});
