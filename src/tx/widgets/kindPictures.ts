import { activity_select } from '#art';
import { activityKinds, type KindCode } from '../../activityKinds';

const { images } = activity_select;

/** Where teachers see something else than the journey shows. */
const ownPictures: Partial<Record<KindCode, string>> = {
  post_test: images.SpellTestIcon,
  pre_test: images.SpellTestIcon,
  sd: images.DefaultIcon,
};

/** Who plays in an activity, for pictures of 80 by 80. */
export const pictureOfKind = (kind: KindCode) =>
  ownPictures[kind] ?? images[activityKinds[kind].picture ?? 'DefaultIcon'];
