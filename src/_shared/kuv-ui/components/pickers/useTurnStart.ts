import { useState } from 'react';
import { shallowEqual } from 'react-redux';

/**
 * For wheels that limit each other, such as those of a date. Returns from where a turn of one wheel starts. While it's
 * the only one that is turned, that's what stood there before its first turn: a year that passes by may move day and
 * month, but they come back with the next one.
 *
 * @param turned What stands there if, in the earlier values, this wheel had been turned to where it stands now.
 */
export function useTurnStart<Shown, Name = void>(shown: Shown, turned: (earlier: Shown, wheel: Name) => Shown) {
  const [earlier, setEarlier] = useState(shown);
  return (wheel: Name) => {
    const start = shallowEqual(turned(earlier, wheel), shown) ? earlier : shown;
    setEarlier(start);
    return start;
  };
}
