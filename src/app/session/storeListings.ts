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

/** The store listing of the product's phone app. */
export const openClassic = () => location.assign(isAndroid() ? CLASSIC_ANDROID_LISTING : CLASSIC_IOS_LISTING);

/** The store listing of the maker's word game. */
export const openHexlark = () => location.assign(isAndroid() ? HEXLARK_ANDROID_LISTING : HEXLARK_IOS_LISTING);
