import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { Cover } from './Cover';
import { exchange } from './exchange';
import { usePushes } from './pushes';

/** Who presses sooner hasn't seen what is there, and meant what was there before. */
const UNSEEN_MS = 300;

/**
 * Whether what has just appeared can have been seen. For a button that does something else when `state` changes, such as
 * a power switch: until then it lies under a `Cover`, and also ignores presses, since on a phone a finger that came down
 * before the `Cover` was there still presses it. While there's no button, `state` is null.
 */
export function useIsSeen(state: boolean | null = true) {
  const [seen, setSeen] = useState<typeof state>();
  useEffect(() => {
    let isOver = false;
    // An update that has to wait for the end of a press may come after a later one.
    const show = () => setTimeout(exchange, UNSEEN_MS, () => isOver || setSeen(state));
    // What is new is drawn at the end of the first frame, which may take long.
    requestAnimationFrame(() => requestAnimationFrame(show));
    return () => void (isOver = true);
  }, [state]);
  return seen === state;
}

/**
 * Covers what has just appeared until it can have been seen. It appears with it, as the last child of the same parent.
 */
export const Shield = () => !useIsSeen() && <Cover />;

/** The same for a page or a tab, also when it comes back into sight, and when something in it has moved the rest. */
export function PageShield() {
  const pushes = usePushes();
  return useIsFocused() && <Shield key={pushes} />;
}
