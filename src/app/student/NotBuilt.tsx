import { ErrorScene, errorButton } from '../errors';
import { errorPictures } from '../errors/pictures';
import { Link } from '../router';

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
