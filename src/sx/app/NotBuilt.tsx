import { Link } from '../../app/router';
import { StillBeingMade, wayOn } from './StillBeingMade';

/** In place of a page that has no file yet. */
export default function NotBuilt({ name }: { name: string }) {
  return (
    <StillBeingMade name={name}>
      <h1>This page is still being made. Come back soon!</h1>
      <Link to="/sx/home" className={wayOn}>
        Missions
      </Link>
    </StillBeingMade>
  );
}
