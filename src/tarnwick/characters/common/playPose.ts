type Played = { anim: string; loop?: boolean };

/** Plays the animations of the character's pose on the first track; a pose without any changes nothing. */
export function playPose(
  spine: Components['spine'],
  character: Components['character'],
  animations: Record<string, readonly Played[]>,
) {
  const { pose } = character.state;
  if (!Object.hasOwn(animations, pose)) return;
  animations[pose]?.forEach((played, index) => {
    if (index === 0) spine.setAnimation(played);
    else spine.addAnimation(played);
  });
}
