import { NavigationContext } from '@react-navigation/native';
import { use, useLayoutEffect } from 'react';
import { notePush } from './pushes';

/** A page that keeps moving takes presses again after this time: somebody may have to stop the appliance. */
const LONGEST_MS = 2000;
/** After this time without a move the next one counts as a new one. */
const REST_MS = 1000;

let first = 0;
let last = 0;

function isLasting() {
  const now = Date.now();
  if (now - last > REST_MS) first = now;
  last = now;
  return now - first > LONGEST_MS;
}

/**
 * For what comes and goes by itself above something that can be pressed, such as a note. Its page then takes no presses
 * until the move can have been seen. `content` is what its height follows from, and undefined while it isn't there.
 */
export function usePushesPage(content: string | undefined) {
  const navigation = use(NavigationContext);
  useLayoutEffect(() => {
    if (content === undefined) return;
    function push() {
      // On a page that is covered or has been left, nobody is about to press anything.
      if (navigation?.isFocused() === false || isLasting()) return;
      notePush();
    }
    push();
    return push;
  }, [navigation, content]);
}
