import { type Body, type Box, Circle, type Shape, Vec2 } from 'planck';
import type { BuoyancyController } from './components';

type Submerged = { area: number; centre: Vec2 };

/** The part of a polygon below the surface; its corners run round it in order. */
function submergedPolygon(corners: readonly Vec2[], surface: number): Submerged {
  const below: Vec2[] = [];
  corners.forEach((from, i) => {
    const to = corners[(i + 1) % corners.length] ?? from;
    if (from.y <= surface) below.push(from);
    if (from.y <= surface !== to.y <= surface) {
      const share = (surface - from.y) / (to.y - from.y);
      below.push(new Vec2(from.x + share * (to.x - from.x), surface));
    }
  });
  let area = 0;
  const centre = new Vec2(0, 0);
  const origin = below[0] ?? centre;
  for (let i = 1; i + 1 < below.length; i += 1) {
    const a = Vec2.sub(below[i] ?? origin, origin);
    const b = Vec2.sub(below[i + 1] ?? origin, origin);
    const triangle = Vec2.cross(a, b) / 2;
    area += triangle;
    centre.addMul(triangle / 3, Vec2.add(a, b));
  }
  if (area > 0) centre.mul(1 / area).add(origin);
  return { area, centre };
}

function submergedCircle(middle: Vec2, radius: number, surface: number): Submerged {
  const depth = surface - middle.y;
  if (depth <= -radius) return { area: 0, centre: middle };
  if (depth >= radius) return { area: Math.PI * radius ** 2, centre: middle };
  const halfChord = Math.sqrt(radius ** 2 - depth ** 2);
  const area = radius ** 2 * Math.acos(-depth / radius) + depth * halfChord;
  return { area, centre: new Vec2(middle.x, middle.y - (2 * halfChord ** 3) / (3 * area)) };
}

function submergedShape(body: Body, shape: Shape, surface: number): Submerged {
  if (shape instanceof Circle) return submergedCircle(body.getWorldPoint(shape.m_p), shape.m_radius, surface);
  const corners = (shape as Box).m_vertices.map((corner) => body.getWorldPoint(corner));
  return submergedPolygon(corners, surface);
}

/** Lifts and slows a body by what of it is under water; the world's next step feels it. */
export function float(
  body: Body,
  { surface, density, linearDrag, angularDrag }: BuoyancyController,
  gravity: number,
) {
  if (!body.isAwake()) return;
  let area = 0;
  const centre = new Vec2(0, 0);
  for (let fixture = body.getFixtureList(); fixture; fixture = fixture.getNext()) {
    const part = submergedShape(body, fixture.getShape(), surface);
    area += part.area;
    centre.addMul(part.area, part.centre);
  }
  if (area < Number.EPSILON) return;
  centre.mul(1 / area);

  const force = Vec2.mul(-linearDrag * area, body.getLinearVelocityFromWorldPoint(centre));
  force.y -= density * area * gravity;
  body.applyForce(force, centre, false);
  const inertiaPerMass = body.getInertia() / body.getMass();
  body.applyTorque(-angularDrag * area * body.getAngularVelocity() * inertiaPerMass, false);
}
