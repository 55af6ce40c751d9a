import { useEffect, useState } from 'react';
import planet from './icons/planet.svg';
import { block } from './style';

const spinnerStyle = block(
  'spinner',
  () => `
  .Spinner { display: flex; align-items: center; justify-content: center; width: 100%; min-height: 120px; height: 100%; }
  .Spinner-smallGlobe { width: 64px; height: 64px; animation: spinnerRock 1.6s ease-in-out infinite alternate; }
  @keyframes spinnerRock { from { transform: rotate(-14deg); } to { transform: translateY(-6px) rotate(14deg); } }
  @media (prefers-reduced-motion: reduce) { .Spinner-smallGlobe { animation: none; } }`,
);
const QUICK_WAIT_MS = 100;

/** One spinner may follow another in the same wait: the planet then stays. */
let shownCount = 0;
let goneAt = Number.NEGATIVE_INFINITY;
const goesOn = () => shownCount > 0 || performance.now() - goneAt < QUICK_WAIT_MS;

/** A small planet, for waits long enough to be noticed. */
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
  return (
    <div className="Spinner">{show && <img className="Spinner-smallGlobe" src={planet} alt="Loading" />}</div>
  );
}
