import { useState } from 'react';
import { ChipRow } from '@/_shared/blocks/filter-page/ChipRow';
import { Box } from '@/_shared/design-system/components/Box';
import { Divider } from '@/_shared/design-system/components/charts/Divider';
import { Remark } from '@/_shared/design-system/components/Remark';
import { Typography } from '@/_shared/design-system/components/Typography';
import { dateText } from '@/app/core/dates';
import { translate } from '@/app/core/translate';
import { useNow } from '@/app/core/useNow';
import { capitalizeFirstLetter } from '@/app/frame/utils/model/valueUtils';
import type { AirQuality, AllergicProfile } from '@/services/model/records/air';
import { AirCard } from '../components/AirCard';
import { ChartHeader } from '../components/ChartHeader';
import { Dot } from '../components/Dot';
import { InfoHeading } from '../components/InfoHeading';
import { RoundPicture } from '../components/RoundPicture';
import { AQEnums, bandOf, type Band } from '../model/bands';
import { dayAxis } from '../model/dayAxis';
import { buildGeneralObjectsAQI_POLLENS, isAllergyFree } from '../model/outdoorAir';
import { AirQualityChartContainer } from './AirQualityChartContainer';
import { Forecast } from './Forecast';
import { ParameterCards } from './ParameterCards';

const headers = {
  AQI: { title: 'AP.AIR_QUALITY.EXTERIOR_AQI', description: 'AP.AIR_QUALITY.EXTERIOR_AQI_DESCRIPTION' },
  POLLEN: { title: 'AP.AIR_QUALITY.POLLEN_LEVEL', description: 'AP.AIR_QUALITY.POLLEN_LEVEL_DESCRIPTION' },
};

/** Replaces a pollen chart without any values. */
function AllergyFreePanel({ choosedMonth, onPressInfo }: { choosedMonth: boolean; onPressInfo: () => void }) {
  const date = useNow((now) => dateText(now, { day: 'numeric', month: 'long' }));
  const today = `${translate('WASHING_CMD&CTRL.APPLIANCE_ACTIVITY.TODAY')} ${date}`;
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

interface OutdoorSectionProps {
  kind: AQEnums;
  air: AirQuality | undefined;
  profile: AllergicProfile | undefined;
  onPressInfo: (band?: Band) => void;
}

/** Particles or pollen: history, current values and forecast. */
export function OutdoorSection({ kind, air, profile, onPressInfo }: OutdoorSectionProps) {
  const [choosedMonth, setChoosedMonth] = useState(false);
  const [index, setIndex] = useState(0);
  const dataSets = buildGeneralObjectsAQI_POLLENS(air, kind, choosedMonth);
  const [together] = dataSets;
  // The panel names every kind of pollen, so each must have been measured.
  const isPollenFree = kind === AQEnums.POLLEN && dataSets.every(({ days }) => isAllergyFree(days));

  return (
    <Box gap={12} testID={`section-${kind}`}>
      <ChartHeader
        {...headers[kind]}
        {...(kind === AQEnums.POLLEN && !profile && { description: 'AP.AIR_QUALITY.GENERAL_ADVICE' })}
        choosedMonth={choosedMonth}
        onChange={setChoosedMonth}
      />
      <AirCard>
        {isPollenFree ? (
          <AllergyFreePanel choosedMonth={choosedMonth} onPressInfo={() => onPressInfo()} />
        ) : (
          <>
            <AirQualityChartContainer
              graphName={kind}
              datasource={(dataSets[index] ?? together).days}
              choosedMonth={choosedMonth}
              onPressInfo={onPressInfo}
            />
            <ChipRow
              choices={dataSets.map(({ title }, value) => ({ value, label: translate(title) }))}
              value={index}
              onChange={setIndex}
            />
          </>
        )}
        <Divider />
        <Typography variant="body_md_bold" headingLevel={3}>
          {translate('AP.AIR_QUALITY.PARAMETERS')}
        </Typography>
        <ParameterCards type={kind} air={air} profile={profile} />
        <Divider />
        <Forecast from={kind} air={air} />
      </AirCard>
    </Box>
  );
}
