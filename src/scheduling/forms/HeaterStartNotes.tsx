/*
 * Collects the notes that matter before a water heater's start is saved. `ScheduleForm` renders
 * them while the form is being edited, so they follow the values being chosen.
 */
import { InfoBox } from '@/_shared/design-system/components/charts/InfoBox';
import { timeText } from '@/app/core/dates';
import { translate } from '@/app/core/translate';
import { useParameter } from '@/appliances/hooks/useParameter';
import { HolidayNote } from '../smart-energy/components/HolidayNote';
import type { FormNotesProps } from './ScheduleForm';
import { WaterNote } from './WaterNote';

/** What a planned start leads to: no schedule switches a water heater off again. */
export function HeaterStartNotes({ appliance, form, isSmartTariff }: FormNotesProps) {
  // The status is compared as text, so a missing one counts as off and shows no warning.
  const isOn = useParameter('onOffStatus', appliance.macAddress) === '1';
  const outcome = isSmartTariff ? 'SCHEDULES.HEATS_ONCE_UNTIL_OFF' : 'SCHEDULES.HEATS_UNTIL_OFF';
  // The last note names the time at which heating starts, so it's left out until one is chosen.
  return (
    <>
      <HolidayNote {...appliance} />
      {isSmartTariff && isOn && (
        <InfoBox.Standalone type="warning" description={translate('SCHEDULES.HEATS_ALREADY')} />
      )}
      <WaterNote appliance={appliance} form={form} />
      {!!form.startTime && <InfoBox.Standalone description={translate(outcome, { time: timeText(form.startTime) })} />}
    </>
  );
}
