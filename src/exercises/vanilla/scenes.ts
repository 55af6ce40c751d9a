import { exercises } from '#art';

const scenes = Object.values(exercises.images);

/** For an `ExerciseScene`: the next question lies in the next land. */
export const sceneOf = (questionIndex: number) => ({
  backgroundImage: `url("${scenes[questionIndex % scenes.length]}")`,
});
