import type { Engine } from '../../core/registry';
import type { PoseUpdate } from './components';
import type { OutfitRecord } from './outfit';

/** How a view hands over what its page sends; made after the avatar package has been registered. */
export const create = ({ engine }: { engine: Engine }) => {
  const outfits = engine.getSingleton('outfitManager');
  const poses = engine.getSingleton('poseManager');
  return {
    updateItems(record: OutfitRecord | null | undefined, needsToLoadInBackground = true) {
      if (record) outfits.updateRaw({ ...record, needsToLoadInBackground });
    },
    updatePose(record: PoseUpdate | null | undefined) {
      if (record) poses.updateRaw(record);
    },
  };
};
