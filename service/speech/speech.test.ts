import { existsSync, mkdtempSync, readFileSync, rmSync, utimesSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { chromium } from 'playwright';
import { afterAll, beforeAll, expect, test } from 'vitest';
import { findChromium } from '../../scripts/chromium.mjs';
import { allSounds, piecesToSay, textToSay } from './phonemes';
import { type Speech, speech } from './speech';

const folder = mkdtempSync(join(tmpdir(), 'quorvel-speech-test-'));
let voice: Speech;
beforeAll(() => {
  voice = speech(folder);
});
afterAll(async () => {
  await voice.close();
  rmSync(folder, { recursive: true });
});

const BYTES_A_SECOND = 6000; // 48 kbit/s

test.each([
  ['castle', 0.4, 1.2],
  ['The castle stands on a green hill.', 1.5, 3.5],
  ['-o /tmp/elsewhere', 0.5, 4], // read out, not obeyed
  ['mnemonic', 0.4, 1.2], // not letter by letter
  ['Reading: is 5 < 6 & 7 > 6?', 1.5, 4],
  ['', 0, 0.5],
])('"%s" lasts between %f and %f seconds', async (text, least, most) => {
  const mp3 = readFileSync(await voice.say(text));
  expect(mp3[0]).toBe(0xff); // the first frame begins at once
  expect(mp3.length / BYTES_A_SECOND).toBeGreaterThan(least);
  expect(mp3.length / BYTES_A_SECOND).toBeLessThan(most);
});

test('every sound is said alone, long enough to be heard and without a pause before it', async () => {
  const lengths = allSounds().map(async (sound) => {
    const file = await voice.sound(sound);
    return [sound, file ? readFileSync(file).length / BYTES_A_SECOND : 0] as const;
  });
  const odd = (await Promise.all(lengths)).filter(([, seconds]) => seconds < 0.2 || seconds > 0.9);
  expect(odd).toEqual([]);
});

test('a breath of a sound is as clear as a vowel, silence stays silent, and words in a row are one sentence', async () => {
  const browser = await chromium.launch({ executablePath: findChromium() });
  const page = await browser.newPage();
  const heard = async (file: string | undefined | Promise<string>) =>
    page.evaluate(
      async (base64) => {
        const mp3 = Uint8Array.from(atob(base64), (letter) => letter.charCodeAt(0));
        const sound = await new OfflineAudioContext(1, 1, 16_000).decodeAudioData(mp3.buffer);
        const loudness = sound.getChannelData(0).map(Math.abs);
        const isHeard = (sample: number) => sample > 0.003;
        const silentSamples = loudness.findIndex(isHeard) + loudness.toReversed().findIndex(isHeard);
        return { peak: Math.max(...loudness), silence: silentSamples / sound.sampleRate };
      },
      readFileSync((await file) ?? '').toString('base64'),
    );
  for (const letters of ['f', 'th', 'sh', 'a'])
    expect((await heard(voice.sound(letters))).peak, letters).toBeGreaterThan(0.3);
  expect((await heard(voice.say(''))).peak).toBeLessThan(0.01);
  for (const word of ['it', 'necessary', 'teapots'])
    expect((await heard(voice.say(word))).silence, word).toBeLessThan(0.08);
  await browser.close();
});

test('a word that is read in two ways sounds as its sentence has it, heard alone or within it', () => {
  const sentence = 'Please close the lid, but don’t stand too close to it.';
  const pieces = sentence.split(' ');
  expect(piecesToSay(sentence, pieces)).toEqual(pieces.with(8, 'close [k l ow1 s]'));
  const asClip = textToSay('close [k l ow1 s]').at(-1) ?? '';
  expect(asClip).toBe('<phoneme ph="k l ow1 s">close</phoneme>');
  expect(textToSay(sentence)).toEqual(['-ssml', '-t', sentence.replace('too close', `too ${asClip}`)]);
});

test('a full folder loses what nobody has asked for the longest', async () => {
  const small = mkdtempSync(join(tmpdir(), 'quorvel-speech-test-'));
  const voice = speech(small, 60_000);
  const old = await voice.say('an old sentence that takes up a good part of the folder');
  const loved = await voice.say('a word that is heard each day');
  for (const file of [old, loved]) utimesSync(file, new Date(2020, 1), new Date(2020, 1));
  await voice.say('a word that is heard each day');
  for (let number = 1; existsSync(old) && number < 20; number += 1) await voice.say(`number ${number}`);
  expect([old, loved].map((file) => existsSync(file))).toEqual([false, true]);
  await voice.close();
  rmSync(small, { recursive: true });
});

test('whoever asks is served before what is spoken ahead', async () => {
  const later = Array.from({ length: 200 }, (_, i) => `number ${i}`);
  voice.prepare(later);
  await voice.say('a word that somebody waits for');
  const spoken = voice.say(later.at(-1) ?? '');
  await spoken; // moves to the front as well
  expect(await Promise.race([voice.say(later[100] ?? ''), Promise.resolve('still waiting')])).toBe(
    'still waiting',
  );
});
