import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';

/** The value as it was when the page was last in sight: a hidden list prepares nothing anew. */
export function useWhileFocused<Value>(value: Value): Value {
  const isFocused = useIsFocused();
  const [held, setHeld] = useState(value);
  if (isFocused && held !== value) setHeld(value);
  return isFocused ? value : held;
}
