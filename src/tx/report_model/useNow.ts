import { DateTime } from 'luxon';
import { useEffect, useRef, useState } from 'react';

const today = () => DateTime.now().toISODate();
const MINUTE = 60_000;

/** Calls at the beginning of each day, and at the latest when somebody looks: a page may stay open over a weekend. */
export function useNewDay(onNewDay: () => void) {
  const latest = useRef(onNewDay);
  latest.current = onNewDay;
  useEffect(() => {
    let day = today();
    function look() {
      if (today() === day) return;
      day = today();
      latest.current();
    }
    const timer = setInterval(look, MINUTE);
    document.addEventListener('visibilitychange', look);
    return () => {
      clearInterval(timer);
      document.removeEventListener('visibilitychange', look);
    };
  }, []);
}

/** When the page was opened, or the day began that has begun since. */
export function useNow() {
  const [now, setNow] = useState(() => DateTime.now());
  useNewDay(() => setNow(DateTime.now()));
  return now;
}
