import { useEffect, useState } from 'react';

const two = (number: number) => String(number).padStart(2, '0');

/**
 * Seconds until a code may be sent again, as "00:59"; nothing once they are over. It goes by the clock: timers stand
 * still while the client reads the code in another app.
 */
export function useCountdown(initial?: number) {
  const [since, setSince] = useState(Date.now);
  const [seconds, setSeconds] = useState(initial);
  const [left, setLeft] = useState(initial ?? 0);

  useEffect(() => {
    if (seconds === undefined) return;
    const timer = setInterval(() => {
      const rest = Math.ceil(seconds - (Date.now() - since) / 1000);
      // More than at the start: the clock was put back, perhaps by hours.
      if (rest <= 0 || rest > seconds) setSeconds(undefined);
      else setLeft(rest);
    }, 250);
    return () => clearInterval(timer);
  }, [seconds, since]);

  return {
    left: seconds === undefined ? undefined : `${two(Math.floor(left / 60))}:${two(left % 60)}`,
    start(length: number) {
      setSince(Date.now());
      setSeconds(length);
      setLeft(length);
    },
  };
}
