import { useEffect, useRef, useState } from 'react';

/** Tracks which of a page's drawers and dialogs is open. There is at most one. */
export function useOverlays<Name extends string>(pauseMs: number) {
  const [shown, setShown] = useState<Name>();
  // A number per opening, used as key: it resets the drawer's state on opening, but not during the closing animation.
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
  /** Closes the open one first, and waits for its animation. */
  function passTo(name: Name) {
    close();
    timer.current = setTimeout(() => open(name), pauseMs);
  }
  return { shown, opening, open, close, passTo };
}
