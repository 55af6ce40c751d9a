import { ErrorScene, errorButton } from '../../app/errors';
import { errorPictures } from '../../app/errors/pictures';
import { Link } from '../../app/router';

/** In place of a page that has no file yet. */
export const NotBuilt = () => (
  <ErrorScene
    buttons={
      <Link to="/sx/home" className={errorButton}>
        <img src={errorPictures.missions} alt="" />
        Missions
      </Link>
    }
  >
    <h1>This page is still being made. Come back soon!</h1>
  </ErrorScene>
);
