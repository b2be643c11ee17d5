/*
 * Lets the user drag a slider to choose the hot water's target temperature, and shows what affects
 * it. While dragging, a local value replaces the stored target in the large text and the warning;
 * on release it is dropped and the value goes to `useTargetTemperature`. That hook also says when
 * the scenario question has to be shown, and receives its answer. The slider appears only while
 * the appliance can be driven, but the next start, the scenario row and the level panel don't
 * depend on that.
 */
import { useState } from 'react';
import { Box } from '@/_shared/design-system/components/Box';
import { Slider } from '@/_shared/design-system/components/sliders/Slider';
import { useDesignSystem } from '@/_shared/design-system/components/DesignSystemProvider';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { Typography } from '@/_shared/design-system/components/Typography';
import { translate } from '@/app/core/translate';
import { temperatureText } from '@/app/core/units';
import { useMacAddress } from '@/appliances/hooks/useMacAddress';
import { usePresentMinute } from '@/app/core/usePresentMinute';
import { FailureNote } from '../../../components/FailureNote';
import { ReachNotes } from '../../../components/ReachNotes';
import { useReach } from '../../../components/useReach';
import { canDrive } from '../../../model/reach';
import { ScenarioRow } from '../../water-heaters/dashboard/ScenarioRow';
import { useWaterWarning } from '../../water-heaters/useWaterWarning';
import { comingSlotOf, nextSlotText } from '../schedules/model/comingSlot';
import { useTemperatureRange } from '../schedules/useTemperatureRange';
import { Hindrance } from '../thermostats/PlaceNotice';
import { useModesInForce } from '../useModesInForce';
import { DHWLevelPanel } from './DHWLevelPanel';
import { openTankModes } from './openTankModes';
import { ScenarioQuestion } from './ScenarioQuestion';
import { useTankSchedules } from './useTankSchedules';
import { useTargetTemperature } from './useTargetTemperature';

/**
 * Tells when the active schedule's next slot starts. It is a component of its own, so its hooks
 * for the clock and the schedules belong to this line of text rather than to the whole screen.
 */
function NextStart() {
  const { active } = useTankSchedules();
  const now = new Date(usePresentMinute());
  const { onGoingHolidayMode } = useModesInForce();
  // Without an active schedule this is undefined and no slot is looked up.
  const next = active && comingSlotOf(active, now);
  // During an ongoing holiday the next start is left out, even if a slot was found.
  if (!next || onGoingHolidayMode) return null;
  return (
    <Typography variant="body_md_regular" textAlign="center">
      {nextSlotText(next)}
    </Typography>
  );
}

/** Sets the water's temperature. */
export function DHWManagementScreen() {
  const macAddress = useMacAddress();
  const reach = useReach();
  const { semanticTkn } = useDesignSystem();
  const range = useTemperatureRange('tempSelDhw');
  // Holds the stored value, the state of saving it, and the question that may come before a
  // change. The slider, the failure note and the dialog share this one instance, so an answer
  // reaches the choice that raised it.
  const target = useTargetTemperature();
  /** While the slider is being dragged. An interrupted drag ends at the old value. */
  const [moved, setMoved] = useState<number>();
  // Judges the dragged value if there is one, so the warning follows the slider before anything is
  // submitted. With a target of 50 and the slider at 55, it is 55 that gets checked.
  const warning = useWaterWarning(moved ?? target.value, 'tempDhw');
  return (
    <PageFrame
      title={translate('ATW.DHW')}
      buttons={{
        buttonPrimary: {
          label: translate('ATW.DHW_DETAIL.OPTIONS.TITLE'),
          variant: 'secondary',
          onPress: openTankModes,
          testID: 'options',
        },
      }}
    >
      <ReachNotes macAddress={macAddress} reach={reach} />
      {canDrive(reach) && <Hindrance place="Dhw" />}
      <FailureNote state={target.state} />
      <Box alignItems="center">
        <Typography variant="title_lg" testID="target">
          {temperatureText(moved ?? target.value)}
        </Typography>
        <Typography variant="body_sm_regular">{translate('HPWH.SETTINGS.TARGET_TEMPERATURE')}</Typography>
        {warning && (
          <Typography variant="body_sm_regular" textAlign="center">
            {warning}
          </Typography>
        )}
      </Box>
      {canDrive(reach) && (
        <Slider.Vertical
          min={range.min}
          max={range.max}
          stepSize={range.step}
          initialVal={target.value ?? range.min}
          backgroundColor={semanticTkn.colors.kuv_sem_color_temperature_warmContainer}
          valueText={temperatureText}
          accessibilityLabel={translate('HPWH.SETTINGS.TARGET_TEMPERATURE')}
          onPanResponderMove={(celsius) => setMoved(celsius === target.value ? undefined : celsius)}
          onChange={(celsius) => {
            // Ends the preview, so that the text shows the target's own value again. Otherwise the
            // dragged value would keep covering it, for instance after the question is declined.
            setMoved(undefined);
            // Only the release submits a value; the moves before it change nothing but the
            // preview.
            target.choose(celsius);
          }}
        />
      )}
      <NextStart />
      <ScenarioRow macAddress={macAddress} />
      <DHWLevelPanel />
      <ScenarioQuestion isVisible={target.isAsking} onAnswer={target.answer} />
    </PageFrame>
  );
}
