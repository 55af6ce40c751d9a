import { type Device, detectDevice, getScreenAspectRatio, isIPad, needsNarrowStage } from '../device';

/** The screen that student pages are designed for, in design pixels. The engine's stage follows the same rule. */
export type VirtualDimensions = {
  width: number;
  height: number;
  aspectRatio: number;
  aspectRatioString: string;
};

export { detectDevice, getScreenAspectRatio, isIPad };

const WIDE = { width: 1280, height: 768, aspectRatio: 1280 / 768, aspectRatioString: '5/3' };
const NARROW = { width: 1024, height: 768, aspectRatio: 1024 / 768, aspectRatioString: '4/3' };

export const getVirtualDimensions = (device: Pick<Device, 'isTablet'>): VirtualDimensions =>
  needsNarrowStage(device) ? NARROW : WIDE;

export const getDimensions = () => getVirtualDimensions(detectDevice(navigator.userAgent));
