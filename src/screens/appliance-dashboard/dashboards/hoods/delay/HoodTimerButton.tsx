/*
 * Draws the delay as a button beside a counter of the minutes left, with a notice below when a
 * change has failed. It keeps no state and decides nothing: the look follows from the props, and
 * each press goes to the caller.
 */
import { StyleSheet, View } from 'react-native';
import { CustomPressable } from '@/_shared/design-system/components/CustomPressable';
import { IconMonochrome } from '@/_shared/design-system/components/icon/IconMonochrome';
import { FailedChange } from '@/_shared/design-system/components/lists/FailedChange';
import { Spinner } from '@/_shared/design-system/components/Spinner';
import { Typography } from '@/_shared/design-system/components/Typography';
import { colors } from '@/_shared/design-system/model/legacyColors';
import type { SettingState } from '@/_shared/design-system/model/SettingState';
import { hoursAndMinutes } from '@/app/core/durations';
import { translate } from '@/app/core/translate';
import { NO_VALUE } from '@/app/core/units';

interface HoodTimerButtonProps {
  isRunning: boolean;
  /**
   * Undefined shows the placeholder. Zero is a real value and is formatted like the others.
   */
  minutesLeft: number | undefined;
  /**
   * While 'waiting', a spinner replaces the icon and the button is announced as busy.
   */
  state: SettingState | undefined;
  /** It can still be pressed, to show the reason. */
  disabled: boolean;
  onPress: () => void;
}

/**
 * `disabled` only affects the colours and isn't passed to the pressable, as that could swallow the
 * press which tells the reason.
 */
export function HoodTimerButton({ isRunning, minutesLeft, state, disabled, onPress }: HoodTimerButtonProps) {
  // A locked button keeps its running colours while the delay runs, so pale and running never
  // apply together.
  const isPale = disabled && !isRunning;
  // Has to match the backgrounds below: white on the running one, and two different tones for the
  // pale and the plain white one.
  const color = isRunning ? colors.solidWhite : isPale ? colors.tundora : colors.veniceBlu;
  return (
    <View style={styles.control}>
      <View style={styles.row}>
        <CustomPressable
          accessibilityState={{ busy: state === 'waiting' }}
          onPress={onPress}
          style={[styles.button, isRunning && styles.running, isPale && styles.pale]}
          testID="delay"
        >
          {state === 'waiting' && <Spinner size={18} color={color} />}
          {state !== 'waiting' && !isRunning && <IconMonochrome name="icon.cross.time" size="sm" color={color} />}
          <Typography variant="body_md_bold" color={color}>
            {translate(isRunning ? 'HO.DASHBOARD.TIMER_CANCEL' : 'HO.DASHBOARD.TIMER_SET')}
          </Typography>
        </CustomPressable>
        <View style={styles.counter}>
          <Typography variant="body_sm_regular" textAlign="center" color={colors.silverChalice}>
            {translate('HO.DASHBOARD.TIMER_LEFT')}
          </Typography>
          <Typography variant="body_md_bold" textAlign="center" color={colors.solidWhite} testID="delay-left">
            {minutesLeft === undefined ? NO_VALUE : hoursAndMinutes(minutesLeft)}
          </Typography>
        </View>
      </View>
      {state === 'failed' && <FailedChange color={colors.salmonRed} />}
    </View>
  );
}

/**
 * `running` and `pale` override the white background of `button` only because they come after it
 * in the style array. With flex 2 against 1, the button gets two thirds of the row.
 */
const styles = StyleSheet.create({
  control: {
    gap: 4,
    paddingHorizontal: 16,
    paddingVertical: 12,
    borderTopWidth: 1,
    borderTopColor: colors.lightGrayAlpha2,
  },
  row: { flexDirection: 'row', alignItems: 'center' },
  button: {
    flex: 2,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    minHeight: 48,
    borderRadius: 12,
    backgroundColor: colors.solidWhite,
  },
  running: { backgroundColor: colors.thunderbird },
  pale: { backgroundColor: colors.alto },
  counter: { flex: 1 },
});
