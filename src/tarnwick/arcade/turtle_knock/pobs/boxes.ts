import { POB_TYPES, type PobDef, type PobType } from './pobTypes';

interface Box {
  left: number;
  right: number;
  top: number;
  bottom: number;
}

/** The space a piece takes around its centre. */
export function boxAround(pobType: PobType, rotation: number): Box {
  const angle = (rotation * Math.PI) / 180;
  const [cos, sin] = [Math.cos(angle), Math.sin(angle)];
  const boxes = POB_TYPES[pobType].bodyShape.map((shape) => {
    const x = shape.x * cos - shape.y * sin;
    const y = shape.x * sin + shape.y * cos;
    const isRound = shape.type === 'circle';
    const [w, h] = isRound ? [shape.radius, shape.radius] : [shape.width / 2, shape.height / 2];
    const halfWidth = isRound ? w : Math.abs(w * cos) + Math.abs(h * sin);
    const halfHeight = isRound ? h : Math.abs(w * sin) + Math.abs(h * cos);
    return {
      left: x - halfWidth,
      right: x + halfWidth,
      top: y - halfHeight,
      bottom: y + halfHeight,
    };
  });
  return {
    left: Math.min(...boxes.map(({ left }) => left)),
    right: Math.max(...boxes.map(({ right }) => right)),
    top: Math.min(...boxes.map(({ top }) => top)),
    bottom: Math.max(...boxes.map(({ bottom }) => bottom)),
  };
}

export function boxOf({ x, y, pobType, rotation }: PobDef): Box {
  const { left, right, top, bottom } = boxAround(pobType, rotation);
  return { left: x + left, right: x + right, top: y + top, bottom: y + bottom };
}
