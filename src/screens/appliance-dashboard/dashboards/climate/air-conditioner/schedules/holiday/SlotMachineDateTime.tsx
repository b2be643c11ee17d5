/*
 * Offers the day and the time of one moment on wheels next to each other. The moment is split for
 * the two pickers, and each turn joins the new part with the unchanged one and reports the result
 * at once. Nothing is stored here, so the parent must pass the new value back for the wheels to
 * follow.
 */
import { Box } from '@/_shared/design-system/components/Box';
import { DateWheels } from '@/_shared/blocks/option-drawer/DateWheels';
import { TimeWheels } from '@/_shared/blocks/option-drawer/TimeWheels';
import { isoDay, timeOfDay } from '@/app/core/dates';
import { useNow } from '@/app/core/useNow';
import { atTime } from '@/scheduling/model/firings';

/**
 * Whole calendar years: in 2026 the wheels end at 2031-12-31.
 */
const YEARS_AHEAD = 5;

interface SlotMachineDateTimeProps {
  /** ISO 8601. */
  value: string;
  /**
   * Gets a full UTC moment from `toISOString`.
   */
  onChange: (moment: string) => void;
}

/** A date and a time picker side by side. Changing one keeps the other. */
export function SlotMachineDateTime({ value, onChange }: SlotMachineDateTimeProps) {
  // A value before today extends the range back to its own day, so the wheels can still show it.
  const today = useNow(isoDay);
  const [day, time] = [isoDay(value), timeOfDay(value)];
  return (
    <Box flexDirection="row" gap={8}>
      <Box flex={3}>
        <DateWheels
          value={day}
          earliest={day < today ? day : today}
          latest={`${Number(today.slice(0, 4)) + YEARS_AHEAD}-12-31`}
          onChange={(turned) => onChange(atTime(turned, time).toISOString())}
        />
      </Box>
      <Box flex={2}>
        <TimeWheels value={time} onChange={(turned) => onChange(atTime(day, turned).toISOString())} />
      </Box>
    </Box>
  );
}
