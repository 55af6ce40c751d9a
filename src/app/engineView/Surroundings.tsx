import { type RefObject, useEffect, useRef } from 'react';
import { css } from '../../core_styles/style';

const LOOKS_MS = 500; // between two looks at the stage
/** Smaller ones live in main memory: reading the stage back from the graphics card would halt the game each time. */
const SIZE = { width: 160, height: 120 };
const EDGE = 0.02; // of the stage

const surroundings = css({
  position: 'absolute',
  inset: '-6%', // the blur has no edge on show
  width: '112%',
  height: '112%',
  pointerEvents: 'none',
  filter: 'blur(16px)',
  opacity: 0,
  transition: 'opacity 0.4s',
});

type Stage = HTMLCanvasElement | HTMLVideoElement;
const sizeOf = (stage: Stage) =>
  stage instanceof HTMLVideoElement ? { width: stage.videoWidth, height: stage.videoHeight } : stage;

/** Stretches each outer edge of the stage over its half, where there is room beyond it; tells whether there is. */
function drawEdges(context: CanvasRenderingContext2D, stage: Stage) {
  const page = stage.parentElement;
  const { width, height } = sizeOf(stage);
  const halfWidth = SIZE.width / 2;
  const halfHeight = SIZE.height / 2;
  if (page && page.clientHeight - stage.clientHeight > 1) {
    const edge = height * EDGE;
    context.drawImage(stage, 0, 0, width, edge, 0, 0, SIZE.width, halfHeight);
    context.drawImage(stage, 0, height - edge, width, edge, 0, halfHeight, SIZE.width, halfHeight);
    return true;
  }
  if (page && page.clientWidth - stage.clientWidth > 1) {
    const edge = width * EDGE;
    context.drawImage(stage, 0, 0, edge, height, 0, 0, halfWidth, SIZE.height);
    context.drawImage(stage, width - edge, 0, edge, height, halfWidth, 0, halfWidth, SIZE.height);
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
    function look() {
      // After the view's own drawing. A tab out of sight has no frames, and so no looks that pile up.
      timer = setTimeout(() => {
        frame = requestAnimationFrame(look);
      }, LOOKS_MS);
      const context = canvas.current?.getContext('2d');
      if (!stage.current || !canvas.current || !context) return;
      // A stage that has not been drawn in this frame is empty, and leaves what is here as it was.
      canvas.current.style.opacity = drawEdges(context, stage.current) ? '1' : '0';
    }
    return () => {
      clearTimeout(timer);
      cancelAnimationFrame(frame);
    };
  }, [stage]);
  return <canvas ref={canvas} className={surroundings} {...SIZE} />;
}
