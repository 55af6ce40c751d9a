import { detectDevice, needsNarrowStage } from '../device';

const WIDE = { width: 1280, height: 768, aspectRatio: 1280 / 768, aspectRatioString: '5/3' };
const NARROW = { width: 1024, height: 768, aspectRatio: 1024 / 768, aspectRatioString: '4/3' };

/** The virtual screen that student pages are designed for, in design pixels. */
export const getDimensions = () => (needsNarrowStage(detectDevice(navigator.userAgent)) ? NARROW : WIDE);
