/*
 * Lays out its children as a numbered list, each with its number in a ring on the left and its
 * content on the right. A dotted line runs from each number down to the next unless it is switched
 * off. The numbers follow from the order of the children, so callers pass none.
 */
import { Children, type ReactNode } from 'react';
import { StyleSheet, Text, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import Svg, { Line } from 'react-native-svg';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { families } from '@/_shared/design-system/model/legacyTheme';

interface VerticalDottedListProps {
  children: ReactNode;
  /**
   * Hides only the connecting line; the numbers stay.
   */
  noDots?: boolean;
  style?: StyleProp<ViewStyle>;
  /** The style of each item's content. */
  customStyle?: StyleProp<ViewStyle>;
  /**
   * Each of these is applied after the default style of its part, so it overrides single values
   * and keeps the others. From the outside in: the ring, the disc within it and the number.
   */
  customDotStyle?: {
    outerTextContainer?: StyleProp<ViewStyle>;
    textContainer?: StyleProp<ViewStyle>;
    innerText?: StyleProp<TextStyle>;
  };
}

/** Numbered items, connected by a dotted line. */
export function VerticalDottedList({ children, noDots, style, customStyle, customDotStyle }: VerticalDottedListProps) {
  // Children.toArray drops null, undefined and booleans, so a child left out by a condition gets
  // no number and no gap. For example, [a, false, b] becomes two items with the numbers 1 and 2,
  // and only the first has a line below it.
  const items = Children.toArray(children);
  // The line's strip takes the height that the ring leaves in its row, so it grows with the
  // content beside it. The drawing is laid over the strip absolutely and so adds no height of its
  // own. Its dashes are 2 long with gaps of 4.
  return (
    <View style={[styles.list, style]}>
      {Children.map(items, (item, place) => (
        <View style={styles.row}>
          <View style={styles.numbers}>
            <View style={[styles.ring, customDotStyle?.outerTextContainer]}>
              <View style={[styles.disc, customDotStyle?.textContainer]}>
                <Text style={[styles.number, customDotStyle?.innerText]}>{place + 1}</Text>
              </View>
            </View>
            {!noDots && place < items.length - 1 && (
              <View style={styles.strip}>
                <View style={StyleSheet.absoluteFill}>
                  <Svg width={2} height="100%">
                    <Line
                      x1={1}
                      x2={1}
                      y1={0}
                      y2="100%"
                      stroke={colors.veniceBlu}
                      strokeWidth={2}
                      strokeDasharray={[2, 4]}
                    />
                  </Svg>
                </View>
              </View>
            )}
          </View>
          <View style={[styles.content, customStyle]}>{item}</View>
        </View>
      ))}
    </View>
  );
}

/**
 * A radius of 12 is half the ring's width of 24. The disc is 20 wide and needs only 10, so it
 * comes out round as well.
 */
const round = { alignItems: 'center', justifyContent: 'center', borderRadius: 12 } as const;

const styles = StyleSheet.create({
  list: {
    paddingHorizontal: 16,
    paddingTop: 30,
    paddingBottom: 10,
    borderRadius: 10,
    backgroundColor: colors.solidWhite,
  },
  row: { flexDirection: 'row' },
  numbers: { alignItems: 'center' },
  ring: { ...round, width: 24, height: 24, backgroundColor: colors.botticelli },
  disc: { ...round, width: 20, height: 20, backgroundColor: colors.veniceBlu },
  number: { fontFamily: families.bold, fontSize: 12, color: colors.solidWhite },
  strip: { flex: 1, width: 2, marginVertical: 4 },
  content: { flex: 1, marginLeft: 22, marginBottom: 20 },
});
