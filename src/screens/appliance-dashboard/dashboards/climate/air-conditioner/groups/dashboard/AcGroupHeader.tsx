/*
 * Draws the head of a group's dashboard. The lead unit stands for the group here: its address
 * gives the state info, the variant of the drawing and the temperature setting. Whether commands
 * are under way and which member has a fault come from selectors for the whole group. The status
 * then picks the drawing and decides whether a common temperature is shown, which needs a group
 * that works as one.
 */
import { shallowEqual } from 'react-redux';
import { useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { translate } from '@/app/core/translate';
import { ApplianceHero } from '@/appliances/components/hero/ApplianceHero';
import { portraitOf } from '@/appliances/components/hero/model/portraitOf';
import { useFromAppliance } from '@/appliances/hooks/useFromAppliance';
import { useIsStale } from '@/appliances/hooks/useIsStale';
import { useSetting } from '@/appliances/hooks/useSetting';
import { getErrorCode } from '@/appliances/model/applianceErrors';
import { ApplianceGroup } from '@/appliances/model/ApplianceType';
import type { ApplianceState } from '@/media/appliances/model/Drawing';
import { ProgramsTab } from '../../model/ProgramsTab';
import { worksAsOne } from '../model/groupState';
import type { GroupStatus } from '../model/GroupStatus';
import { getFaultyMember, getIsGroupSending } from '../state/groupFacts';
import { AcGroupHeaderButtons } from './AcGroupHeaderButtons';
import { AcGroupSubtitle } from './AcGroupSubtitle';
import type { GroupProps } from './GroupProps';
import { GroupTemperature } from './GroupTemperature';
import { useStateInfo } from './useStateInfo';

/**
 * The drawing knows fewer states than a group has, so several share one: PURIFYING looks like
 * WORKING. The Record type demands an entry for each status, so a new one can't be forgotten.
 */
const drawnAs: Record<GroupStatus, ApplianceState> = {
  WORKING: 'working',
  PURIFYING: 'working',
  ACTIVE: 'working',
  READY: 'idle',
  SCHEDULED: 'idle',
  ERROR: 'faulty',
  IRREGULARITY: 'faulty',
  NOT_CONNECTED: 'offline',
};

const openSchedules = () =>
  NavigationService.navigate(Screen.AirConditionerPrograms, { isGroup: true, tabView: ProgramsTab.schedules });

/** The group's state, temperature and schedules. */
export function AcGroupHeader({ groupId, lead }: GroupProps) {
  const { status, ...stateInfo } = useStateInfo(lead);
  const variant = useFromAppliance((unit) => unit && portraitOf(unit, undefined).variant, lead);
  const isStale = useIsStale();
  const isTemperatureChanging = useSetting('tempSel', lead).state === 'waiting';
  // While the lead's temperature is waiting, the title keeps naming the state instead of changing
  // to PROCESSING. The subtitle gets both flags and can tell the two cases apart.
  const isLoading = useAppSelector(getIsGroupSending) && !isTemperatureChanging;
  // Makes a new object at each call, so shallowEqual compares the two fields. Without it, each
  // store update would cause a render. When no member has a fault, applianceId is undefined.
  const fault = useAppSelector((state) => {
    const unit = getFaultyMember(state);
    return { applianceId: unit?.macAddress, errorCode: getErrorCode(unit) };
  }, shallowEqual);

  return (
    <ApplianceHero
      type={ApplianceGroup.AC_GROUP}
      state={drawnAs[status]}
      variant={variant}
      isStale={isStale}
      status={translate(isLoading ? 'AC.DASHBOARD.PROCESSING' : stateInfo.title)}
    >
      <AcGroupSubtitle {...{ groupId, isLoading, isTemperatureChanging, stateInfo }} {...fault} />
      {worksAsOne(status) && <GroupTemperature groupId={groupId} lead={lead} />}
      <AcGroupHeaderButtons stateInfo={stateInfo} groupStatus={status} onPressSchedule={openSchedules} />
    </ApplianceHero>
  );
}
