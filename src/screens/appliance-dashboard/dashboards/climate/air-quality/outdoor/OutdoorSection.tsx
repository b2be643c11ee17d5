/*
 * Shows one kind of outdoor value, with a header, a chart or an allergy-free panel, the current
 * values and a forecast. The chosen period and the chosen chip are local state, so the two
 * sections of a screen don't influence each other. The period decides which data sets are built,
 * and the chip picks one of them for the chart. If all pollen sets are free, the panel takes the
 * place of both chart and chips.
 */
import { useState } from 'react';
import { ChipRow } from '@/_shared/blocks/filter-page/ChipRow';
import { Box } from '@/_shared/design-system/components/Box';
import { Divider } from '@/_shared/design-system/components/charts/Divider';
import { Typography } from '@/_shared/design-system/components/Typography';
import { translate } from '@/app/core/translate';
import type { AirQuality, AllergicProfile } from '@/services/model/records/air';
import { AirCard } from '../components/AirCard';
import { ChartHeader } from '../components/ChartHeader';
import { AQEnums, type Band } from '../model/bands';
import { buildGeneralObjectsAQI_POLLENS, isAllergyFree } from '../model/outdoorAir';
import { AirQualityChartContainer } from './AirQualityChartContainer';
import { AllergyFreePanel } from './AllergyFreePanel';
import { Forecast } from './Forecast';
import { ParameterCards } from './ParameterCards';

const headers = {
  AQI: { title: 'AP.AIR_QUALITY.EXTERIOR_AQI', description: 'AP.AIR_QUALITY.EXTERIOR_AQI_DESCRIPTION' },
  POLLEN: { title: 'AP.AIR_QUALITY.POLLEN_LEVEL', description: 'AP.AIR_QUALITY.POLLEN_LEVEL_DESCRIPTION' },
};

interface OutdoorSectionProps {
  kind: AQEnums;
  air: AirQuality | undefined;
  profile: AllergicProfile | undefined;
  /**
   * The band is left out when the info is asked for from the allergy-free panel, which has no
   * single value to point at.
   */
  onPressInfo: (band?: Band) => void;
}

/** Particles or pollen: history, current values and forecast. */
export function OutdoorSection({ kind, air, profile, onPressInfo }: OutdoorSectionProps) {
  const [choosedMonth, setChoosedMonth] = useState(false);
  // A position in `dataSets`, kept when the period changes. If the new list has no set there, the
  // chart falls back to the first one.
  const [index, setIndex] = useState(0);
  const dataSets = buildGeneralObjectsAQI_POLLENS(air, kind, choosedMonth);
  const [together] = dataSets;
  // The panel names every kind of pollen, so each must have been measured.
  const isPollenFree = kind === AQEnums.POLLEN && dataSets.every(({ days }) => isAllergyFree(days));

  // The order of the spreads in the header matters: for pollen without a profile, the later one
  // replaces the description from `headers` with general advice and leaves the title alone.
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
