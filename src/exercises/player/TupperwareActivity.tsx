import { useSendXapi } from '../../app/events';
import type { PlayerProps, TupperwareLayout } from '../activity';
import { bookPieces } from '../books';
import { TupperwareRenderer } from '../document';
import { oneByOneComponents } from '../one_by_one';
import { skilfulPieces } from '../skilful';
import { vanillaComponents } from '../vanilla';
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
