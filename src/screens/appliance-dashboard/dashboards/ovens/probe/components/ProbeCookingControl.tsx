/*
 * Draws a card with three columns: the measured temperature, the goal as a button, and a start or
 * stop button or, in a guided cooking, an icon. The card keeps no cooking state. It gets the
 * temperatures and `isCooking` from its parent and reports presses through two callbacks, so the
 * parent has to pass new props before anything changes. Large text makes the columns wrap onto two
 * rows.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { CustomPressable } from '@/_shared/design-system/components/CustomPressable';
import { IconMonochrome } from '@/_shared/design-system/components/icon/IconMonochrome';
import { Cover } from '@/_shared/design-system/components/taps/Cover';
import { useIsSeen } from '@/_shared/design-system/components/taps/Shield';
import { Typography } from '@/_shared/design-system/components/Typography';
import { useIsLargeText } from '@/_shared/design-system/components/useIsLargeText';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { translate } from '@/app/core/translate';
import { withUnit } from '@/app/core/units';
import { GlyphMap } from '@/generated/icons/glyphs';
import { typeDegrees } from '../model/temperatures';
import { GuidedCookProbeSvg } from './GuidedCookProbeSvg';

interface ProbeCookingControlProps {
  /** Both in the selected unit. The goal may still have to be chosen. */
  currentTemp?: number;
  /**
   * Undefined means that no goal is chosen yet, and the button then reads "Choose". It is text
   * that is shown as given, with the unit added.
   */
  goalTemp?: string;
  isFahrenheit: boolean;
  isCooking: boolean;
  /**
   * Blocks both buttons and dims the whole card. The reason goes to the buttons along with it.
   */
  disabled?: boolean;
  disabledReason?: string;
  /**
   * Optional, as a guided cooking shows no start button. If it is left out elsewhere, a press does
   * nothing.
   */
  onStartStopPress?: () => void;
  onGoalTempPress: () => void;
  /** Shows one target of a guided cooking. The text key of its label is `customText`. */
  probeGuidedCook?: boolean;
  customText?: string;
  containerStyle?: StyleProp<ViewStyle>;
}

/** The measured and the target temperature, with a start or stop button. */
export function ProbeCookingControl(props: ProbeCookingControlProps) {
  const { currentTemp, goalTemp, isCooking, disabled, probeGuidedCook, customText = 'PROBE.GOAL' } = props;
  // Picks only the unit sign. No temperature is converted here, so both must already be in that
  // unit.
  const unit = props.isFahrenheit ? typeDegrees.fahrenheit : typeDegrees.celsius;
  const label = translate(customText);
  const goal = goalTemp === undefined ? translate('BLOCKS.SETTINGS.CHOOSE') : withUnit(goalTemp, unit);
  // Tied to `isCooking`, because that value turns the same button from start into stop. As long as
  // this is false, presses on the button are ignored and a `Cover` lies over the column.
  const isSeen = useIsSeen(isCooking);
  const isLargeText = useIsLargeText();
  // "Choose" is longer than a temperature.
  const fontLimits = goalTemp === undefined ? { maxScaleFactor: isLargeText ? 1.4 : 1.1 } : undefined;
  // Normally the columns share the width as 0.8 to 0.8 to 0.5, about 38, 38 and 24 percent. With
  // large text the first two take at least half each, and the last one moves to a full row below.
  const column = [styles.column, isLargeText && styles.half];
  // Used by both buttons, so that they are disabled together and give the same reason. `as const`
  // keeps the role a literal, which the prop's type needs.
  const button = { accessibilityRole: 'button', isDisabled: disabled, disabledReason: props.disabledReason } as const;
  return (
    <View style={[styles.card, isLargeText && styles.wrapping, disabled && styles.disabled, props.containerStyle]}>
      <View style={column}>
        <Typography variant="body_sm_regular">{translate('PROBE.NOW')}</Typography>
        <View style={styles.value}>
          <Typography variant="title_xs" testID="probe-now">
            {withUnit(currentTemp, unit)}
          </Typography>
        </View>
      </View>
      <View style={column}>
        <Typography variant="body_sm_regular" textAlign="center">
          {label}
        </Typography>
        <CustomPressable
          {...button}
          accessibilityLabel={`${label}: ${goal}`}
          onPress={props.onGoalTempPress}
          style={[styles.value, styles.pill]}
        >
          <Typography variant="title_xs" fontLimits={fontLimits} color={colors.veniceBlu}>
            {goal}
          </Typography>
        </CustomPressable>
      </View>
      <View style={[styles.last, isLargeText && styles.whole]}>
        {probeGuidedCook ? (
          <GuidedCookProbeSvg />
        ) : (
          <CustomPressable
            {...button}
            accessibilityLabel={translate(isCooking ? 'PROBE.STOP' : 'PROBE.START')}
            onPress={() => isSeen && props.onStartStopPress?.()}
            style={[styles.key, isCooking && styles.stop]}
          >
            <IconMonochrome
              name={isCooking ? GlyphMap.stop : GlyphMap.play}
              color={isCooking ? colors.solidWhite : colors.veniceBlu}
            />
          </CustomPressable>
        )}
        {!isSeen && <Cover />}
      </View>
    </View>
  );
}

/**
 * `as const` keeps "center" from widening to `string`, which the style types would not accept once
 * this is spread into them.
 */
const centred = { alignItems: 'center', justifyContent: 'center' } as const;

/**
 * The round shapes depend on the sizes: a radius of 20 is half of the key's 40, and 19 is just
 * over half of the pill's minimum height of 37. Change them together.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    minHeight: 74,
    paddingVertical: 10,
    borderRadius: 8,
    backgroundColor: colors.solidWhite,
  },
  disabled: { opacity: 0.6 },
  column: { ...centred, flex: 0.8, gap: 2, borderRightWidth: 1, borderRightColor: colors.disabled },
  wrapping: { flexWrap: 'wrap', rowGap: 8 },
  half: { minWidth: '50%' },
  whole: { minWidth: '100%' },
  last: { ...centred, flex: 0.5 },
  value: { ...centred, minWidth: 88, minHeight: 37 },
  pill: { paddingHorizontal: 12, borderRadius: 19, backgroundColor: colors.jaggedIce },
  key: { ...centred, width: 40, height: 40, borderRadius: 20, borderWidth: 2, borderColor: colors.veniceBlu },
  stop: { borderColor: colors.red, backgroundColor: colors.red },
});
