import {
  CLASSIC_ANDROID_LISTING,
  CLASSIC_IOS_LISTING,
  HEXLARK_ANDROID_LISTING,
  HEXLARK_IOS_LISTING,
} from '../../settings';

export function isAndroid({ userAgent, vendor } = navigator) {
  const text = (userAgent || vendor).toLowerCase();
  return text.includes('android') && !text.includes('windows phone');
}

/** In a tab of its own: the child's page stays. Browsers may block tabs that a view opens a frame after the click. */
function openOutside(address: string) {
  const tab = window.open(address, '_blank');
  if (tab) tab.opener = null;
  else location.assign(address);
}

/** The store listing of the product's phone app. */
export const openClassic = () => openOutside(isAndroid() ? CLASSIC_ANDROID_LISTING : CLASSIC_IOS_LISTING);

/** The store listing of the maker's word game. */
export const openHexlark = () => openOutside(isAndroid() ? HEXLARK_ANDROID_LISTING : HEXLARK_IOS_LISTING);
