import { StyleSheet, Text, View } from 'react-native';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { families, sizes } from '@/_shared/design-system/model/legacyTheme';
import { TypedText } from '../visuals/TypedText';

interface WheelMiddleProps {
  top: number;
  height: number;
  /** The longest text of the wheel, and its size. */
  longest: string;
  fontSize: number;
  /** Stands beside the chosen item. */
  unit: string;
  /** Called with the measured width of that text. */
  onMeasure: (width: number) => void;
}

/** The frame of the selected item: two lines, and the unit after the widest possible text. */
export function WheelMiddle({ top, height, longest, fontSize, unit, onMeasure }: WheelMiddleProps) {
  const mark = (
    <TypedText numberOfLines={1} maxFontSizeMultiplier={1} style={styles.unit}>
      {unit}
    </TypedText>
  );
  return (
    <>
      <View style={[styles.band, { top, height }]} />
      <View aria-hidden style={[styles.texts, { top, height }]}>
        {!!unit && <View style={styles.unseen}>{mark}</View>}
        <View onLayout={({ nativeEvent }) => onMeasure(nativeEvent.layout.width)} style={styles.unseen}>
          <Text allowFontScaling={false} style={[styles.widest, { fontSize }]}>
            {longest}
          </Text>
        </View>
        {!!unit && mark}
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  band: {
    position: 'absolute',
    right: 0,
    left: 0,
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: colors.silverChalice,
    opacity: 0.5,
    pointerEvents: 'none',
  },
  // Wider than any column, so that the text isn't truncated before it's measured.
  texts: {
    position: 'absolute',
    right: -999,
    left: -999,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  unseen: { opacity: 0 },
  widest: { fontFamily: families.bold },
  unit: { paddingHorizontal: 6, fontFamily: families.bold, fontSize: sizes.medium, color: colors.veniceBlu },
});
