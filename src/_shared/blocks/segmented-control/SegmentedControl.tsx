import { StyleSheet, View } from 'react-native';
import { CustomPressable } from '@/_shared/design-system/components/CustomPressable';
import { useDesignSystem } from '@/_shared/design-system/components/DesignSystemProvider';
import { Typography } from '@/_shared/design-system/components/Typography';

interface SegmentedControlProps<Value> {
  /** Two to four, with short labels. */
  segments: readonly { value: Value; label: string }[];
  value: Value;
  onChange: (value: Value) => void;
  /** What is being chosen. */
  accessibilityLabel: string;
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
  return (
    <View
      role="radiogroup"
      accessibilityLabel={accessibilityLabel}
      style={[styles.bar, { borderRadius: borderRadius + INSET, backgroundColor: colors.kuv_sem_color_surface_high }]}
    >
      {segments.map((segment) => {
        const isChosen = segment.value === value;
        return (
          <CustomPressable
            key={String(segment.value)}
            accessibilityRole="radio"
            accessibilityState={{ checked: isChosen }}
            onPress={() => !isChosen && onChange(segment.value)}
            style={[
              styles.segment,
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
  bar: { flexDirection: 'row', padding: INSET },
  segment: { flex: 1, justifyContent: 'center', minHeight: 40, paddingHorizontal: 6, paddingVertical: 2 },
});
