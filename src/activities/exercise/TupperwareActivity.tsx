import { useSendXapi } from '../../app/events';
import { bookPieces } from '../../exercises/books';
import { TupperwareRenderer } from '../../exercises/document';
import { oneByOneComponents } from '../../exercises/one_by_one';
import { skilfulPieces } from '../../exercises/skilful';
import { vanillaComponents } from '../../exercises/vanilla';
import type { PlayerProps, TupperwareLayout } from '../common';
import { ExerciseHost } from './ExerciseHost';

/** Every piece that an exercise's document can name. */
const components = { ...vanillaComponents, ...oneByOneComponents, ...bookPieces, ...skilfulPieces };

type Props = Omit<PlayerProps, 'onSendXapi'> & { layout: TupperwareLayout };

/** Plays the exercise whose document the activity brings. */
export default function TupperwareActivity(props: Props) {
  const { tupperwareDoc } = props.state;
  return (
    <ExerciseHost {...props} onSendXapi={useSendXapi()}>
      {tupperwareDoc && <TupperwareRenderer data={tupperwareDoc} components={components} />}
    </ExerciseHost>
  );
}
