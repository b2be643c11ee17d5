import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { useKeepClear } from '@/_shared/design-system/components/sheet/sheetClearance';

/**
 * Keeps toasts above the foot of the open page, as the one with a disabled button's reason would cover that button.
 * Returns the `onLayout` of the foot's view.
 */
export function useKeepFootClear() {
  const [height, setHeight] = useState(0);
  useKeepClear(useIsFocused(), height, height);
  return ({ nativeEvent }: LayoutChangeEvent) => setHeight(nativeEvent.layout.height);
}
