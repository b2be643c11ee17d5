/*
 * Lays out texts and a large bottle side by side. The bottle is positioned absolutely and ignores
 * touches, so controls that it overlaps can still be pressed.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { WineBottle } from '@/services/model/records/wineRecords';
import { WineBottleImage } from './WineBottleImage';

interface WineHeadProps {
  wine: Partial<Pick<WineBottle, 'image' | 'type'>>;
  children?: ReactNode;
}

/**
 * The width is half the height, as `WineBottleImage` makes its pictures. As the absolute bottle
 * adds nothing to the layout's height, the same height is the row's minimum.
 */
const BOTTLE = { width: 180, height: 360 };

/** A wine's bottle, which extends beyond the page's edge, with the children beside it. */
export const WineHead = ({ wine, children }: WineHeadProps) => (
  <View style={styles.head}>
    <View style={styles.texts}>{children}</View>
    <View style={[styles.bottle, !wine.type && !wine.image && styles.unknown]}>
      <WineBottleImage image={wine.image} type={wine.type} height={BOTTLE.height} />
    </View>
  </View>
);

const styles = StyleSheet.create({
  head: { flexDirection: 'row', minHeight: BOTTLE.height, overflow: 'visible' },
  texts: { width: '60%', gap: 16 },
  bottle: { position: 'absolute', top: 0, end: -50, width: BOTTLE.width, alignItems: 'center', pointerEvents: 'none' },
  unknown: { opacity: 0.25 },
});
