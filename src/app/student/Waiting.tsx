import { SlowNotice } from '../../core_styles/SlowNotice';
import { Spinner } from '../../core_styles/Spinner';
import { css } from '../../core_styles/style';

const layer = css({ position: 'absolute', inset: 0 });

/** In a page's place while its code loads. */
export const Waiting = () => (
  <div className={layer}>
    <Spinner />
    <SlowNotice />
  </div>
);
