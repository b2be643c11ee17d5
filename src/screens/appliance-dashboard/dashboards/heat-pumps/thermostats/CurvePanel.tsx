/*
 * Draws a zone's heating or cooling curve from the pump's last reported parameters and, if the
 * zone is set to a manual curve, a slider below it for shifting the curve. The slider writes
 * through useSetting, whose state also feeds the failure note. The panel keeps no state of its
 * own, so the chart and the slider follow the appliance.
 */
import { DataVisualization } from '@/_shared/design-system/components/charts/DataVisualization';
import { useDesignSystem } from '@/_shared/design-system/components/DesignSystemProvider';
import { PageBlock } from '@/_shared/design-system/components/parameter-page/PageBlock';
import { Slider } from '@/_shared/design-system/components/sliders/Slider';
import { DataVizPanelChartType } from '@/_shared/design-system/model/DataVizPanelChartType';
import { translate } from '@/app/core/translate';
import { numberOf } from '@/app/core/units';
import { useFromAppliance } from '@/appliances/hooks/useFromAppliance';
import { useParameter } from '@/appliances/hooks/useParameter';
import { useSetting } from '@/appliances/hooks/useSetting';
import { valuesIn } from '@/appliances/model/parameterOf';
import { FailureNote } from '../../../components/FailureNote';
import { RoomMode } from '../model/roomMode';
import { curveOf, curvePoints, generateLabelX } from './model/heatingCurve';

interface CurvePanelProps {
  /**
   * Must be numeric, as the names of the zone's parameters are built from it.
   */
  idZone: string;
  mode: RoomMode;
}

/** The curve of a zone's water temperature by outdoor temperature, and the manual shift of that curve. */
export function CurvePanel({ idZone, mode }: CurvePanelProps) {
  const { colors } = useDesignSystem().semanticTkn;
  // Number drops leading zeros, so '01' leads to manualCurveZ1 and curveOffsetZ1. curveOf gets the
  // id as it was passed.
  const zone = Number(idZone);
  const isManual = useParameter(`manualCurveZ${zone}`) === '1';
  const isRunning = useParameter('onOffStatus') === '1';
  const offset = useSetting(`curveOffsetZ${zone}`);
  const curve = useFromAppliance((pump) => curveOf(valuesIn(pump?.lastShadow?.parameters), idZone, mode));
  // Any mode other than HEAT is coloured and labelled as cooling.
  const isHeating = mode === RoomMode.HEAT;
  const warmth = isHeating ? colors.kuv_sem_color_temperature_warm : colors.kuv_sem_color_temperature_cool;
  // The disabled colour marks a pump that isn't running, which includes one whose status is
  // unknown.
  const color = isRunning ? warmth : colors.kuv_sem_color_state_disabledContainer;
  // The 0 is for an offset that can't be read as a number. If the offset is undefined, the slider
  // isn't shown at all, so that nobody shifts a curve from a made-up starting point.
  const shift = numberOf(offset.value) ?? 0;
  return (
    <>
      <DataVisualization.DataVizPanel
        titleArea={[{ plain: translate('ATW.THERMOSTAT_TEMP_SEL.CHART_Y_LABEL') }]}
        titleXAxis={translate('ATW.THERMOSTAT_TEMP_SEL.CHART_X_LABEL')}
        chart={{
          chartType: DataVizPanelChartType.STACKED_AREA,
          chartData: [curvePoints(curve, isRunning).map((point) => ({ ...point, color }))],
          showXLabels: true,
          customYLabels: generateLabelX(0, 100),
        }}
        infoBox={{
          type: 'suggestion',
          label: translate(`ATW.THERMOSTAT_TEMP_SEL.${isManual ? 'MANUAL_MODE' : 'AUTO_MODE'}`),
        }}
      />
      {isManual && offset.value !== undefined && (
        <PageBlock description={translate(`ATW.THERMOSTAT_TEMP_SEL.HEADER_SLIDER${isHeating ? '_HEAT' : ''}`)}>
          <Slider.Horizontal
            min={-2}
            max={2}
            initialValues={[shift]}
            type="numbered"
            variant="discrete"
            withDefaultBackground
            onChange={(chosen) => offset.choose(chosen)}
            accessibilityLabel={translate('ATW.THERMOSTAT_TEMP_SEL.OFFSET')}
          />
          <FailureNote state={offset.state} />
        </PageBlock>
      )}
    </>
  );
}
