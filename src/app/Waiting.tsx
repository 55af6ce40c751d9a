import { type ComponentProps, type ReactNode, useEffect, useState } from 'react';
import { Spinner } from '../core_styles/Spinner';
import { css } from '../core_styles/style';
import { defaultFonts } from '../core_styles/theme';

const LONG_WAIT_MS = 10_000;

const layer = css({ position: 'absolute', inset: 0 });
const notice = css({
  position: 'absolute',
  left: '50%',
  bottom: '12%',
  transform: 'translateX(-50%)',
  width: 'min(480px, 90%)',
  padding: 20,
  borderRadius: 22,
  background: 'white',
  boxShadow: '0 4px 20px rgba(6, 44, 69, 0.3)',
  color: '#062C45',
  font: `bold 18px/1.4 ${defaultFonts}`,
  textAlign: 'center',
});
const button = css({
  margin: '14px 8px 0',
  padding: '10px 28px',
  border: 0,
  borderRadius: 24,
  background: '#0077B3',
  color: 'white',
  font: 'inherit',
  cursor: 'pointer',
});

/** A word to whoever waits. */
export const Notice = ({ children }: { children: ReactNode }) => (
  <div className={notice} role="status">
    {children}
  </div>
);

export const NoticeButton = (props: Pick<ComponentProps<'button'>, 'children' | 'onClick'>) => (
  <button type="button" className={button} {...props} />
);

type Wait = {
  /** What else may be the cause. */
  hint?: string;
  onLeave?: () => void;
};

/** Nothing at first; when the service takes long, what to do about it. */
export function SlowNotice({ hint, onLeave }: Wait) {
  const [isLong, setIsLong] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsLong(true), LONG_WAIT_MS);
    return () => clearTimeout(timer);
  }, []);
  if (!isLong) return null;
  return (
    <Notice>
      This is taking longer than usual. Check that you are connected to the internet, then try again. {hint}
      <br />
      <NoticeButton onClick={() => window.location.reload()}>Try again</NoticeButton>
      {onLeave && <NoticeButton onClick={onLeave}>Back</NoticeButton>}
    </Notice>
  );
}

/** In a page's place while its code loads. */
export const Waiting = (wait: Wait) => (
  <div className={layer}>
    <Spinner />
    <SlowNotice {...wait} />
  </div>
);
