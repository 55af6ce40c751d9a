import { type Body, Box, Circle, type Contact, Vec2, World } from 'planck';
import type { Shape } from './components';
import { BOX_2D_TO_PX, toMetres, toPixels } from './units';

type Physics = Components['physics']['state'];
type Place = { physics: Components['physics']; position: Components['position'] };

/** What a body knows of its entity. */
type Owner = { physics: Physics; collidable?: Components['collidable'] | undefined };
const ownerOf = (body: Body) => body.getUserData() as Owner;

function shapeOf(shape: Shape) {
  const centre = new Vec2(shape.x / BOX_2D_TO_PX, -shape.y / BOX_2D_TO_PX);
  if (shape.type === 'circle') return new Circle(centre, shape.radius / BOX_2D_TO_PX);
  return new Box(shape.width / 2 / BOX_2D_TO_PX, shape.height / 2 / BOX_2D_TO_PX, centre, 0);
}

/** From the entity's position to the body's centre. */
const centreOf = ({ bodyMeta, bodyOffsetX, bodyOffsetY }: Physics) => ({
  x: bodyOffsetX + bodyMeta.width / 2,
  y: bodyOffsetY + bodyMeta.height / 2,
});
function bodyPlaceAt(state: Physics, { x, y }: { x: number; y: number }) {
  const centre = centreOf(state);
  return toMetres(x + centre.x, y + centre.y);
}

export function createBody(
  world: World,
  { id, physics: { state }, position, collidable }: Place & { id: string; collidable?: Owner['collidable'] },
) {
  const { bodyMeta } = state;
  if (!(bodyMeta.width > 0 && bodyMeta.height > 0)) throw new Error(`The body of '${id}' has no size`);
  const body = world.createBody({
    type: state.motionType,
    position: bodyPlaceAt(state, state.manualPosition ?? position.state),
    angle: -(state.manualRotation ?? 0),
    linearDamping: state.linearDamping,
    angularDamping: state.angularDamping,
    bullet: state.isBullet,
    userData: { physics: state, collidable } satisfies Owner,
  });
  for (const shape of state.shapeMetas)
    body.createFixture({
      shape: shapeOf(shape),
      density: state.density,
      friction: state.friction,
      restitution: state.restitution,
      isSensor: state.isSensor,
      filterCategoryBits: state.categoryBits,
      filterMaskBits: state.maskBits,
    });
  Object.assign(state, { body, manualPosition: null, manualRotation: null, motionTypeUpdated: false });
  return body;
}

/** Carries out what was asked of a body since the last step. */
export function applyRequests(body: Body, state: Physics) {
  if (state.motionTypeUpdated) body.setType(state.motionType);
  if (state.manualPosition) body.setPosition(new Vec2(bodyPlaceAt(state, state.manualPosition)));
  if (state.manualRotation !== null) body.setAngle(-state.manualRotation);
  for (const { impulseVec, posVec } of state.impulses)
    body.applyLinearImpulse(new Vec2(impulseVec), posVec ? new Vec2(posVec) : body.getWorldCenter(), true);
  if (state.impulses.length > 0) state.impulses = [];
  if (state.torque !== 0) body.applyTorque(-state.torque, false);
  state.torque = 0;
  Object.assign(state, { manualPosition: null, manualRotation: null, motionTypeUpdated: false });
}

/** The entity stands where its body is, and turns about the middle of its box. */
export function follow(
  body: Body,
  { physics: { state }, position, rotation }: Place & { rotation?: Components['rotation'] | undefined },
) {
  const { x, y } = toPixels(body.getPosition());
  const centre = centreOf(state);
  position.state.x = x - centre.x;
  position.state.y = y - centre.y;
  if (!rotation) return;
  rotation.state.rotation = -body.getAngle();
  rotation.setPivot(centre.x, centre.y);
}

function tellBoth(contact: Contact, tell: (own: Components['collidable'], other: Owner, body: Body) => void) {
  const bodies = [contact.getFixtureA().getBody(), contact.getFixtureB().getBody()] as const;
  const [a, b] = [ownerOf(bodies[0]), ownerOf(bodies[1])];
  if (!a.collidable || !b.collidable) return;
  tell(a.collidable, b, bodies[1]);
  tell(b.collidable, a, bodies[0]);
}

/** A world whose bodies hear what touches them, and how hard. */
export function createWorld(gravity: { x: number; y: number }) {
  const world = new World({ gravity: new Vec2(gravity) });
  world.on('begin-contact', (contact) =>
    tellBoth(contact, (own, other, body) =>
      own.state.contactStarts.push({
        otherCollideType: other.collidable?.state.collideType ?? '',
        otherBodyPosVec: body.getPosition().clone(),
        otherUserData: other.physics.userData,
      }),
    ),
  );
  world.on('post-solve', (contact, { normalImpulses: [impulseNormal = 0] }) =>
    tellBoth(contact, (own, other) =>
      own.state.impacts.push({ impulseNormal, otherUserData: other.physics.userData }),
    ),
  );
  return world;
}
