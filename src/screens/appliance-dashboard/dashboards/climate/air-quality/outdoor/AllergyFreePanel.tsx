/*
 * Shows today's date with a help button, a picture, a message for the chosen period and a row of
 * seven labelled dots. It receives no measurements and gives each dot the colour for a value of 0,
 * so the caller must have established beforehand that the period was free of pollen. The labels
 * come from `dayAxis` and end with today.
 */
import { Box } from '@/_shared/design-system/components/Box';
import { Remark } from '@/_shared/design-system/components/Remark';
import { Divider } from '@/_shared/design-system/components/charts/Divider';
import { Typography } from '@/_shared/design-system/components/Typography';
import { dateText } from '@/app/core/dates';
import { translate } from '@/app/core/translate';
import { useNow } from '@/app/core/useNow';
import { capitalizeFirstLetter } from '@/app/frame/utils/model/valueUtils';
import { Dot } from '../components/Dot';
import { InfoHeading } from '../components/InfoHeading';
import { RoundPicture } from '../components/RoundPicture';
import { AQEnums, bandOf } from '../model/bands';
import { dayAxis } from '../model/dayAxis';

/** Replaces a pollen chart without any values. */
export function AllergyFreePanel({ choosedMonth, onPressInfo }: { choosedMonth: boolean; onPressInfo: () => void }) {
  const date = useNow((now) => dateText(now, { day: 'numeric', month: 'long' }));
  // The translated word precedes the date, and the heading capitalizes the first letter of the
  // whole text.
  const today = `${translate('WASHING_CMD&CTRL.APPLIANCE_ACTIVITY.TODAY')} ${date}`;
  // For a month the dots are five days apart, from 30 days ago to today, so they stand for only
  // seven of its days.
  return (
    <Box gap={12} testID="allergy-free">
      <InfoHeading title={capitalizeFirstLetter(today)} onPressInfo={onPressInfo} />
      <Box alignItems="center" gap={8} paddingVertical={12}>
        <RoundPicture name="outdoor-POLLEN" />
        <Typography variant="body_md_bold" textAlign="center">
          {translate(choosedMonth ? 'AP.AIR_QUALITY.NO_ALLERGY_MONTH' : 'AP.AIR_QUALITY.NO_ALLERGY_WEEK')}
        </Typography>
        <Remark textAlign="center">{translate('AP.AIR_QUALITY.NO_ALLERGY_DESCRIPTION')}</Remark>
      </Box>
      <Divider />
      <Box flexDirection="row" justifyContent="space-between">
        {dayAxis(choosedMonth).map((label, place) => (
          // oxlint-disable-next-line react/no-array-index-key -- a day of the month may occur twice
          <Box key={place} alignItems="center" gap={4}>
            <Dot color={bandOf(AQEnums.POLLEN, 0).color} />
            <Remark>{label}</Remark>
          </Box>
        ))}
      </Box>
    </Box>
  );
}
