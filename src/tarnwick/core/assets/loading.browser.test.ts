import abeezee from '@fontsource/abeezee/files/abeezee-latin-400-normal.woff2?url';
import { BitmapFontManager, BitmapText } from 'pixi.js';
import { afterEach, expect, test, vi } from 'vitest';
import { jsonFile, missingFile, pictureFile, soundFile, textFile } from '../../testing/smallFiles';
import assets from '../components/assets';
import dispatch from '../components/dispatch';
import loader from '../components/loader';
import type { Context } from '../context';
import { definePackage } from '../definePackage';
import { create as createEngine } from '../registry';
import {
  type AssetDescriptor,
  bitmapFont,
  font,
  image,
  inlineSVG,
  NON_CRITICAL_FILE_PLACEHOLDER,
  sfx,
  spine,
  spriteSheet,
  txt,
  VOCAL_ON_ITS_WAY,
  vocal,
} from './assetDescriptors';
import { create as backgroundLoader } from './backgroundLoader';
import { MIKADO_BITMAP_80 } from './fonts';
import { create as loaderNonEssential } from './loaderNonEssential';
import { create as loaderRegular } from './loaderRegular';
import { create as prepreloader } from './prepreloader';

const loading = definePackage({
  systems: [prepreloader, loaderRegular, loaderNonEssential, backgroundLoader],
  components: [assets, loader, dispatch],
  singletons: ['assets', 'loader', 'dispatch'],
});

const opened: { close(): void }[] = [];
afterEach(() => {
  for (const view of opened.splice(0)) view.close();
});

/** The loaders of one view, frame by frame. */
function openView(name: string, queue: readonly AssetDescriptor[] = []) {
  const engine = createEngine();
  loading.register({ engine, tarnwick: { meta: { name } } } as Context);
  const view = {
    engine,
    assets: engine.getSingleton('assets'),
    loader: engine.getSingleton('loader'),
    frame: () => engine.update(1 / 60),
    until: (isReached: () => unknown) =>
      vi.waitFor(
        () => {
          engine.update(1 / 60);
          expect(isReached()).toBeTruthy();
        },
        { interval: 5, timeout: 10_000 },
      ),
    close: () => engine.resetEngine(),
  };
  view.assets.add(queue);
  opened.push(view);
  return view;
}

async function load(name: string, queue: readonly AssetDescriptor[]) {
  const view = openView(name, queue);
  await view.until(() => view.loader.state.regularAssetsLoaded);
  return view;
}

const box = (x: number, y: number, w: number, h: number) => ({ x, y, w, h });
const sheetFile = (frames: Record<string, object>) => jsonFile({ frames, meta: { scale: '2' } });

test('of two pictures with one name the later in the queue stays, however long the first takes', async () => {
  const frame = { frame: box(0, 0, 10, 6) };
  const { assets } = await load('one name', [
    spriteSheet(sheetFile({ star: frame }), await pictureFile('red', 3000, 3000)),
    image('star', await pictureFile('blue', 20, 20)),
  ]);
  expect(assets.state.texture.star).toMatchObject({ width: 20, height: 20 });
});

test('every kind of asset arrives in its table', async () => {
  const skeletonFile = { bones: [{ name: 'root' }] };
  const { assets, loader } = await load('all kinds', [
    image('sky', await pictureFile('blue', 20, 10)),
    spriteSheet(
      sheetFile({
        'run0001.png': {
          frame: box(0, 0, 10, 6),
          trimmed: true,
          spriteSourceSize: box(4, 2, 10, 6),
          sourceSize: { w: 20, h: 12 },
        },
      }),
      await pictureFile('red', 32, 32),
    ),
    spine(
      'hero',
      jsonFile(skeletonFile),
      [
        { name: 'head.png', url: await pictureFile('green') },
        { name: 'body.png', url: await pictureFile('green') },
      ],
      textFile('head.png'),
    ),
    inlineSVG('ring', '<svg fill="#fff"/>'),
    vocal('castle', await soundFile(0.05)),
    sfx('pop', await soundFile(0.05)),
    txt('words', textFile('ship shop')),
    font('testFont', abeezee),
  ]);
  const {
    texture,
    spine: skeletons,
    atlas,
    svgString,
    vocal: vocals,
    sfx: sounds,
    txt: texts,
  } = assets.state;
  expect(loader.state.criticalFilesThatFailedToLoad).toEqual([]);
  expect(texture.sky).toMatchObject({ width: 20, height: 10 });
  expect(texture['run0001.png']).toMatchObject({ width: 10, height: 6 }); // drawn at double size
  expect(skeletons.hero).toEqual(skeletonFile);
  expect(atlas.hero?.text).toBe('head.png');
  expect(Object.keys(atlas.hero?.pages ?? {})).toEqual(['head.png', 'body.png']);
  expect(atlas.hero?.pages['body.png']).toBe(texture['body.png']);
  expect(svgString.ring).toBe(encodeURIComponent('<svg fill="#fff"/>'));
  expect([vocals.castle, sounds.pop]).toEqual(
    Array(2).fill(expect.stringMatching(/^data:audio\/mpeg;base64,./)),
  );
  expect(texts.words).toBe('ship shop');
  expect([...document.fonts].map(({ family }) => family)).toContain('testFont');
});

test('a bitmap font is drawn with its own letters', async () => {
  const { name, url } = MIKADO_BITMAP_80;
  await load('letters', [bitmapFont(name, url)]);
  const text = new BitmapText({ text: 'Ship', style: { fontFamily: name, fontSize: 80 } });
  expect(BitmapFontManager.getFont('Ship', text.style)).toHaveProperty('url', url);
  expect(text.width).toBeGreaterThan(100);
});

const missing = missingFile();
test.each([
  { what: 'vocal', asset: () => vocal('castle', missing) },
  { what: 'picture', asset: () => image('sky', missing) },
  { what: 'web font', asset: () => font('lost', missing) },
  { what: "sheet's picture", asset: () => spriteSheet(sheetFile({}), missing) },
  {
    what: "skeleton's page",
    asset: () => spine('hero', jsonFile({}), [{ name: 'a', url: missing }], textFile('')),
  },
])('a missing $what is reported by its address, and the load still ends', async ({ asset }) => {
  const { loader } = await load('broken', [asset()]);
  expect(loader.state.criticalFilesThatFailedToLoad).toEqual([missing]);
});

test('a missing sound effect is silence', async () => {
  const { assets, loader } = await load('quiet', [sfx('pop', missing)]);
  expect(loader.state.criticalFilesThatFailedToLoad).toEqual([]);
  expect(assets.state.sfx.pop).toBe(NON_CRITICAL_FILE_PLACEHOLDER);
});

test('the queues load in their order: screen, view, what can wait', async () => {
  const view = openView('ordered', [txt('needed', textFile('1'))]);
  const { assets, loader } = view;
  loader.state.requiresPreloader = true;
  assets.addToPrepreloaderQueue(txt('screen', textFile('0')));
  assets.addToNonEssentialQueue(txt('extra', textFile('2')));
  assets.addToBackgroundQueue(txt('later', textFile('3')));
  await view.until(() => loader.state.preloaderAssetsLoaded);
  view.frame();
  expect(Object.keys(assets.state.txt)).toEqual(['screen']);

  loader.state.preloaderCreated = true;
  await view.until(() => loader.state.regularAssetsLoaded);
  expect(assets.state.txt).not.toHaveProperty('extra');
  await view.until(() => loader.haveNonEssentialAssetsLoaded());
  expect(assets.state.txt).toEqual({ screen: '0', needed: '1', later: '3', extra: '2' });

  assets.add(txt('late', textFile('4')));
  expect(view.frame).toThrow('Preloader can only be used once per view. Use the backgroundLoader instead');
});

test('speech that is still missing when the view runs is reported then', async () => {
  const view = openView('late', [txt('needed', textFile('1'))]);
  const onFailed = vi.fn();
  view.engine.getSingleton('dispatch').setCallbackFunctions({ onFailed });
  view.assets.addToNonEssentialQueue([vocal('castle', await soundFile(0.05)), vocal('ship', missing)]);
  expect(view.assets.state.vocal).toEqual({ castle: VOCAL_ON_ITS_WAY, ship: VOCAL_ON_ITS_WAY });
  await view.until(() => view.loader.haveNonEssentialAssetsLoaded());
  expect(view.assets.state.vocal.castle).toMatch(/^data:/);
  expect(onFailed).toHaveBeenCalledWith({ reason: 'AssetsMissing', payload: JSON.stringify([missing]) });
});

test('a sheet that comes in parts is put together: moved, stretched and cut as its list says', async () => {
  const build = {
    size: [20, 10],
    parts: [[0, 0, 4, 4]],
    drawn: [
      { frame: [0, 0, 10, 10], layers: [[0, 2, 0, 0, 1, 5, 0]] }, // reaches over its frame
      { frame: [10, 0, 10, 10], layers: [[0, 1, 0, 0, 1, 12, 0, 'M0 0H2V9H0Z', 1, 0, 0, 1, 10, 0]] }, // all but cut away
    ],
  };
  const frames = { far: { frame: box(0, 0, 10, 10) }, cut: { frame: box(10, 0, 10, 10) } };
  const json = jsonFile({ frames, meta: { scale: '1' }, build });
  const { assets } = await load('parts', [spriteSheet(json, await pictureFile('red', 4, 4))]);
  const { far, cut } = assets.state.texture;
  expect([far?.frame.width, cut?.frame.x]).toEqual([10, 10]);
  const brush = new OffscreenCanvas(20, 10).getContext('2d') as OffscreenCanvasRenderingContext2D;
  brush.drawImage(far?.source.resource as ImageBitmap, 0, 0);
  const redAt = (x: number, y: number) => (brush.getImageData(x, y, 1, 1).data[3] ?? 0) > 128;
  expect([4, 5, 9, 10, 12].map((x) => redAt(x, 1))).toEqual([false, true, true, false, false]);
  expect(redAt(7, 5)).toBe(false);
});

test('background batches follow one another; a reset drops the one that runs', async () => {
  const view = openView('background');
  const { assets, loader } = view;
  assets.addToBackgroundQueue(txt('first', textFile('1')));
  await view.until(() => loader.state.backgroundAssetsLoaded);
  view.frame();
  expect(loader.state.backgroundAssetsLoaded).toBe(false);

  assets.addToBackgroundQueue(txt('dropped', textFile('2')));
  view.frame();
  expect(loader.state.backgroundLoaderIsRunning).toBe(true);
  loader.resetBackgroundLoader();
  assets.addToBackgroundQueue(txt('second', textFile('3')));
  await view.until(() => loader.state.backgroundAssetsLoaded);
  expect(assets.state.txt).toEqual({ first: '1', second: '3' });
  expect(loader.state.backgroundLoaderIsRunning).toBe(false);
});

test('two views side by side show their own art under one name', async () => {
  const [red, blue] = [await pictureFile('red', 4, 4), await pictureFile('blue', 6, 6)];
  const left = await load('left', [image('hero.png', red)]);
  const right = await load('right', [image('hero.png', blue)]);
  expect(left.assets.state.texture['hero.png']?.width).toBe(4);
  expect(right.assets.state.texture['hero.png']?.width).toBe(6);
});

test('art outlives its view for two more views, shared art for good', async () => {
  const [own, shared] = [await pictureFile('red'), await pictureFile('blue')];
  const fetched = vi.spyOn(window, 'fetch');
  const visit = async (name: string, ...addresses: string[]) => {
    fetched.mockClear();
    const view = await load(name, [txt('any', textFile('')), ...addresses.map((url) => image(url, url))]);
    view.close();
    const { texture } = view.assets.state;
    return {
      texture,
      fetched: addresses.filter((url) => fetched.mock.calls.some(([asked]) => asked === url)),
    };
  };
  const first = await visit('game', own, shared);
  expect(first.fetched).toEqual([own, shared]);
  await visit('map', shared);
  expect((await visit('game', own)).fetched).toEqual([]);
  await visit('map');
  await visit('results');
  await vi.waitFor(() => expect(first.texture[own]?.destroyed).toBe(true), 10_000);
  expect((await visit('game', own, shared)).fetched).toEqual([own]);
  fetched.mockRestore();
});

test('a shared sheet keeps its picture when the first view that used it is forgotten', async () => {
  const frames = sheetFile({ 'hand.png': { frame: box(0, 0, 2, 2) } });
  const sheet = spriteSheet(frames, await pictureFile('red'));
  const visit = async (name: string, queue: AssetDescriptor[]) => {
    const view = await load(name, [txt('any', textFile('')), ...queue]);
    view.close();
    return view.assets.state.texture['hand.png'];
  };
  const hand = await visit('first that points', [sheet]);
  await visit('second that points', [sheet]);
  for (const name of ['another', 'yet another', 'the last']) await visit(name, []);
  expect(await visit('second that points', [sheet])).toBe(hand);
  expect(hand?.source.resource).toBeTruthy();
});
