import { useSendXapi } from '../../app/events';
import type { PlayerProps } from '../common';
import { ExerciseHost } from '../exercise/ExerciseHost';
import { SpellTestPage } from './SpellTest';

/** Plays the spelling test whose words the activity brings. */
export default function SpellTestActivity(props: Omit<PlayerProps, 'onSendXapi'>) {
  const { wordList } = props.state;
  return (
    <ExerciseHost {...props} onSendXapi={useSendXapi()} layout="Vanilla">
      {wordList && <SpellTestPage wordList={wordList} />}
    </ExerciseHost>
  );
}
