import { beforeEach, expect, test, vi } from 'vitest';
import loader from '../components/loader';
import { create as createEngine } from '../registry';
import { font, generateFramesAr } from './assetDescriptors';
import { SCHOOL_FONT_DICTIONARY } from './fonts';

test('frames are numbered as the art tools do it', () => {
  expect(generateFramesAr('run', 2, 9)).toEqual(['run0009.png', 'run0010.png']);
  const error = vi.spyOn(console, 'error').mockImplementation(() => {});
  expect(generateFramesAr('run', 0)).toEqual([]);
  expect(error).toHaveBeenCalledOnce();
});

test('a font key that is no family name is refused', () => {
  expect(() => font('Quicksand-Bold', 'any')).toThrow(
    'Name of dynamically loaded font contains invalid characters: Quicksand-Bold',
  );
});

test.each([
  { font: 'aus_tas', characters: 'pig', offsets: [-13, 0, -13] },
  { font: 'aus_tas', characters: "Hi5'", offsets: [12, 0, 0, 30] },
  { font: 'aus_nsw', characters: 'H5', offsets: [12, 10] },
  { font: 'aus_vic', characters: "fz'", offsets: [-5, -13, 30] },
  { font: 'aus_default', characters: "'", offsets: [20] },
  { font: 'uk_default', characters: "'", offsets: [30] },
  { font: 'usa_default', characters: "pk5l'_", offsets: [-5, 5, 7, 10, 10, 0] },
])('$font moves "$characters" by $offsets', ({ font, characters, offsets }) => {
  expect([...characters].map((character) => SCHOOL_FONT_DICTIONARY[font]?.yOffset[character])).toEqual(
    offsets,
  );
});

let labels: Components['loader'];
beforeEach(() => {
  const engine = createEngine();
  engine.componentApi.register(loader);
  labels = engine.addAndGetSingleton('loader');
});

test('loading messages are shuffled copies; loaded ones are asked for with the play button alone', () => {
  const loadingMsgsAr = Object.freeze(['a', 'b', 'c']);
  labels.setLabels({ heading: 'Wait', loadingMsgsAr });
  expect(labels.state.loadingMsgsAr?.toSorted()).toEqual(loadingMsgsAr);
  labels.state.waitForUserToLaunchView = true;
  expect(() => labels.setLabels({ heading: 'Wait', loadingMsgsAr, loadCompleteMsgsAr: [] })).toThrow(
    'No loaded messages have been set',
  );
});

test.each([
  { heading: '', loadingMsgsAr: ['a'], message: 'No heading has been set' },
  { heading: 'Wait', loadingMsgsAr: [], message: 'No loading messages have been set' },
])('$message', ({ message, ...given }) => {
  expect(() => labels.setLabels(given)).toThrow(message);
});
