import { useNavigation } from '@react-navigation/native';
import { useChange } from '@/_shared/blocks/change/useChange';

/** A change after whose success the page is left, unless the person has opened another one above it meanwhile. */
export function useOperation() {
  const { submit, ...progress } = useChange();
  const { isFocused } = useNavigation();
  return {
    ...progress,
    runAndLeave: (change: Parameters<typeof submit>[0], leave: () => void) =>
      submit(change, () => isFocused() && leave()),
  };
}
