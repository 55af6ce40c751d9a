import { afterEach, expect, test, vi } from 'vitest';
import { detectDevice, needsNarrowStage } from './device';

const IPAD = 'Mozilla/5.0 (iPad; CPU OS 16_5 like Mac OS X) Version/16.5 Mobile/15E148 Safari/604.1';
const MAC = 'Mozilla/5.0 (Macintosh; Intel Mac OS X 10_15_7) Version/16.5 Safari/605.1.15';
const IPHONE =
  'Mozilla/5.0 (iPhone; CPU iPhone OS 16_5 like Mac OS X) Version/16.5 Mobile/15E148 Safari/604.1';
const ANDROID_PHONE = 'Mozilla/5.0 (Linux; Android 13; Pixel 7) Chrome/116.0.0.0 Mobile Safari/537.36';
const ANDROID_TABLET = 'Mozilla/5.0 (Linux; Android 13; SM-X200) Chrome/116.0.0.0 Safari/537.36';
const CHROMEBOOK = 'Mozilla/5.0 (X11; CrOS x86_64 14541.0.0) Chrome/116.0.0.0 Safari/537.36';

afterEach(() => vi.restoreAllMocks());

test.each([
  { agent: IPAD, flags: 'tablet ios' },
  { agent: IPHONE, flags: 'tablet ios phone' },
  { agent: ANDROID_PHONE, flags: 'tablet android phone' },
  { agent: ANDROID_TABLET, flags: 'tablet android' },
  { agent: CHROMEBOOK, flags: '' },
  { agent: MAC, flags: '' },
])('$agent: $flags', ({ agent, flags }) => {
  const { isTablet, isIOS, isAndroid, isPhone } = detectDevice(agent);
  const named = { tablet: isTablet, ios: isIOS, android: isAndroid, phone: isPhone };
  expect(
    Object.entries(named)
      .flatMap(([name, holds]) => (holds ? [name] : []))
      .join(' '),
  ).toBe(flags);
});

test('an iPad that calls itself a Mac is known by its touch screen', () => {
  vi.spyOn(navigator, 'platform', 'get').mockReturnValue('MacIntel');
  vi.spyOn(navigator, 'maxTouchPoints', 'get').mockReturnValue(5);
  expect(detectDevice(MAC)).toMatchObject({ isTablet: true, isIOS: true, isPhone: false });
});

test.each([
  { isTablet: true, ratio: 1.4, narrow: true },
  { isTablet: true, ratio: 1.41, narrow: false },
  { isTablet: false, ratio: 4 / 3, narrow: false },
])('tablet $isTablet with sides of $ratio to 1: narrow stage $narrow', ({ isTablet, ratio, narrow }) => {
  expect(needsNarrowStage({ isTablet }, ratio)).toBe(narrow);
});
