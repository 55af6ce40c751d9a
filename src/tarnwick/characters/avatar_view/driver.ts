import { createLoadingDriver } from '../../common/loadingDriver';
import { createAvatar } from '../avatar';
import { createCharacterFactory, createLoiter } from '../common';

const AVATAR_ID = 'avcAvatar';
/** Low enough for the highest hat, and for a leap of joy in it. */
const PLACE = { x: 264, y: 648, scale: 0.55 };

export const driver = createLoadingDriver('avc_driver', {
  launch({ engine }) {
    createCharacterFactory({ engine }).createCharacter({ id: AVATAR_ID, ...PLACE });
    engine.entityApi.addComponent(AVATAR_ID, [createAvatar(), createLoiter()]);
    engine.getSingleton('dispatch').avatarContainerReady();
  },
});
