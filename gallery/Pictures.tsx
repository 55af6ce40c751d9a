import { useEffect, useRef, useState } from 'react';
import type { RoomArt } from '../src/tarnwick/core/assets/art';
import { type Build, putTogether } from '../src/tarnwick/core/assets/sheetOfParts';

type Box = { x: number; y: number; w: number; h: number };
type Frame = { frame: Box; spriteSourceSize?: Box; sourceSize?: { w: number; h: number } };
type SheetFile = { frames: Record<string, Frame>; meta: { scale?: string }; build?: Build };

/** One picture, or the frames of one animation, ready to be drawn at its size in the game. */
type Picture = {
  name: string;
  width: number;
  height: number;
  draw: ((brush: CanvasRenderingContext2D) => void)[];
};

const readImage = async (url: string) => createImageBitmap(await (await fetch(url)).blob());

async function readSingle(name: string, url: string): Promise<Picture> {
  const image = await readImage(url);
  const scale = Number(/@([\d.]+)x/.exec(url)?.[1] ?? 1);
  const [width, height] = [image.width / scale, image.height / scale];
  return { name, width, height, draw: [(brush) => brush.drawImage(image, 0, 0, width, height)] };
}

async function readSheet(json: string, url: string): Promise<Picture[]> {
  const [file, found] = await Promise.all([fetch(json).then((answer) => answer.json()), readImage(url)]);
  const { frames, meta, build }: SheetFile = file;
  const image = build ? await putTogether(found, build) : found;
  const scale = Number(meta.scale ?? 1);
  const pictures = new Map<string, Picture>();
  for (const [key, { frame, sourceSize = frame, spriteSourceSize }] of Object.entries(frames)) {
    const name = key.replace(/\d{4}(?=\.\w+$)/, '····'); // the frames of one animation stand together
    const picture = pictures.get(name) ?? {
      name,
      width: sourceSize.w / scale,
      height: sourceSize.h / scale,
      draw: [],
    };
    const { x, y } = spriteSourceSize ?? { x: 0, y: 0 };
    picture.draw.push((brush) =>
      brush.drawImage(
        image,
        ...([frame.x, frame.y, frame.w, frame.h] as const),
        ...([x / scale, y / scale, frame.w / scale, frame.h / scale] as const),
      ),
    );
    pictures.set(name, picture);
  }
  return [...pictures.values()];
}

/** The glyphs of a bitmap font, as they lie in its picture. */
async function readBitmapFont(name: string, url: string): Promise<Picture> {
  const description = await (await fetch(url)).text();
  const page = /file="([^"]+)"/.exec(description)?.[1] ?? '';
  return readSingle(name, new URL(page, new URL(url, location.href)).href);
}

const FRAME_TIME = 1000 / 30; // milliseconds

function PictureCard({ name, width, height, draw }: Picture) {
  const canvas = useRef<HTMLCanvasElement>(null);
  useEffect(() => {
    const brush = canvas.current?.getContext('2d');
    if (!brush) return;
    let at = 0;
    const next = () => {
      const { devicePixelRatio: density } = window;
      brush.setTransform(density, 0, 0, density, 0, 0);
      brush.clearRect(0, 0, width, height);
      draw[at]?.(brush);
      at = (at + 1) % draw.length;
    };
    next();
    if (draw.length === 1) return;
    const timer = setInterval(next, FRAME_TIME);
    return () => clearInterval(timer);
  }, [width, height, draw]);
  return (
    <figure>
      <canvas
        ref={canvas}
        width={width * window.devicePixelRatio}
        height={height * window.devicePixelRatio}
        style={{ width, height }}
      />
      <figcaption>
        {name}
        <small>
          {Math.round(width)} × {Math.round(height)}
          {draw.length > 1 && `, ${draw.length} frames`}
        </small>
      </figcaption>
    </figure>
  );
}

/** Single images, the frames of sheets and the glyphs of bitmap fonts, at their size in the game. */
export function Pictures({ room }: { room: RoomArt }) {
  const [groups, setGroups] = useState<{ heading: string; pictures: Picture[] }[]>([]);
  useEffect(() => {
    const singles = Promise.all(Object.entries(room.images).map(([key, url]) => readSingle(key, url)));
    const sheets = Object.entries(room.sheets).map(async ([key, { json, image }]) => ({
      heading: `Sheet ${key}`,
      pictures: await readSheet(json, image),
    }));
    const images = singles.then((pictures) => ({ heading: 'Pictures', pictures }));
    const fonts = Promise.all(Object.entries(room.bitmapFonts).map(([key, url]) => readBitmapFont(key, url)));
    const glyphs = fonts.then((pictures) => ({ heading: 'Bitmap fonts', pictures }));
    Promise.all([images, ...sheets, glyphs]).then(setGroups);
  }, [room]);
  return groups
    .filter(({ pictures }) => pictures.length > 0)
    .map(({ heading, pictures }) => (
      <section key={heading}>
        <h3>{heading}</h3>
        <div className="pictures">
          {pictures.map((picture) => (
            <PictureCard key={picture.name} {...picture} />
          ))}
        </div>
      </section>
    ));
}
