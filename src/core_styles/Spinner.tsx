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

/** One spinner may follow another, or the site's own, in the same wait: the globe then stays, and turns on. */
let shownCount = 0;
let goneAt = Number.NEGATIVE_INFINITY;
const turnedSoFar = () => ({ animationDelay: `-${performance.now() % TURN_MS}ms` });
const goesOn = () => shownCount > 0 || performance.now() - goneAt < QUICK_WAIT_MS;

/** A small globe, for waits long enough to be noticed. */
export function Spinner() {
  spinnerStyle.useGlobal();
  const [show, setShow] = useState(goesOn);
  const [turn] = useState(turnedSoFar);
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
  return (
    <div className="Spinner">
      {show && <img className="Spinner-smallGlobe" src={globe} alt="Loading" style={turn} />}
    </div>
  );
}
