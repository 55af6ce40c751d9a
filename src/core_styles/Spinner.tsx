import { useEffect, useState } from 'react';
import globe from './icons/globe.svg';
import { block } from './style';

const spinnerStyle = block(
  'spinner',
  () => `
  .Spinner { display: flex; align-items: center; justify-content: center; width: 100%; min-height: 120px; height: 100%; }
  .Spinner-smallGlobe { width: 64px; height: 64px; animation: spinnerTurn 2s linear infinite; }
  @keyframes spinnerTurn { to { transform: rotate(1turn); } }
  @media (prefers-reduced-motion: reduce) { .Spinner-smallGlobe { animation: none; } }`,
);
const QUICK_WAIT_MS = 100;
const TURN_MS = 2000;

/** One spinner may follow another in the same wait, and the first follows the site's own: the globe then stays. */
let shownCount = 0;
let goneAt = Number.POSITIVE_INFINITY;
const goesOn = () => shownCount > 0 || performance.now() - goneAt < QUICK_WAIT_MS;

function Globe() {
  const [turnedSoFar] = useState(() => ({ animationDelay: `-${performance.now() % TURN_MS}ms` }));
  return <img className="Spinner-smallGlobe" src={globe} alt="Loading" style={turnedSoFar} />;
}

/** A small globe, for waits long enough to be noticed. */
export function Spinner() {
  spinnerStyle.useGlobal();
  const [show, setShow] = useState(goesOn);
  useEffect(() => {
    const timer = setTimeout(() => setShow(true), QUICK_WAIT_MS);
    return () => clearTimeout(timer);
  }, []);
  useEffect(() => {
    if (!show) return;
    shownCount += 1;
    return () => {
      shownCount -= 1;
      goneAt = performance.now();
    };
  }, [show]);
  return <div className="Spinner">{show && <Globe />}</div>;
}
