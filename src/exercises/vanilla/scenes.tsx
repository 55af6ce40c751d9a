import { exercises } from '#art';

const PLACES = ['castle', 'sea', 'forest', 'moon', 'desert', 'ice'] as const;
type Picture = keyof typeof exercises.images;

const placeOf = (questionIndex: number) => PLACES[questionIndex % PLACES.length] ?? PLACES[0];
const background = (picture: Picture) => ({ backgroundImage: `url("${exercises.images[picture]}")` });

/** For an `ExerciseScene`: the next question lies in the next land. */
export const sceneOf = (questionIndex: number) => background(placeOf(questionIndex));

/** Last in an `ExerciseScene`: who lives there shows as a whole, under the paper or beside it, or not at all. */
export const SceneFigures = ({ questionIndex }: { questionIndex: number }) => (
  <div className="SceneFigures">
    <div className="SceneFigures-home" style={background(`${placeOf(questionIndex)}Home`)} />
    <div className="SceneFigures-hero" style={background(`${placeOf(questionIndex)}Hero`)} />
  </div>
);
