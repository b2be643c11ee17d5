/*
 * Shows a row that opens a bottom sheet with one line per forecast day: the weekday, the worst
 * parameter with its amount, and the band as text and dot. The days are derived from the air data
 * on each render, and only the sheet's visibility is state. If no day has usable values, the sheet
 * still opens and says that there is no forecast.
 */
import { useState } from 'react';
import { Box } from '@/_shared/design-system/components/Box';
import { Remark } from '@/_shared/design-system/components/Remark';
import { IconMonochrome } from '@/_shared/design-system/components/icon/IconMonochrome';
import { BottomSheet } from '@/_shared/design-system/components/sheet/BottomSheet';
import { Typography } from '@/_shared/design-system/components/Typography';
import { dateText } from '@/app/core/dates';
import { translate } from '@/app/core/translate';
import { withUnit } from '@/app/core/units';
import { Forecast as ForecastIcon } from '@/generated/icons/airConditioner';
import type { AirQuality } from '@/services/model/records/air';
import { Dot } from '../components/Dot';
import { bandOf, type AQEnums } from '../model/bands';
import { buildForecastObjectsAQI_POLLENS, parameterTitle } from '../model/outdoorAir';

/** A row that expands to the forecast. */
export function Forecast({ from, air }: { from: AQEnums; air: AirQuality | undefined }) {
  const [isOpen, setIsOpen] = useState(false);
  // The kind is part of the text keys, here and for the unit below, so a further kind would need
  // both texts.
  const title = translate(`AP.AIR_QUALITY.${from}_FORECAST`);
  // Days without any measured parameter are already left out here.
  const days = buildForecastObjectsAQI_POLLENS(air, from);
  return (
    <>
      <Box flexDirection="row" alignItems="center" gap={12} accessibilityRole="button" onPress={() => setIsOpen(true)}>
        <IconMonochrome name={ForecastIcon} size="md" />
        <Box flex={1}>
          <Typography variant="body_md_bold" testID="forecast">
            {title}
          </Typography>
          <Remark numberOfLines={1}>{translate('AP.AIR_QUALITY.AQI_FORECAST_DESCRIPTION')}</Remark>
        </Box>
        <IconMonochrome name="icon.common.chevron-right" size="sm" />
      </Box>
      <BottomSheet.Standard
        isVisible={isOpen}
        title={title}
        description={days.length > 0 ? undefined : translate('AP.AIR_QUALITY.NO_FORECAST')}
        onClose={() => setIsOpen(false)}
      >
        {days.map(({ day, name, value, load }) => {
          // The band follows the weighted load, but the text shows the plain value. Ragweed at 25
          // has a load of 125 and gets the third band, while the line still says 25.
          const band = bandOf(from, load);
          // Shown only for a value above 0. As the worst parameter is listed, a 0 means that no
          // other has more, and naming one of them would be arbitrary.
          const amount = withUnit(value, translate(`AP.AIR_QUALITY.${from}_UNIT`), 0);
          // The day is the key, so a forecast must not contain the same day twice.
          return (
            <Box key={day} flexDirection="row" alignItems="center" gap={8} accessible>
              <Box flex={1}>
                <Typography variant="body_md_bold">{dateText(day, { weekday: 'long' })}</Typography>
                <Remark>
                  {value > 0
                    ? `${translate(parameterTitle(name))}: ${amount}`
                    : translate('AP.AIR_QUALITY.NOTHING_EXPECTED')}
                </Remark>
              </Box>
              <Typography variant="body_md_regular">{translate(band.title)}</Typography>
              <Dot color={band.color} />
            </Box>
          );
        })}
      </BottomSheet.Standard>
    </>
  );
}
