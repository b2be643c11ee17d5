import { DateWheels } from './DateWheels';
import { nearestDay, partsOfDay } from './model/dateColumns';
import { OptionDrawer, type DrawerProps } from './OptionDrawer';

interface DateDrawerProps extends DrawerProps<string> {
  /** "YYYY-MM-DD", like its bounds. */
  value: string;
  earliest: string;
  /** By default the end of the tenth year after the earliest day. */
  latest?: string;
}

/** A drawer to choose a day. A value outside the bounds is replaced by the day that the wheels show. */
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
