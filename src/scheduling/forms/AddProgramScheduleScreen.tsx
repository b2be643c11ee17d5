import { useKuvRoute } from '@/app/core/useKuvRoute';
import { useApplianceRecord } from '@/appliances/hooks/useApplianceRecord';
import { isAC } from '@/appliances/model/ApplianceType';
import { AcScheduleForm } from './AcScheduleForm';
import { ProgramScheduleForm } from './ProgramScheduleForm';

export function AddProgramScheduleScreen() {
  const { params } = useKuvRoute<'AddProgramSchedule'>();
  const appliance = useApplianceRecord();
  if (!appliance) return null;
  const Form = isAC(appliance.applianceTypeName) ? AcScheduleForm : ProgramScheduleForm;
  return <Form key={appliance.macAddress} {...params} appliance={appliance} />;
}
