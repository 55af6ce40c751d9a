import { execFileSync } from 'node:child_process';
import { mkdirSync, mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { isMainThread, parentPort } from 'node:worker_threads';
import { encode, rasterise } from '../drawing/raster';
import { inWorkers } from '../making/workers';
import { level, withSoftEnds } from '../sounding/loudness';
import { SAMPLE_RATE } from '../sounding/samples';
import { type Film, FRAME_RATE, HEIGHT, lengthOf, pictureAt, soundOf, WIDTH } from './film';
import { films, isStream } from './films';

/** The finished films are part of the repository, since not everyone has the tools to make them. */
const FOLDER = 'art/films/made';

const fileOf = (name: string) => join(FOLDER, isStream(name) ? name : `${name}.mp4`);

/** Makes films anew, all or those that are named, in the folder where players look for them. */
export async function makeFilms(names: string[]) {
  if (!hasEncoder()) throw new Error('Films are encoded by ffmpeg, which is not installed here.');
  mkdirSync(FOLDER, { recursive: true });
  for (const name of names.length > 0 ? names : Object.keys(films)) {
    const film = films[name];
    if (!film) throw new Error(`There is no film "${name}", only ${Object.keys(films).join(', ')}.`);
    rmSync(fileOf(name), { recursive: true, force: true });
    const work = mkdtempSync(join(tmpdir(), 'film-'));
    try {
      await makeFilm(name, film, work);
    } finally {
      rmSync(work, { recursive: true });
    }
    console.log(`${name} is made`);
  }
}

function hasEncoder() {
  try {
    execFileSync('ffmpeg', ['-version'], { stdio: 'ignore' });
    return true;
  } catch {
    return false;
  }
}

type Frame = { name: string; index: number; file: string };

async function makeFilm(name: string, film: Film, work: string) {
  const frames = Array.from({ length: Math.round(lengthOf(film) * FRAME_RATE) }, (_, index) => ({
    name,
    index,
    file: join(work, `${String(index).padStart(4, '0')}.png`),
  }));
  await inWorkers<Frame, void>(fileURLToPath(import.meta.url), frames);
  const sound = join(work, 'sound.raw');
  writeFileSync(sound, new Uint8Array(withSoftEnds(level(soundOf(film))).buffer));

  const options = [
    ...['-v', 'error', '-framerate', `${FRAME_RATE}`, '-i', join(work, '%04d.png')],
    ...['-f', 'f32le', '-ar', `${SAMPLE_RATE}`, '-ac', '1', '-i', sound],
    ...'-c:v libx264 -preset veryslow -tune animation -crf 34 -pix_fmt yuv420p'.split(' '),
    ...['-g', isStream(name) ? '100' : '500'], // a stream can only be cut at whole pictures
    ...'-c:a aac -b:a 28k -ar 24000'.split(' '),
    ...(isStream(name) ? streamOf(name) : ['-movflags', '+faststart', fileOf(name)]),
  ];
  execFileSync('ffmpeg', options, { stdio: 'inherit' });
}

/** One file holds all parts of the stream; players ask for them by their bytes. */
function streamOf(name: string) {
  const folder = join(FOLDER, name, 'Default/HLS');
  mkdirSync(folder, { recursive: true });
  return [
    ...'-f hls -hls_playlist_type vod -hls_time 4 -hls_segment_type fmp4 -hls_flags single_file'.split(' '),
    ...['-hls_segment_filename', join(folder, `${name}.mp4`), join(folder, `${name}.m3u8`)],
  ];
}

async function drawFrame({ name, index, file }: Frame) {
  const film = films[name];
  if (!film) return;
  const body = pictureAt(film, index / FRAME_RATE);
  writeFileSync(file, await encode(rasterise({ width: WIDTH, height: HEIGHT, body }), { format: 'png' }));
}

if (!isMainThread)
  parentPort?.on('message', async (frame: Frame) => parentPort?.postMessage(await drawFrame(frame)));
