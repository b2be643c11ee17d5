/*
 * Shows a calculated run in a chart of the prices, with a drawer that explains the colours. The
 * caller supplies the run, and when there is none a warning takes the place of the chart. Chart
 * and drawer receive the same tariff, so the explained colours belong to the hours on display.
 * Whether the drawer is open is local state, set by a press in the chart.
 */
import { useState } from 'react';
import { Box } from '@/_shared/design-system/components/Box';
import { InfoBox } from '@/_shared/design-system/components/charts/InfoBox';
import { Typography } from '@/_shared/design-system/components/Typography';
import { translate } from '@/app/core/translate';
import type { Run } from '@/scheduling/delayed-start/model/timing';
import { SmartTariffSuggestedSchedule } from '@/scheduling/delayed-start/tariff/SmartTariffSuggestedSchedule';
import type { TariffHour } from '@/services/configuration/model/Configuration';
import { SmartTariffColorMeaningDrawer } from './SmartTariffColorMeaningDrawer';

/** A program's start and end, in a chart of the day's prices. */
export function RunOnTariff({ run, tariff }: { run: Run | undefined; tariff: readonly TariffHour[] }) {
  const [isExplaining, setIsExplaining] = useState(false);
  // This return has to stay below the hook, because a run can come and go between renders and
  // React needs the same hooks each time.
  if (!run) return <InfoBox.Standalone type="warning" description={translate('SMART_SOLAR.SMART_TARIFF.TOO_SHORT')} />;
  return (
    <Box gap={8}>
      <Box
        padding={16}
        backgroundColorKey="kuv_sem_color_surface_containerLow"
        borderRadiusKey="kuv_sem_border_radius_lg"
      >
        <SmartTariffSuggestedSchedule
          suggestedTime={run.start}
          suggestedCycleEnd={run.end}
          energyTariffList={tariff}
          showLegend
          onPressFace={() => setIsExplaining(true)}
        />
      </Box>
      <Typography variant="body_xs_regular" colorKey="kuv_sem_color_onSurface_secondary">
        {translate('WASHING_CMD&CTRL.SMART_TARIFF.SOURCE')}
      </Typography>
      <SmartTariffColorMeaningDrawer tariff={tariff} isVisible={isExplaining} onClose={() => setIsExplaining(false)} />
    </Box>
  );
}
