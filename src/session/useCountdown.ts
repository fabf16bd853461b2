import { useEffect, useState } from 'react';

const two = (number: number) => String(number).padStart(2, '0');

/**
 * Seconds until a code may be sent again, as "00:59"; nothing once they are over. It goes by the clock: timers stand
 * still while the client reads the code in another app.
 */
export function useCountdown(initial?: number) {
  const endAfter = (seconds: number) => Date.now() + seconds * 1000;
  const [end, setEnd] = useState(() => (initial === undefined ? undefined : endAfter(initial)));
  const [now, setNow] = useState(Date.now);

  useEffect(() => {
    if (end === undefined) return;
    const timer = setInterval(() => (Date.now() < end ? setNow(Date.now()) : setEnd(undefined)), 250);
    return () => clearInterval(timer);
  }, [end]);

  const left = end === undefined ? 0 : Math.max(0, Math.ceil((end - now) / 1000));
  return {
    left: end === undefined ? undefined : `${two(Math.floor(left / 60))}:${two(left % 60)}`,
    start: (seconds: number) => {
      setNow(Date.now());
      setEnd(endAfter(seconds));
    },
  };
}
