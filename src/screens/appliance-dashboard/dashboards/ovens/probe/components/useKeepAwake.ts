import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { keepAwake } from '@/platform/keep-awake/keepAwake';

/** The screen stays on while the page is in sight. */
export function useKeepAwake(isWanted = true) {
  const isOn = useIsFocused() && isWanted;
  useEffect(() => (isOn ? keepAwake() : undefined), [isOn]);
}
