import { useState } from 'react';
import { EngineScene } from '../../app/engineView';
import { ErrorKind } from '../../app/errors';
import { StudentCallbacks } from '../../app/session';
import { SlowNotice, Waiting } from '../../app/Waiting';
import { type DiagnosticResult, useAnswers } from './answers';
import { type Params, useEvents, useStart, useVocals } from './useDiagnostic';

type TestProps = {
  params: Params;
  vocals: NonNullable<ReturnType<typeof useVocals>>;
  onAnswer(result: DiagnosticResult): void;
};

const doNothing = () => {};

/** The words come as pushes alone. */
const BLOCKED = 'If the test never opens, tell your teacher: your school’s network must allow WebSockets.';

function RunningTest({ params, vocals, onAnswer }: TestProps) {
  const { onDiagnosticTerminated, onExit } = StudentCallbacks.Diagnostics.use();
  const start = useStart(params);
  const { props, lastWordId } = useEvents(params, vocals);
  const [answeredId, setAnsweredId] = useState<string>();
  if (!props) return <Waiting hint={BLOCKED} onLeave={onExit} />;
  const takeAnswer = (result: DiagnosticResult) => {
    onAnswer(result);
    setAnsweredId(result.id);
  };
  const callbacks = {
    onActivityReady: doNothing,
    onActivityStarted: doNothing,
    onQuestionStarted: doNothing,
    onQuestionPassed: takeAnswer,
    onQuestionFailed: takeAnswer,
    onActivityPaused: doNothing,
    onActivityResumed: doNothing,
    onActivityReachedEnd: onDiagnosticTerminated,
    onRetry: start,
    ...(onExit && { onExit }), // without it the view has no way out to offer
  };
  return (
    <>
      <EngineScene view="sd" props={props} callbacks={callbacks} errorKind={ErrorKind.UnknownError} />
      {answeredId !== undefined && answeredId === lastWordId && <SlowNotice />}
    </>
  );
}

type Props = { params: Params };

function Visit({ params }: Props) {
  const vocals = useVocals(params);
  const { areEarlierSent, send } = useAnswers(params.userId);
  if (!vocals || !areEarlierSent) return <Waiting />;
  const onAnswer = (result: DiagnosticResult) => send(params.studentDiagnosticId, result);
  return <RunningTest params={params} vocals={vocals} onAnswer={onAnswer} />;
}

/** The placement test: the service sends words while the student spells, and says when it has heard enough. */
export default function Diagnostic({ params }: Props) {
  return <Visit key={params.studentDiagnosticId} params={params} />;
}
