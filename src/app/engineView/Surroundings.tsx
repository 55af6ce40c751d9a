import { type RefObject, useEffect, useRef } from 'react';
import { css } from '../../core_styles/style';

const LOOKS_MS = 500; // between two looks at the stage
/** Smaller ones live in main memory: reading the stage back from the graphics card would halt the game each time. */
const SIZE = { width: 160, height: 120 };
const EDGE = 0.02; // of the stage
const OVERHANG = 0.06; // of the page, on each side: the blur has no edge on show

const surroundings = css({
  position: 'absolute',
  inset: `${-100 * OVERHANG}%`,
  width: `${100 * (1 + 2 * OVERHANG)}%`,
  height: `${100 * (1 + 2 * OVERHANG)}%`,
  pointerEvents: 'none',
  filter: 'blur(16px)',
  opacity: 0,
  transition: 'opacity 0.4s',
});

type Stage = HTMLCanvasElement | HTMLVideoElement;
const sizeOf = (stage: Stage) =>
  stage instanceof HTMLVideoElement ? { width: stage.videoWidth, height: stage.videoHeight } : stage;

/** The strip is so long at first, and is halved so often: then a single colour is left. */
const STRIP = { length: 128, halvings: 7 };

/**
 * Carries sky and ground on to the page's edges, `room` being the share of it above the stage and below. On the way
 * their colours run into one another: a cloud or a path that is cut there would be a stripe all the way.
 */
function drawAboveAndBelow(
  context: CanvasRenderingContext2D,
  strip: CanvasRenderingContext2D,
  stage: Stage,
  room: number,
) {
  const { width, height } = sizeOf(stage);
  const edge = height * EDGE;
  const farthest = (SIZE.height * (OVERHANG + room)) / (1 + 2 * OVERHANG);
  for (const isBelow of [false, true]) {
    strip.clearRect(0, 0, STRIP.length, 1); // an empty stage leaves the page as it was
    const outermost = isBelow ? height - edge : edge; // a game's progress bar lies over the first rows
    strip.drawImage(stage, 0, outermost, width, edge, 0, 0, STRIP.length, 1);
    for (let halving = 0; halving <= STRIP.halvings; halving += 1) {
      const length = STRIP.length / 2 ** halving;
      const way = (halving / (STRIP.halvings + 1)) ** 3; // from the stage: stripes are soon gone
      const reach = halving === 0 ? SIZE.height / 2 : farthest * (1 - way);
      const y = isBelow ? SIZE.height - reach : 0;
      context.drawImage(strip.canvas, 0, 0, length, 1, 0, y, SIZE.width, reach);
      strip.drawImage(strip.canvas, 0, 0, length, 1, 0, 0, length / 2, 1);
    }
  }
}

/** Draws the stage, and mirrors it at its sides, `room` being the share of the page on each of them. */
function drawSides(context: CanvasRenderingContext2D, stage: Stage, room: number) {
  const { width, height } = sizeOf(stage);
  const reach = (SIZE.width * (OVERHANG + room)) / (1 + 2 * OVERHANG);
  const mirrored = (width * (OVERHANG + room)) / (1 - 2 * room);
  context.drawImage(stage, reach, 0, SIZE.width - 2 * reach, SIZE.height); // the blur carries it outwards
  for (const isRight of [false, true]) {
    context.setTransform(-1, 0, 0, 1, isRight ? SIZE.width : reach, 0);
    const from = isRight ? width - mirrored : 0;
    context.drawImage(stage, from, 0, mirrored, height, 0, 0, reach, SIZE.height);
  }
  context.resetTransform();
}

/** Draws the outer parts of the stage on, where there is room beyond it; tells whether there is. */
function drawBeyond(context: CanvasRenderingContext2D, strip: CanvasRenderingContext2D, stage: Stage) {
  const page = stage.parentElement;
  if (page && page.clientHeight - stage.clientHeight > 1) {
    drawAboveAndBelow(context, strip, stage, (1 - stage.clientHeight / page.clientHeight) / 2);
    return true;
  }
  if (page && page.clientWidth - stage.clientWidth > 1) {
    drawSides(context, stage, (1 - stage.clientWidth / page.clientWidth) / 2);
    return true;
  }
  return false;
}

/** In a window of another shape the own colours of a scene or film go on beyond it, in place of bare strips. */
export function Surroundings({ stage }: { stage: RefObject<Stage | null> }) {
  const canvas = useRef<HTMLCanvasElement>(null);
  useEffect(() => {
    let timer: ReturnType<typeof setTimeout>;
    let frame = requestAnimationFrame(look);
    const strip = Object.assign(document.createElement('canvas'), SIZE).getContext('2d');
    function look() {
      // After the view's own drawing. A tab out of sight has no frames, and so no looks that pile up.
      timer = setTimeout(() => {
        frame = requestAnimationFrame(look);
      }, LOOKS_MS);
      const context = canvas.current?.getContext('2d');
      if (!stage.current || !canvas.current || !context || !strip) return;
      // A stage that has not been drawn in this frame is empty, and leaves what is here as it was.
      canvas.current.style.opacity = drawBeyond(context, strip, stage.current) ? '1' : '0';
    }
    return () => {
      clearTimeout(timer);
      cancelAnimationFrame(frame);
    };
  }, [stage]);
  return <canvas ref={canvas} className={surroundings} {...SIZE} />;
}
