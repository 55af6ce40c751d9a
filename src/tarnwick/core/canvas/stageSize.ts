import { type Device, needsNarrowStage } from '../../../device';

function numberOf(value: number | string, name: string) {
  const number = Number.parseFloat(String(value));
  if (Number.isNaN(number)) throw new Error(`Tarnwick ${name} must be set to a number`);
  return number;
}

/** The stage in layout units: what the page asks for, but 1280 by 768 becomes 1024 by 768 on square tablets. */
export function chooseStageSize(
  asked: { width: number | string; height: number | string },
  device: Pick<Device, 'isTablet'>,
  screenRatio?: number,
) {
  const [width, height] = [numberOf(asked.width, 'width'), numberOf(asked.height, 'height')];
  const isNarrow = width === 1280 && height === 768 && needsNarrowStage(device, screenRatio);
  return { width: isNarrow ? 1024 : width, height };
}

/** The largest canvas of the stage's shape that fits into the container. */
export function fitStage(
  container: { width: number; height: number },
  stage: { width: number; height: number },
) {
  const ratio = stage.width / stage.height;
  const heightAtFullWidth = container.width / ratio;
  return heightAtFullWidth > container.height
    ? { width: container.height * ratio, height: container.height }
    : { width: container.width, height: heightAtFullWidth };
}
