import { useImperativeHandle, useRef, type ComponentRef } from 'react';
import { View } from 'react-native';
import { captureRef } from 'react-native-view-shot';
import type { CapturedViewProps } from './types';

/** Its content can be taken as a picture, just as it stands on the screen. */
export function CapturedView({ ref, children }: CapturedViewProps) {
  const view = useRef<ComponentRef<typeof View>>(null);
  useImperativeHandle(ref, () => ({ capture: () => captureRef(view, { format: 'jpg', quality: 0.9 }) }));
  return (
    <View ref={view} collapsable={false} style={{ flex: 1 }}>
      {children}
    </View>
  );
}
