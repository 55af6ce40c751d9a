/** What kind of device the browser runs on: it decides the shape of the student's pages and of the engine's stage. */
export type Device = {
  /** Phones count as tablets too. */
  isTablet: boolean;
  isAndroid: boolean;
  isIOS: boolean;
  isPhone: boolean;
  /** The mobile system that the browser names, if it names one. */
  mobileSystem: string | null;
};

const phoneSystems: [name: string, pattern: RegExp][] = [
  ['WindowsPhoneOS', /Windows Phone|IEMobile/],
  ['BlackBerryOS', /BlackBerry|BB10|PlayBook/],
  ['TizenOS', /Tizen/],
  ['webOS', /webOS|hpwOS/],
  ['KaiOS', /KAIOS/],
  ['SymbianOS', /Symbian|SymbOS/],
  ['iOS', /iPhone|iPod|iPad/],
  ['AndroidOS', /Android/],
];

/** iPads may present themselves as desktop browsers. */
export const isIPad = (userAgent: string) =>
  userAgent.includes('iPad') || (navigator.platform === 'MacIntel' && navigator.maxTouchPoints > 1);

export function detectDevice(userAgent: string): Device {
  const mobileSystem = phoneSystems.find(([, pattern]) => pattern.test(userAgent))?.[0] ?? null;
  const isLarge =
    isIPad(userAgent) ||
    /PlayBook/.test(userAgent) ||
    (mobileSystem === 'AndroidOS' && !/Mobile/.test(userAgent));
  const isIOS = mobileSystem === 'iOS' || isIPad(userAgent);
  const isAndroid = mobileSystem === 'AndroidOS' && !isIOS;
  return {
    isTablet: isIOS || isAndroid,
    isAndroid,
    isIOS,
    isPhone: mobileSystem !== null && !isLarge,
    mobileSystem,
  };
}

/** Of the screen, not the window: its longer side by its shorter. */
const getScreenAspectRatio = () =>
  Math.max(screen.width, screen.height) / Math.min(screen.width, screen.height);

const LONGEST_TABLET = 1.4; // ratio of the sides: anything longer gets the wide stage

/** Pages and views are laid out for 1280 by 768 units, on tablets of nearly square shape for 1024 by 768. */
export const needsNarrowStage = (
  { isTablet }: Pick<Device, 'isTablet'>,
  screenRatio = getScreenAspectRatio(),
) => isTablet && screenRatio <= LONGEST_TABLET;
