/*
 * Shows a title between two arrows and reports which arrow was pressed. It holds no state and
 * knows no dates: the caller moves the period on `onArrowPress`, then passes the new title and
 * tells which arrows have reached their end.
 */
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { CustomPressable } from '@/_shared/design-system/components/CustomPressable';
import { RepeatedTaps } from '@/_shared/design-system/components/taps/RepeatedTaps';
import { Typography } from '@/_shared/design-system/components/Typography';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { IconBox } from '@/_shared/kuv-ui/components/round-buttons/IconBox';
import { translate } from '@/app/core/translate';
import { trunc } from '@/app/frame/utils/model/valueUtils';
import { ArrowAction } from '../model/vocabulary';

interface ChartHeaderProps {
  title?: string;
  onPressTitle?: () => void;
  /**
   * An arrow that isn't mentioned isn't disabled, so the caller must set the limit at both ends.
   */
  disabledArrows?: { decrease?: boolean; increase?: boolean };
  onArrowPress: (action: ArrowAction) => void;
  textStyle?: StyleProp<TextStyle>;
  containerStyle?: StyleProp<ViewStyle>;
}

/**
 * Keyed by the values of `ArrowAction`, so a new action needs an entry here. The labels give the
 * arrows a name for screen readers, as they show just an icon.
 */
const arrows = {
  DECREASE: { iconName: 'chevron-left', label: 'BLOCKS.STATISTICS.EARLIER' },
  INCREASE: { iconName: 'chevron-right', label: 'BLOCKS.STATISTICS.LATER' },
} as const;

/** Steps a single chart back and forth in time. A whole page does that with a `PeriodSwitch`. */
export function ChartHeader({
  title = '',
  onPressTitle,
  disabledArrows,
  onArrowPress,
  textStyle,
  containerStyle,
}: ChartHeaderProps) {
  const arrow = (action: ArrowAction, isDisabled?: boolean) => (
    <IconBox
      iconName={arrows[action].iconName}
      accessibilityLabel={translate(arrows[action].label)}
      iconSize={32}
      iconColor={colors.veniceBlu}
      disabledBoxColor={colors.wildSand}
      disabledIconColor={colors.darkGrey}
      isDisabled={isDisabled}
      onPress={() => onArrowPress(action)}
      style={styles.arrow}
    />
  );
  // Shared by both cases below: inside a button if there is an `onPressTitle`, otherwise plain
  // text that isn't announced as a button.
  const text = (
    <Typography variant="body_md_bold" style={textStyle}>
      {trunc(title, 20)}
    </Typography>
  );
  return (
    <RepeatedTaps>
      <View style={[styles.row, containerStyle]}>
        {arrow(ArrowAction.DECREASE, disabledArrows?.decrease)}
        {onPressTitle ? (
          <CustomPressable accessibilityRole="button" onPress={onPressTitle}>
            {text}
          </CustomPressable>
        ) : (
          text
        )}
        {arrow(ArrowAction.INCREASE, disabledArrows?.increase)}
      </View>
    </RepeatedTaps>
  );
}

/**
 * `arrow` has the same size as the `iconSize` of 32 above, so change them together.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', width: '100%', zIndex: 1 },
  arrow: { width: 32, height: 32 },
});
