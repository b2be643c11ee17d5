/*
 * Moves an absolutely positioned row by a transform worked out from shared values, and writes the
 * row's measured height back into `heights`, from which the resting positions are computed.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle, withTiming } from 'react-native-reanimated';
import { topOfRow } from '../../model/rowPlaces';
import type { RowDrag } from './useRowDrag';

interface DraggableRowProps {
  rowKey: string;
  gap: number;
  drag: Pick<RowDrag, 'places' | 'heights' | 'held' | 'top'>;
  children: ReactNode;
}

/** Positions a row by the current order, or by the finger while it's being dragged. */
export function DraggableRow({ rowKey, gap, drag, children }: DraggableRowProps) {
  const { places, heights, held, top } = drag;
  const place = useAnimatedStyle(() => {
    const { key } = held.get();
    // The held row follows `top` without easing, and its higher `zIndex` keeps it above the rows
    // it passes.
    if (key === rowKey) return { zIndex: 1, transform: [{ translateY: top.get() }] };
    const resting = topOfRow(places.get(), heights.get(), gap, rowKey);
    // Other rows glide to their place only while some row is held. Otherwise they jump, so the
    // first measurements don't set off an animation.
    return { zIndex: 0, transform: [{ translateY: key ? withTiming(resting, { duration: 150 }) : resting }] };
  });
  return (
    <Animated.View
      role="listitem"
      style={[styles.row, place]}
      onLayout={(event) => {
        const { height } = event.nativeEvent.layout;
        // Merges into the latest value, because all rows share this record and one row's height
        // must not wipe out another's.
        heights.modify((known) => {
          'worklet';
          return { ...known, [rowKey]: height };
        });
      }}
    >
      {children}
    </Animated.View>
  );
}

const styles = StyleSheet.create({ row: { position: 'absolute', left: 0, right: 0 } });
