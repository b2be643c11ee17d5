import { useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { box } from '@/media/icons/model/shapes';
import { QrCodeMaskNew } from './QrCodeMaskNew';
import { Shade } from './Shade';

interface QrCodeScannerMaskProps {
  /** The side of the window. */
  size?: number;
  /** Stands below the window. */
  children?: ReactNode;
}

/** Lies over the picture of a camera that reads QR codes: the code belongs into its window. */
export function QrCodeScannerMask({ size = 242, children }: QrCodeScannerMaskProps) {
  const [area, setArea] = useState<{ width: number; height: number }>();
  const [x, y] = area ? [(area.width - size) / 2, (area.height - size) / 2] : [0, 0];
  return (
    <View style={styles.layer} onLayout={({ nativeEvent }) => setArea(nativeEvent.layout)}>
      {area && (
        <>
          <Shade {...area} hole={box(x, y, size, size, 10)} />
          <QrCodeMaskNew width={size} height={size} style={{ position: 'absolute', left: x, top: y }} />
          <View style={[styles.below, { top: y + size }]}>{children}</View>
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  below: { position: 'absolute', right: 0, left: 0, alignItems: 'center', padding: 24 },
});
