import { useImperativeHandle, useRef, type ComponentRef } from 'react';
import { View } from 'react-native';
import { captureRef } from 'react-native-view-shot';
import type { CapturedViewProps } from './types';

/** A container whose content can be captured as a picture, exactly as it's shown. */
export function CapturedView({ ref, children }: CapturedViewProps) {
  const view = useRef<ComponentRef<typeof View>>(null);
  useImperativeHandle(ref, () => ({ capture: () => captureRef(view, { format: 'jpg', quality: 0.9 }) }));
  return (
    <View ref={view} collapsable={false} style={{ flex: 1 }}>
      {children}
    </View>
  );
}
