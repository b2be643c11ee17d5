/*
 * Lets a person drag out a rectangle over the preview and hands the result to `onSelect`. The
 * gesture callbacks are worklets on the UI thread: they keep the starting point in a shared value,
 * and send each new area to the React thread, where state redraws the rectangle.
 */
import { useState } from 'react';
import { StyleSheet, View, useWindowDimensions } from 'react-native';
import { GestureDetector, usePanGesture } from 'react-native-gesture-handler';
import { useSharedValue } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { rightOffsetOf } from './model/screenBands';

export interface DraggedArea {
  /** The start of the drag. */
  x: number;
  y: number;
  /** Negative when it was dragged to the left. */
  w: number;
  /**
   * Negative when it was dragged upwards. The drawn height then stops at 0, but `onSelect` still
   * gets the negative value.
   */
  h: number;
}

interface DragRectangleProps {
  /** Called when the finger lifts. */
  onSelect: (area: DraggedArea) => void;
}

/** An overlay on the camera's preview, to mark a part of it by dragging. */
export function DragRectangle({ onSelect }: DragRectangleProps) {
  const { width } = useWindowDimensions();
  const [area, setArea] = useState<DraggedArea>();

  // A shared value and not state, because worklets write and read it between renders.
  const begin = useSharedValue({ x: 0, y: 0 });
  // Keeps the start and gives signed sizes: from (200, 100) to (150, 180) is x 200, y 100, w -50,
  // h 80.
  const areaTo = (x: number, y: number): DraggedArea => {
    'worklet';
    const from = begin.get();
    return { ...from, w: x - from.x, h: y - from.y };
  };

  const gesture = usePanGesture({
    onBegin: ({ x, y }) => {
      'worklet';
      begin.set({ x, y });
    },
    onUpdate: ({ x, y }) => {
      'worklet';
      scheduleOnRN(setArea, areaTo(x, y));
    },
    // A cancelled gesture selects nothing. `area` isn't cleared here, so the last rectangle stays
    // visible until another drag updates it.
    onDeactivate: ({ x, y, canceled }) => {
      'worklet';
      if (!canceled) scheduleOnRN(onSelect, areaTo(x, y));
    },
  });

  // For a drag to the left the rectangle is anchored by its right side, so that it grows away from
  // the start. `collapsable={false}` keeps a native view for the detector to attach to, and
  // `touchAction="none"` stops a browser from scrolling instead.
  return (
    <GestureDetector gesture={gesture} touchAction="none">
      <View collapsable={false} testID="drag-layer" style={styles.layer}>
        {area && (
          <View
            testID="drag-rectangle"
            style={[
              styles.rectangle,
              { top: area.y, width: Math.abs(area.w), height: Math.max(0, area.h) },
              area.w < 0 ? { right: rightOffsetOf(area.x, width) } : { left: area.x },
            ]}
          />
        )}
      </View>
    </GestureDetector>
  );
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, zIndex: 1000 },
  rectangle: {
    position: 'absolute',
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 6,
    borderColor: 'rgba(10,100,139, 0.7)',
    backgroundColor: 'rgba(10,100,139, 0.25)',
  },
});
