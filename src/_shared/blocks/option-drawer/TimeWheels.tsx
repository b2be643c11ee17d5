/*
 * Shows a time of day as a wheel of hours and one of minutes. The text becomes minutes since
 * midnight, which are split for the wheels. A turn of one wheel is combined with the current
 * number of the other and reported as a new text, which the parent has to pass back.
 */
import { StyleSheet, View } from 'react-native';
import { hoursFirst } from '@/_shared/kuv-ui/components/pickers/hoursFirst';
import { hoursOfDay, minutesOfHour } from '@/_shared/kuv-ui/components/pickers/model/clockData';
import { minutesOfTime, timeOfMinutes } from '@/app/core/dates';
import { translate } from '@/app/core/translate';
import { userSet24hFormat } from '@/platform/locale/localeSettings';
import { NumberWheel } from './NumberWheel';

interface TimeWheelsProps {
  /** "HH:mm", also when a 12-hour clock is shown. */
  value: string;
  onChange: (time: string) => void;
  /**
   * Counted from the full hour. With 15 and a value of 07:20, the wheel offers 0, 15, 20, 30 and
   * 45.
   */
  minuteStep?: number;
  /** By default the phone's setting. */
  isClockOf24?: boolean;
}

export function TimeWheels({ value, onChange, minuteStep = 1, isClockOf24 = userSet24hFormat() }: TimeWheelsProps) {
  // A text that yields no number is shown as midnight.
  const minutes = minutesOfTime(value) || 0;
  // 440 minutes become 7 and 20. The remainder by 24 turns 1440 minutes into hour 0.
  const [hour, minute] = [Math.floor(minutes / 60) % 24, minutes % 60];
  return (
    <View style={[styles.row, hoursFirst]}>
      <NumberWheel
        accessibilityLabel={translate('KUV_UI.PICKER.HOUR')}
        data={hoursOfDay(!isClockOf24).map((item) => ({ ...item, label: item.spoken ?? item.label }))}
        value={hour}
        onChange={(turned) => onChange(timeOfMinutes(turned * 60 + minute))}
        style={styles.wheel}
      />
      <NumberWheel
        accessibilityLabel={translate('KUV_UI.PICKER.MINUTES')}
        // Adds the current minute, since a time that was set elsewhere may lie between two steps.
        data={minutesOfHour.filter((item) => item.value % minuteStep === 0 || item.value === minute)}
        value={minute}
        onChange={(turned) => onChange(timeOfMinutes(hour * 60 + turned))}
        style={styles.wheel}
      />
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row' }, wheel: { flex: 1 } });
