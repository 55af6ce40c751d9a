import { Link } from '../../app/router';
import { css } from '../../core_styles/style';
import { colours } from '../theme';
import { pageToUrl } from './teacherPage';

const panel = css({
  padding: '64px 24px',
  background: colours.lightBlueBg,
  textAlign: 'center',
  '& h1': { marginBottom: 16 },
});

/** In place of a page that has no file yet. */
export const NotBuilt = () => (
  <section className={panel}>
    <h1>This page is still being made</h1>
    <p>
      Come back soon! Until then, <Link to={pageToUrl({ name: 'Home' })}>Mission Progress</Link> shows how
      your students are doing.
    </p>
  </section>
);
