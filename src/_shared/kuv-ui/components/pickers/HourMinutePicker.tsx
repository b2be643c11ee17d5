/*
 * Lets the user set hours and minutes on two wheels and reports each through its own callback. The
 * choice lives here in state. On each render it is matched against the values on offer, and
 * effects report the result, so the parent hears of it right after mounting and again when it
 * changes. The hour stays a 24-hour value throughout; a 12-hour clock affects only what is shown.
 */
import { memo, useEffect, useState } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { sizes } from '@/_shared/design-system/model/legacyTheme';
import { Spoken } from '@/app/core/Spoken';
import { translate } from '@/app/core/translate';
import { userSet24hFormat } from '@/platform/locale/localeSettings';
import { IconText } from '../visuals/IconText';
import { TypedText } from '../visuals/TypedText';
import { hoursOfDay, minutesOfHour } from './model/clockData';
import { placeInData } from './model/slotMachineData';
import type { WheelItem } from './model/WheelItem';
import { hoursFirst } from './hoursFirst';
import { Wheel } from './Wheel';
import { smallWheelTexts } from './smallWheelTexts';

interface HourMinutePickerProps {
  initialHour?: number;
  initialMinutes?: number;
  /** From 0 to 23, also on a 12-hour clock. */
  setHour: (hour: number) => void;
  /**
   * Isn't called while minutesData is an empty list.
   */
  setMinutes: (minutes: number) => void;
  /** By default the minutes 0 to 59. */
  minutesData?: readonly WheelItem[];
  /** Shares its row with another picker. */
  smallContainer?: boolean;
  /** Shown below the wheels, for example that the time has passed. */
  warning?: string;
  style?: StyleProp<ViewStyle>;
}

/** Picks a time of day. */
export const HourMinutePicker = memo(function HourMinutePicker(props: HourMinutePickerProps) {
  const {
    initialHour = 0,
    initialMinutes = 0,
    setHour,
    setMinutes,
    minutesData,
    smallContainer,
    warning,
    style,
  } = props;
  // The clock setting is read during rendering, and memo skips renders with equal props, so a
  // changed setting shows up only with the next render.
  const isClockOf12 = !userSet24hFormat();
  const hours = hoursOfDay(isClockOf12);
  const minutes = minutesData ?? minutesOfHour;
  // Later changes of initialHour or initialMinutes have no effect. To show another time from
  // outside, the picker has to be mounted anew, for example with a different key.
  const [chosenHour, chooseHour] = useState(initialHour);
  const [chosenMinutes, chooseMinutes] = useState(initialMinutes);
  const hour = hours[placeInData(hours, chosenHour)]!.value;
  // Derived, not stored: if a new minutesData lacks the chosen minute, the wheel and the report
  // use what placeInData finds in the new list, while chosenMinutes keeps the old choice. An empty
  // list gives undefined.
  const minute = minutes[placeInData(minutes, chosenMinutes)]?.value;

  // The callback is a dependency, so pass a stable function: a new one gets the same hour reported
  // again.
  useEffect(() => setHour(hour), [hour, setHour]);
  useEffect(() => {
    if (minute !== undefined) setMinutes(minute);
  }, [minute, setMinutes]);

  const wheel = { textSizes: smallContainer ? smallWheelTexts : undefined, style: styles.wheel };
  // The half of the day follows from the 24-hour value: 11 gives AM, 12 and 18 give PM.
  return (
    <View style={style}>
      <View style={[styles.row, hoursFirst]}>
        <Wheel
          {...wheel}
          accessibilityLabel={translate('KUV_UI.PICKER.HOUR')}
          data={hours}
          value={hour}
          onChange={chooseHour}
        />
        <Wheel
          {...wheel}
          accessibilityLabel={translate('KUV_UI.PICKER.MINUTES')}
          data={minutes}
          value={minute}
          onChange={chooseMinutes}
        />
        {isClockOf12 && (
          <View aria-hidden style={styles.half}>
            <TypedText type={smallContainer ? 'SUBTITLE' : 'TITLE'} color={colors.veniceBlu}>
              {translate(hour < 12 ? 'KUV_UI.PICKER.AM' : 'KUV_UI.PICKER.PM')}
            </TypedText>
          </View>
        )}
      </View>
      {!!warning && (
        <Spoken text={warning} style={styles.warning}>
          <IconText iconName="exclamation-triangle" title={warning} />
        </Spoken>
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  wheel: { flex: 1 },
  warning: { alignItems: 'center', padding: sizes.littleMedium, borderRadius: 8, backgroundColor: colors.wildSand },
  half: { flexGrow: 0.3, alignItems: 'center', justifyContent: 'center' },
});
