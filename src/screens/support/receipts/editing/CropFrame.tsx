/*
 * Draws a crop frame over a picture and turns a finger's movement into a new crop area. The parent
 * owns `area`, whose sides are shares of the picture from 0 to 1. Touches come in screen points,
 * are divided by the shown size, and go out through `onChange`.
 */
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { usePanGesture } from 'react-native-gesture-handler';
import { scheduleOnRN } from 'react-native-worklets';
import { GestureArea } from '@/_shared/design-system/components/sliders/GestureArea';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { moveCorner, nearestCorner, type Corner, type CropArea } from './cropArea';

interface CropFrameProps {
  area: CropArea;
  onChange: (area: CropArea) => void;
  /** Of the picture on the screen. */
  width: number;
  height: number;
}

/** Lies over a picture: a finger takes the nearest corner of the frame with it. */
export function CropFrame({ area, onChange, width, height }: CropFrameProps) {
  // Chosen when a touch begins and kept until the next one, so that a drag across the middle
  // doesn't switch to another corner.
  const corner = useRef<Corner>(undefined);
  const grip = (x: number, y: number) => {
    // With the whole picture framed and shown 300 wide, a touch at x = 120 becomes 0.4. That is
    // nearer to the left side (0.4 away) than to the right (0.6 away).
    corner.current = nearestCorner(area, x / width, y / height);
  };
  const drag = (x: number, y: number) => {
    if (corner.current) onChange(moveCorner(area, corner.current, x / width, y / height));
  };
  const gesture = usePanGesture({
    onBegin: ({ x, y }) => {
      'worklet';
      // The gesture's callbacks run as worklets on the UI thread, while the ref and `onChange`
      // belong to the JavaScript thread, so the call is handed over.
      scheduleOnRN(grip, x, y);
    },
    onUpdate: ({ x, y }) => {
      'worklet';
      scheduleOnRN(drag, x, y);
    },
  });
  const place = {
    left: area.left * width,
    top: area.top * height,
    width: (area.right - area.left) * width,
    height: (area.bottom - area.top) * height,
  };
  return (
    <View style={StyleSheet.absoluteFill} testID="crop-frame">
      <GestureArea gesture={gesture} touchAction="none" style={{ width, height, overflow: 'hidden' }}>
        <View style={[styles.frame, place]}>
          {corners.map(({ name, ...at }) => (
            <View key={name} style={[styles.corner, at]} />
          ))}
        </View>
      </GestureArea>
    </View>
  );
}

const corners = [
  { name: 'start', top: -4, left: -4 },
  { name: 'end', top: -4, right: -4 },
  { name: 'footStart', bottom: -4, left: -4 },
  { name: 'footEnd', bottom: -4, right: -4 },
];

const styles = StyleSheet.create({
  // The shadow darkens what is cut off.
  frame: {
    position: 'absolute',
    borderWidth: 2,
    borderColor: colors.solidWhite,
    boxShadow: '0 0 0 2000px rgba(0, 0, 0, 0.55)',
  },
  corner: { position: 'absolute', width: 20, height: 20, borderRadius: 10, backgroundColor: colors.solidWhite },
});
