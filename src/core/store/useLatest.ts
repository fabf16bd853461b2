import { useCallback, useLayoutEffect, useRef } from 'react';

/**
 * The same function for good, which does what the last drawing of the screen would do. For whoever calls back late: a page
 * that was opened from here, or an answer. By then the client may have chosen another member or account.
 */
export function useLatest<Given extends unknown[], Result>(work: (...given: Given) => Result) {
  const latest = useRef(work);
  useLayoutEffect(() => void (latest.current = work));
  return useCallback((...given: Given) => latest.current(...given), []);
}
