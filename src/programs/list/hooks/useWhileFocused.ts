import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';

/** The value from when the page was last focused, so that a hidden list doesn't re-render. */
export function useWhileFocused<Value>(value: Value): Value {
  const isFocused = useIsFocused();
  const [held, setHeld] = useState(value);
  if (isFocused && held !== value) setHeld(value);
  return isFocused ? value : held;
}
