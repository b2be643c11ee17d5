import { nanoid } from '@reduxjs/toolkit';
import { shallowEqual } from 'react-redux';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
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
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import type { ApplianceState } from '@/media/appliances/model/Drawing';
import { SetTemperature, TemperatureControls } from '../../dashboard/TemperatureControls';
import type { TemperatureChange } from '../../model/acStates';
import { ProgramsTab } from '../../model/ProgramsTab';
import { statePresentation } from '../../model/statePresentation';
import { stepsFrom } from '../../model/temperatureSteps';
import { getShownAcState } from '../../state/acFacts';
import { worksAsOne } from '../model/groupState';
import type { GroupStatus } from '../model/GroupStatus';
import { getFaultyMember, getFollowers, getIsGroupSending } from '../state/groupFacts';
import { AcGroupHeaderButtons } from './AcGroupHeaderButtons';
import { AcGroupSubtitle } from './AcGroupSubtitle';
import type { GroupProps } from './GroupProps';
import { useStateInfo } from './useStateInfo';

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

const { actions, selectors } = appliancesSlice;

/**
 * The target temperature of the members that follow the group. Members that run a program of their own aren't changed.
 */
function GroupTemperature({ groupId, lead }: GroupProps) {
  const dispatch = useAppDispatch();
  const { value, state } = useSetting('tempSel', lead);
  const members = useAppSelector((store) => getFollowers(store).map(({ macAddress }) => macAddress), shallowEqual);
  const isIgnored = useAppSelector((store) => statePresentation[getShownAcState(store, lead)].ignoresTemperature);
  const definition = useAppSelector(
    (store) => selectors.getCommandsOf(store, lead)?.settings?.setParameters?.parameters?.tempSel,
  );
  if (isIgnored) return null;

  const { next, limitTo } = stepsFrom(value, definition);
  function step(change: TemperatureChange) {
    const wish = { id: nanoid(), macAddress: lead, name: 'tempSel', value: String(next(change)) };
    dispatch(actions.chooseSetting({ ...wish, group: { groupId, members } }));
  }

  return (
    <TemperatureControls onStep={step} obstacleTo={limitTo} hasFailed={state === 'failed'}>
      <SetTemperature value={value} isWaiting={state === 'waiting'} />
    </TemperatureControls>
  );
}

/** The group's state, temperature and schedules. */
export function AcGroupHeader({ groupId, lead }: GroupProps) {
  const { status, ...stateInfo } = useStateInfo(lead);
  const variant = useFromAppliance((unit) => unit && portraitOf(unit, undefined).variant, lead);
  const isStale = useIsStale();
  const isTemperatureChanging = useSetting('tempSel', lead).state === 'waiting';
  const isLoading = useAppSelector(getIsGroupSending) && !isTemperatureChanging;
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
