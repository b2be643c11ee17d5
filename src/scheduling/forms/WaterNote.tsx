import { InfoBox } from '@/_shared/design-system/components/charts/InfoBox';
import { useWaterWarning } from '@/screens/appliance-dashboard/dashboards/water-heaters/useWaterWarning';
import { getIsItemDisabled } from '../model/formSteps';
import type { FormNotesProps } from './ScheduleForm';

/** The danger of the temperature at which a planned start keeps the water. */
export function WaterNote({ appliance, form }: Pick<FormNotesProps, 'appliance' | 'form'>) {
  const hasTemperature = !getIsItemDisabled('TEMPERATURE', form, appliance.series);
  const warning = useWaterWarning(hasTemperature ? form.temperature : undefined);
  return !!warning && <InfoBox.Standalone type="warning" description={warning} />;
}
