import { useMemo, useRef, useState } from 'react';
import { TarnwickLauncher } from '../../app/engineView';
import { EngineFailure, ErrorKind, useErrorModal } from '../../app/errors';
import { ModalDialog } from '../../core_styles/ModalDialog';
import { Spinner } from '../../core_styles/Spinner';
import { css, keyframes } from '../../core_styles/style';
import { labelOf } from './chestBoxes';
import type { ChestReward } from './collectionsQueries';

const appear = keyframes({ from: { opacity: 0 } });
const night = css({
  overflow: 'hidden',
  background: 'rgba(8, 22, 64, 0.8)',
  animation: `${appear} 600ms`,
  '&::backdrop': { background: 'none' },
});
const waiting = css({ position: 'absolute', inset: 0 });

type Props = {
  chest: ChestReward;
  /** The chest can be seen. */
  onReady: () => void;
  /** Its lid opens: what it holds is the student's. */
  onAccepted: () => void;
  onLeave: (how: { isOpened: boolean; to?: 'shop' }) => void;
};

/** The lights go out over the page, and one chest waits to be opened. */
export function ChestOverlay({ chest, onReady, onAccepted, onLeave }: Props) {
  const [isReady, setIsReady] = useState(false);
  const isOpened = useRef(false);
  const { onSetError } = useErrorModal();
  const props = useMemo(() => ({ ...labelOf(chest), chest: chest.rarity, items: chest.items }), [chest]);
  const leave = () => onLeave({ isOpened: isOpened.current });
  return (
    <ModalDialog className={night} label="Your chest" onClose={leave}>
      {!isReady && (
        <div className={waiting}>
          <Spinner />
        </div>
      )}
      <TarnwickLauncher
        view="chestOpen"
        transparent="true"
        props={props}
        onDispatch={{
          onRewardReady() {
            setIsReady(true);
            onReady();
          },
          onRewardAccepted() {
            isOpened.current = true;
            onAccepted();
          },
          onRewardCancelled: leave,
          onExit: leave,
          onGoToMyAvatar: () => onLeave({ isOpened: true, to: 'shop' }),
          onFailed(failure: EngineFailure.EngineFailureReport) {
            leave();
            onSetError(EngineFailure.makeError(ErrorKind.UnknownError, failure));
          },
        }}
      />
    </ModalDialog>
  );
}
