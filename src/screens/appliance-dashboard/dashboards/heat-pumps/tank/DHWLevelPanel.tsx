/*
 * Shows the measured tank temperature as a level bar between two labelled ends. The reading and
 * the tank heater's status go into `waterLevelOf`, whose result supplies both the bar's position
 * and its end labels.
 */
import { DataVisualization } from '@/_shared/design-system/components/charts/DataVisualization';
import { useDesignSystem } from '@/_shared/design-system/components/DesignSystemProvider';
import { PageSection } from '@/_shared/design-system/components/page/PageSection';
import { DataVizPanelChartType } from '@/_shared/design-system/model/DataVizPanelChartType';
import { LevelBarType } from '@/_shared/design-system/model/LevelBarType';
import { useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { temperatureText } from '@/app/core/units';
import { useParameter } from '@/appliances/hooks/useParameter';
import { getMappedAttributes } from '@/appliances/state/activeAppliance';
import { waterLevelOf } from './model/waterLevel';

/** The water's temperature, and the highest one that the tank supports. */
export function DHWLevelPanel() {
  const { colors } = useDesignSystem().semanticTkn;
  // The attributes can be absent, in which case the heater status is undefined and is passed on
  // like that.
  const heater = useAppSelector((state) => getMappedAttributes(state)?.dhwTankHeaterStatus);
  const measured = useParameter('tempDhw');
  // Without a reading there is no level to draw, so the section disappears. This return has to
  // stay below the hooks, which must run in the same order on each render.
  if (!measured) return null;
  // The bar itself runs from 0 to `range`, while its ends are labelled with `lower` and `max`. So
  // `y` has to be on the scale of the bar, not a plain temperature.
  const { lower, max, range, y } = waterLevelOf(measured, heater);
  return (
    <PageSection title={translate('GLOBALS.GENERAL.TEMPERATURE')}>
      <DataVisualization.DataVizPanel
        chart={{
          chartType: DataVizPanelChartType.LEVEL_BAR,
          levelBarType: LevelBarType.COMPARISON,
          chartData: [
            {
              x: translate('GLOBALS.GENERAL.LABELLED', {
                label: translate('ATW.WT.DASHBOARD.IN_THE_TANK'),
                value: temperatureText(measured),
              }),
              y,
              color: colors.kuv_sem_color_accent_primary,
            },
          ],
          min: { value: 0, label: temperatureText(lower) },
          max: { value: range, label: temperatureText(max) },
        }}
      />
    </PageSection>
  );
}
