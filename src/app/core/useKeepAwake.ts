import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { keepAwake } from '@/platform/keep-awake/keepAwake';

/** Keeps the screen on while the page is focused. */
export function useKeepAwake(isWanted = true) {
  const isOn = useIsFocused() && isWanted;
  useEffect(() => (isOn ? keepAwake() : undefined), [isOn]);
}
