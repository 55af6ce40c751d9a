/** The screen that student pages are designed for, in design pixels. The engine's stage follows the same rule. */
export type VirtualDimensions = {
  width: number;
  height: number;
  aspectRatio: number;
  aspectRatioString: string;
};
export type Device = { isTablet: boolean; isAndroid: boolean; isIOS: boolean };

const desktop: Device = { isTablet: false, isAndroid: false, isIOS: false };
const ios: Device = { isTablet: true, isAndroid: false, isIOS: true };
const android: Device = { isTablet: true, isAndroid: true, isIOS: false };

/** Newer iPads call themselves a Mac; no Mac has a touch screen. */
export const isIPad = (userAgent: string) =>
  userAgent.includes('iPad') || (navigator.platform === 'MacIntel' && navigator.maxTouchPoints > 1);

/** Phones count as tablets: their long screens keep the wide layout. */
export function detectDevice(userAgent: string): Device {
  if (isIPad(userAgent)) return ios;
  if (/Windows Phone|IEMobile/i.test(userAgent)) return desktop;
  if (/iPhone|iPod/.test(userAgent)) return ios;
  return /Android/i.test(userAgent) ? android : desktop;
}

export function getScreenAspectRatio() {
  const { width, height } = window.screen;
  return Math.max(width, height) / Math.min(width, height);
}

const WIDE = { width: 1280, height: 768, aspectRatio: 1280 / 768, aspectRatioString: '5/3' };
const NARROW = { width: 1024, height: 768, aspectRatio: 1024 / 768, aspectRatioString: '4/3' };

export const getVirtualDimensions = ({ isTablet }: Device): VirtualDimensions =>
  isTablet && getScreenAspectRatio() <= 1.4 ? NARROW : WIDE;

export const getDimensions = () => getVirtualDimensions(detectDevice(navigator.userAgent));
