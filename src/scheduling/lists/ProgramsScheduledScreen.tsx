/*
 * Shows the schedules page inside its frame. The type of the active appliance picks a list
 * registered at `ownScheduleLists`, and the fallback is one of two general lists, chosen by
 * whether the appliance is a climate one.
 */
import { SkeletonRow } from '@/_shared/design-system/components/layout/SkeletonRow';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { useAppSelector } from '@/app/core/hooks';
import { LazyEntryView } from '@/app/core/LazyEntryView';
import { translate } from '@/app/core/translate';
import { getActiveApplianceGroup } from '@/appliances/groups/state/activeGroup';
import { isAC } from '@/appliances/model/ApplianceType';
import { getActiveApplianceType } from '@/appliances/state/activeAppliance';
import { AirConditionerSchedules } from './AirConditionerSchedules';
import { ownScheduleLists } from './model/ownScheduleLists';
import { ScheduledPrograms } from './ScheduledPrograms';

export function ProgramsScheduledScreen() {
  // An active group counts as climate whatever its appliances are, so the type decides only when
  // no group is active.
  const isClimate = useAppSelector((state) => !!getActiveApplianceGroup(state) || isAC(getActiveApplianceType(state)));
  const type = useAppSelector(getActiveApplianceType);
  return (
    <PageFrame title={translate('SCHEDULES.TITLE')}>
      <LazyEntryView
        point={ownScheduleLists}
        for={type}
        props={{}}
        placeholder={<SkeletonRow />}
        fallback={isClimate ? <AirConditionerSchedules /> : <ScheduledPrograms />}
      />
    </PageFrame>
  );
}
