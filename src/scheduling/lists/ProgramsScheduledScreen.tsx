import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { getActiveApplianceGroup } from '@/appliances/groups/state/activeGroup';
import { isAC } from '@/appliances/model/ApplianceType';
import { getActiveApplianceType } from '@/appliances/state/activeAppliance';
import { EnergyPlanSection } from '../smart-energy/components/EnergyPlanSection';
import { AirConditionerSchedules } from './AirConditionerSchedules';
import { ScheduledPrograms } from './ScheduledPrograms';

export function ProgramsScheduledScreen() {
  const isClimate = useAppSelector((state) => !!getActiveApplianceGroup(state) || isAC(getActiveApplianceType(state)));
  const heatsWater = useAppSelector((state) => ['WH', 'HW'].includes(getActiveApplianceType(state) ?? ''));
  return (
    <PageFrame title={translate('SCHEDULES.TITLE')}>
      {heatsWater && <EnergyPlanSection />}
      {isClimate ? <AirConditionerSchedules /> : <ScheduledPrograms />}
    </PageFrame>
  );
}
