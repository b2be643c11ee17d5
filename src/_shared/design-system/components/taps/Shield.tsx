import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { Cover } from './Cover';
import { exchange } from './exchange';

/** Who presses sooner hasn't seen what is there, and meant what was there before. */
const UNSEEN_MS = 300;

/**
 * Covers what has just appeared until it can have been seen. It appears with it, as the last child of the same parent.
 */
export function Shield() {
  const [isSeen, setIsSeen] = useState(false);
  useEffect(() => {
    const show = () => setTimeout(exchange, UNSEEN_MS, () => setIsSeen(true));
    // What is new is drawn at the end of the first frame, which may take long.
    requestAnimationFrame(() => requestAnimationFrame(show));
  }, []);
  return !isSeen && <Cover />;
}

/** The same for a page or a tab, also when it comes back into sight. */
export const PageShield = () => useIsFocused() && <Shield />;
