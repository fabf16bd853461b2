import { useCallback, useEffect, useRef } from 'react';

/**
 * Does what moves the page, but not while the client presses: a browser drops a press whose button has moved away from under it,
 * and what left a field may be a press on a button below it. Of what came up meanwhile, only the latest is done.
 */
export function useAfterPress() {
  /** Absent while nothing is pressed. */
  const next = useRef<() => void>(undefined);
  useEffect(() => {
    const begin = ({ button }: MouseEvent) => {
      if (button === 0) next.current ??= () => {}; // a menu or a drag can swallow the end of a press, but not what waits for it
    };
    const end = () => {
      const work = next.current;
      next.current = undefined;
      work?.();
    };
    const lift = () => void setTimeout(end); // the click comes first
    // Of a finger that has tapped, browsers tell as of a mouse.
    document.addEventListener('mousedown', begin, true);
    document.addEventListener('mouseup', lift, true);
    document.addEventListener('dragend', lift, true); // dragged text takes the "mouseup" along
    return () => {
      document.removeEventListener('mousedown', begin, true);
      document.removeEventListener('mouseup', lift, true);
      document.removeEventListener('dragend', lift, true);
    };
  }, []);
  return useCallback((work: () => void) => {
    if (next.current) next.current = work;
    else work();
  }, []);
}
