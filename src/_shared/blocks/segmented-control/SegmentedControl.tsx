import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSettledPress } from '@/_shared/design-system/components/button/useSettledPress';
import { CustomPressable } from '@/_shared/design-system/components/CustomPressable';
import { useDesignSystem } from '@/_shared/design-system/components/DesignSystemProvider';
import { Typography } from '@/_shared/design-system/components/Typography';
import { useSystemFontScale } from '@/_shared/design-system/components/useSystemFontScale';

interface SegmentedControlProps<Value> {
  /** Two to four, with short labels. */
  segments: readonly { value: Value; label: string }[];
  value: Value;
  onChange: (value: Value) => void;
  /** What is being chosen. */
  accessibilityLabel: string;
}

/** How many letters of a word fit side by side on a narrow phone. */
const LETTERS = 28;
const LEAST_SHARE = 4;
/** The room that a letter needs, in points. Where larger text has less, each segment gets a line. */
const ROOM = 9.75;

const longestWord = (label: string) => Math.max(...label.split(' ').map((word) => word.length));

/** The share of each segment: an equal one, unless that would break a word. */
function sharesOf(labels: readonly string[], fontScale: number) {
  const lengths = labels.map(longestWord);
  const isTight = lengths.some((length) => length > LETTERS / fontScale / labels.length);
  return lengths.map((length) => (isTight ? Math.max(LEAST_SHARE, length) : 1));
}

/** A few options side by side, of which exactly one is selected. */
export function SegmentedControl<Value>({
  segments,
  value,
  onChange,
  accessibilityLabel,
}: SegmentedControlProps<Value>) {
  const { colors, borders } = useDesignSystem().semanticTkn;
  const borderRadius = borders.kuv_sem_border_radius_md;
  const { press } = useSettledPress((pressed: Value) => pressed !== value && onChange(pressed));
  const fontScale = Math.max(1, Math.min(useSystemFontScale().fontScale, 2));
  const shares = sharesOf(
    segments.map(({ label }) => label),
    fontScale,
  );
  const { width } = useWindowDimensions();
  const letters = shares.reduce((sum, share) => sum + share, 0);
  const isStacked = fontScale > 1 && letters * fontScale * ROOM > width;
  return (
    <View
      role="radiogroup"
      accessibilityLabel={accessibilityLabel}
      style={[
        styles.bar,
        !isStacked && styles.row,
        { borderRadius: borderRadius + INSET, backgroundColor: colors.kuv_sem_color_surface_high },
      ]}
    >
      {segments.map((segment, index) => {
        const isChosen = segment.value === value;
        return (
          <CustomPressable
            key={String(segment.value)}
            accessibilityRole="radio"
            accessibilityState={{ checked: isChosen }}
            onPress={() => press(segment.value)}
            style={[
              styles.segment,
              !isStacked && { flex: shares[index] },
              isChosen && { borderRadius, backgroundColor: colors.kuv_sem_color_surface_containerLow },
            ]}
            pressableStyle={{ borderRadius, backgroundColor: colors.kuv_sem_color_stateLayer_neutral }}
          >
            <Typography
              variant="body_sm_bold"
              textAlign="center"
              numberOfLines={2}
              color={isChosen ? colors.kuv_sem_color_accent_primary : undefined}
            >
              {segment.label}
            </Typography>
          </CustomPressable>
        );
      })}
    </View>
  );
}

const INSET = 3;

const styles = StyleSheet.create({
  bar: { padding: INSET },
  row: { flexDirection: 'row' },
  segment: { justifyContent: 'center', minHeight: 40, paddingHorizontal: 4, paddingVertical: 2 },
});
