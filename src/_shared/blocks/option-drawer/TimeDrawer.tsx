/*
 * Shows a time on wheels inside a drawer. A turned time is only tried until it's confirmed, and an
 * untouched `value` is confirmed as it is.
 */
import { OptionDrawer, type DrawerProps } from './OptionDrawer';
import { TimeWheels } from './TimeWheels';

interface TimeDrawerProps extends DrawerProps<string> {
  /** "HH:mm". */
  value: string;
  minuteStep?: number;
}

/** A time of day. */
export const TimeDrawer = ({ minuteStep, ...drawer }: TimeDrawerProps) => (
  <OptionDrawer {...drawer}>
    {(tried = drawer.value, onChange) => <TimeWheels value={tried} onChange={onChange} minuteStep={minuteStep} />}
  </OptionDrawer>
);
