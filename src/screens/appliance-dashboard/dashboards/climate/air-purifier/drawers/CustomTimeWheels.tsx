/*
 * Edits a time in seconds with one wheel for each unit. The total is the only value: each wheel
 * derives its count from it and reports a new total when turned, so nothing is stored here.
 */
import { numberItems } from '@/_shared/blocks/option-drawer/model/numberRange';
import { NumberWheel } from '@/_shared/blocks/option-drawer/NumberWheel';
import { Box } from '@/_shared/design-system/components/Box';
import { Typography } from '@/_shared/design-system/components/Typography';
import { translate } from '@/app/core/translate';
import type { CustomField } from '../model/customDiffuser';

/**
 * The max is both the last number on the wheel and, plus one, the size at which the unit wraps.
 */
const hours = { title: 'AP.CUSTOM_MODE.HOURS', seconds: 3600, max: 23 };
const minutes = { title: 'AP.CUSTOM_MODE.MINUTES', seconds: 60, max: 59 };
const seconds = { title: 'AP.CUSTOM_MODE.SECONDS', seconds: 1, max: 59 };

interface CustomTimeWheelsProps {
  field: CustomField;
  /** Seconds. */
  value: number;
  onChange: (value: number) => void;
}

export function CustomTimeWheels({ field, value, onChange }: CustomTimeWheelsProps) {
  return (
    <Box flexDirection="row">
      {(field === 'duration' ? [hours, minutes] : [hours, minutes, seconds]).map((unit) => {
        // For 3725 seconds the wheels show 1, 2 and 5. Turning minutes from 2 to 10 adds 8 times
        // 60 and gives 4205, which leaves the hours and seconds as they were.
        const count = Math.floor(value / unit.seconds) % (unit.max + 1);
        return (
          <Box key={unit.title} flex={1} gap={12}>
            <Typography variant="body_sm_bold" textAlign="center">
              {translate(unit.title)}
            </Typography>
            <NumberWheel
              accessibilityLabel={translate(unit.title)}
              data={numberItems({ min: 0, max: unit.max })}
              value={count}
              onChange={(turned) => onChange(value + (turned - count) * unit.seconds)}
            />
          </Box>
        );
      })}
    </Box>
  );
}
