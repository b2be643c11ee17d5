import { useEffect, useRef, useState } from 'react';

/** Which of a page's drawers and questions is open: one at most. */
export function useOverlays<Name extends string>(pauseMs: number) {
  const [shown, setShown] = useState<Name>();
  // Each opening has its number: as a key, it lets a drawer begin afresh, and slide out as it was.
  const [opening, setOpening] = useState(0);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  function close() {
    clearTimeout(timer.current);
    setShown(undefined);
  }
  function open(name: Name) {
    clearTimeout(timer.current);
    setShown(name);
    setOpening((count) => count + 1);
  }
  /** The open one has time to leave first. */
  function passTo(name: Name) {
    close();
    timer.current = setTimeout(() => open(name), pauseMs);
  }
  return { shown, opening, open, close, passTo };
}
