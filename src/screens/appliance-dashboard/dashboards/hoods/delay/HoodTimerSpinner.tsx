/*
 * Lets the user pick the minutes of the delay on one wheel inside a drawer. The value belongs to
 * the caller: the wheel writes to it directly, and the drawer only reports confirming and closing.
 */
import { OptionDrawer } from '@/_shared/blocks/option-drawer/OptionDrawer';
import { Box } from '@/_shared/design-system/components/Box';
import { translate } from '@/app/core/translate';
import { DurationPicker } from '../../ovens/options/DurationPicker';

interface HoodTimerSpinnerProps {
  isVisible: boolean;
  setIsVisible: (isVisible: boolean) => void;
  /** In minutes. Each change of the wheel is applied immediately, without a confirmation. */
  timerValue: number;
  setTimerValue: (minutes: number) => void;
  minDelayTime: number;
  maxDelayTime: number;
  delayTimeIncrementValue: number;
  /** The only times, if the hood lists them. */
  values?: readonly number[];
  /**
   * Gets no minutes, as the caller already has them from `setTimerValue`.
   */
  onConfirmPress: () => void;
}

export function HoodTimerSpinner(props: HoodTimerSpinnerProps) {
  const { isVisible, setIsVisible, timerValue, setTimerValue, onConfirmPress } = props;
  const range = {
    min: props.minDelayTime,
    max: props.maxDelayTime,
    step: props.delayTimeIncrementValue,
    values: props.values,
  };
  // A value of 0 reaches the drawer as undefined, while the wheel still gets the number. Closing
  // changes only the visibility, so the minutes picked last are kept.
  return (
    <OptionDrawer
      isVisible={isVisible}
      title={translate('HO.DASHBOARD.TIMER').toUpperCase()}
      description={translate('HO.DASHBOARD.TIMER_DESCRIPTION')}
      value={timerValue || undefined}
      onConfirm={onConfirmPress}
      onClose={() => setIsVisible(false)}
    >
      {() => (
        <Box width="75%" height={266} alignSelf="center" justifyContent="center">
          <DurationPicker isOneWheel range={range} value={timerValue} onChange={setTimerValue} />
        </Box>
      )}
    </OptionDrawer>
  );
}
