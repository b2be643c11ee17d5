import { DateWheels } from './DateWheels';
import { nearestDay, partsOfDay } from './model/dateColumns';
import { OptionDrawer, type DrawerProps } from './OptionDrawer';

interface DateDrawerProps extends DrawerProps<string> {
  /** "YYYY-MM-DD", like its bounds. */
  value: string;
  earliest: string;
  /** The end of the tenth year after the earliest day, unless it's given. */
  latest?: string;
}

/** A day. What is confirmed is what the wheels show, also when the value lay outside the bounds. */
export const DateDrawer = ({
  earliest,
  latest = `${Number(earliest.slice(0, 4)) + 10}-12-31`,
  ...drawer
}: DateDrawerProps) => (
  <OptionDrawer {...drawer} value={nearestDay(partsOfDay(drawer.value), { earliest, latest })}>
    {(tried = drawer.value, onChange) => (
      <DateWheels value={tried} onChange={onChange} earliest={earliest} latest={latest} />
    )}
  </OptionDrawer>
);
