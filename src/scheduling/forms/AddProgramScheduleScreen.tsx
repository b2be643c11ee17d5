/*
 * Picks the schedule form for the appliance: the one registered for its type, else the one for air
 * conditioners or the general one.
 */
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { useLazyEntry } from '@/app/core/useLazyEntry';
import { useApplianceRecord } from '@/appliances/hooks/useApplianceRecord';
import { isAC } from '@/appliances/model/ApplianceType';
import { AcScheduleForm } from './AcScheduleForm';
import { scheduleForms } from './model/scheduleForms';
import { ProgramScheduleForm } from './ProgramScheduleForm';

export function AddProgramScheduleScreen() {
  const { params } = useKuvRoute<'AddProgramSchedule'>();
  const appliance = useApplianceRecord();
  const own = useLazyEntry(scheduleForms, appliance?.applianceTypeName);
  if (!appliance) return null;
  // Both states are handled before the choice below, where a missing value has to mean that no
  // form is registered.
  if (own.status === 'loading') return <PageFrame status="loading" />;
  if (own.status === 'failed') return <PageFrame status="failed" onRetry={() => own.retry()} />;
  const Form = own.value ?? (isAC(appliance.applianceTypeName) ? AcScheduleForm : ProgramScheduleForm);
  // The key remounts the form for another appliance, as `ScheduleForm` reads its initial values
  // just once.
  return <Form key={appliance.macAddress} {...params} appliance={appliance} />;
}
