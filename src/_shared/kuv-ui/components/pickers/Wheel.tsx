import { useRef, useState } from 'react';
import { StyleSheet, View, type GestureResponderEvent, type StyleProp, type ViewStyle } from 'react-native';
import Animated from 'react-native-reanimated';
import { Adjustable } from '@/_shared/design-system/components/sliders/Adjustable';
import { useSystemFontScale } from '@/_shared/design-system/components/useSystemFontScale';
import { placeInData } from './model/slotMachineData';
import type { WheelItem } from './model/WheelItem';
import { useWheelScroll } from './useWheelScroll';
import { WheelMiddle } from './WheelMiddle';
import { WheelRow, type WheelTextSizes } from './WheelRow';

export interface WheelProps<Value> {
  data: readonly WheelItem<Value>[];
  /** For a value that isn't in the list, the closest number is shown. */
  value?: Value;
  /** Called with the selected value when the wheel has stopped. */
  onChange: (value: Value) => void;
  accessibilityLabel: string;
  /** Beside the value. */
  unit?: string;
  rowHeight?: number;
  /** The height of the visible part. */
  height?: number;
  textSizes?: WheelTextSizes;
  style?: StyleProp<ViewStyle>;
}

/** The number of rows rendered above and below the middle. */
const ROWS_DRAWN = 10;
/** A touch that moves less than this is a tap. */
const TAP = 6;
/** The spacing between the texts of two wheels. */
const AIR = 8;
const SIZES: WheelTextSizes = { chosen: 48, other: 28 };

/** The wheel of all pickers: a scrolling list with the selected item in its middle. */
export function Wheel<Value>(props: WheelProps<Value>) {
  const { data, value, onChange, accessibilityLabel, unit = '', rowHeight = 84, height = 266, style } = props;
  const { textSizes = SIZES } = props;
  const index = placeInData(data, value);
  const chosen = data[index];
  const choose = (turnedTo: Value) => {
    if (turnedTo !== value) onChange(turnedTo);
  };
  const { scroller, offset, onScroll, middle, turnTo, jump } = useWheelScroll({
    data,
    index,
    rowHeight,
    onRest: choose,
  });

  const { scaledFontSize } = useSystemFontScale({ maxScaleFactor: 1.3 });
  const [width, setWidth] = useState(0);
  // The text width relative to the font size. Long texts in a narrow wheel get a smaller font.
  const [widthOfText, setWidthOfText] = useState(0);
  const longest = data.reduce((text, { label }) => (label.length > text.length ? label : text), '');
  const most = width && widthOfText ? Math.floor((width - AIR) / widthOfText) : Infinity;
  const sizes = {
    chosen: Math.min(scaledFontSize(textSizes.chosen), most),
    other: Math.min(scaledFontSize(textSizes.other), Math.round(most * 0.8)),
  };

  const touched = useRef(0);
  const turnToRow = ({ nativeEvent }: GestureResponderEvent) => {
    if (Math.abs(nativeEvent.pageY - touched.current) > TAP) return;
    turnTo(Math.max(0, Math.min(Math.floor(nativeEvent.locationY / rowHeight), data.length - 1)) * rowHeight);
  };

  const side = (height - rowHeight) / 2;
  const first = Math.max(0, Math.min(middle, data.length - 1) - ROWS_DRAWN);
  return (
    <Adjustable
      scale={{ min: 0, max: Math.max(0, data.length - 1), step: 1 }}
      value={index}
      valueText={`${chosen?.spoken ?? chosen?.label ?? ''} ${unit}`.trim()}
      accessibilityLabel={accessibilityLabel}
      // The wheel follows the new value, as its place may differ: December's next month can be the first of another list.
      onAdjust={(adjusted) => data[adjusted] && choose(data[adjusted].value)}
      style={[styles.window, { height }, style]}
    >
      <WheelMiddle
        top={side}
        height={rowHeight}
        longest={longest}
        fontSize={sizes.chosen}
        unit={unit}
        onMeasure={(measured) => setWidthOfText(measured / sizes.chosen)}
      />
      <Animated.ScrollView
        ref={scroller as never}
        aria-hidden
        tabIndex={-1}
        onScroll={onScroll}
        scrollEventThrottle={16}
        onLayout={({ nativeEvent }) => {
          setWidth(nativeEvent.layout.width);
          jump();
        }}
        contentOffset={{ x: 0, y: index * rowHeight }}
        snapToInterval={rowHeight}
        decelerationRate="fast"
        nestedScrollEnabled
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        overScrollMode="never"
        style={styles.scroller}
        contentContainerStyle={{ paddingVertical: side }}
      >
        <View
          style={{ height: data.length * rowHeight }}
          onStartShouldSetResponder={() => true}
          onResponderGrant={({ nativeEvent }) => {
            touched.current = nativeEvent.pageY;
          }}
          onResponderRelease={turnToRow}
        >
          {data.slice(first, first + 2 * ROWS_DRAWN + 1).map(({ label }, row) => (
            <WheelRow
              // oxlint-disable-next-line react/no-array-index-key -- a row is its place
              key={first + row}
              label={label}
              index={first + row}
              offset={offset}
              height={rowHeight}
              sizes={sizes}
            />
          ))}
        </View>
      </Animated.ScrollView>
    </Adjustable>
  );
}

const styles = StyleSheet.create({
  window: { overflow: 'hidden' },
  scroller: { overscrollBehavior: 'contain' } as ViewStyle,
});
