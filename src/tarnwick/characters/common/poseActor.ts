import type { common } from '#art';
import { playOneOf } from '../../common/effects';
import type { AnimationOf, RoomArt, SkinOf } from '../../core/assets/art';
import type { AssetDescriptor } from '../../core/assets/assetDescriptors';
import { createPreload } from '../../core/assets/preloadSystem';
import { createSpine } from '../../core/componentFactories';
import type { SoundBitRequest } from '../../core/components/soundEffect';
import type { Context } from '../../core/context';
import { type ComponentType, defineSystem, defineTag } from '../../core/declare';
import { definePackage } from '../../core/definePackage';
import { isPictured, type PopupCharacter } from '../../popups';
import { type Played, playPose } from './playPose';

type SkeletonOf<Art extends RoomArt, Name extends string> = Art['skeletons'][Name];
type ByPose<Part> = Readonly<Record<string, Part>>;
type Heard<Sound> = Omit<SoundBitRequest, 'assetKey'> & { oneOf: readonly Sound[] };

type PoseActor<Art extends RoomArt, Name extends string, Move = AnimationOf<SkeletonOf<Art, Name>>> = {
  skeleton: Name;
  /** Asked when the character appears. */
  skin?: (context: Context, id: string) => SkinOf<SkeletonOf<Art, Name>>;
  /** The first move replaces what plays, the others follow. A pose without any changes nothing. */
  poses: ByPose<readonly Played<Move & string>[]>;
  /** Seconds in which one move passes into another. */
  fades?: readonly (readonly [from: Move, to: Move, seconds: number])[];
  sounds?: ByPose<readonly Heard<(keyof Art['sounds'] & string) | keyof typeof common.sounds>[]>;
  /** Whatever else comes with a pose. */
  effects?: ByPose<(context: Context, id: string) => void>;
  /** How popups picture it: while it looks over the edge of one, it does not stand on the stage, too. */
  portrait?: PopupCharacter;
  /** What an actor of several views brings along itself. */
  assets?: readonly AssetDescriptor[];
};

/**
 * A kind of character: whoever has the tag `kind` gets the skeleton, and acts out every pose that it is given. With its
 * art, as in `createPoseActor<typeof elder, 'elder'>`, a name that nobody makes does not compile.
 */
export function createPoseActor<Art extends RoomArt, Name extends keyof Art['skeletons'] & string>(
  kind: ComponentType,
  { skeleton, skin, poses, fades = [], sounds = {}, effects = {}, portrait, assets }: PoseActor<Art, Name>,
) {
  function appear(context: Context, id: string) {
    const { addComponent, getComponent } = context.engine.entityApi;
    addComponent(id, createSpine(skeleton));
    const spine = getComponent(id, 'spine');
    if (skin) spine.setSkin(skin(context, id));
    for (const [fromName, toName, duration] of fades) spine.setMix({ fromName, toName, duration });
  }

  const actor = (context: Context) =>
    defineSystem({
      id: `${kind}_actor`,
      singleton: [{ name: 'soundEffect', component: 'soundEffect' }],
      entities: [
        { name: 'actors', components: [kind, 'character', 'visible'] },
        { name: 'popups', components: ['popup'] },
      ],
      system({ actors, popups, soundEffect }) {
        for (const { id, character, visible } of actors) {
          if (portrait) visible.state.visible = !isPictured(popups, portrait);
          if (!character.state.initialised) appear(context, id);
          character.state.initialised = true;
          if (!character.state.updated) continue;
          character.state.updated = false;
          const { pose } = character.state;
          playPose(context.engine.entityApi.getComponent(id, 'spine'), pose, poses);
          for (const { oneOf, ...how } of sounds[pose] ?? []) playOneOf(soundEffect, oneOf, how);
          effects[pose]?.(context, id);
        }
      },
    });
  return definePackage({
    systems: [actor, ...(assets ? [createPreload(`${kind}_preload`, assets)] : [])],
    components: [defineTag(kind)],
  });
}
