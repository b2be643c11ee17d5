import { useEffect, useRef } from 'react';
import { shallowEqual } from 'react-redux';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { DashboardContainer } from '../../../../../frame/components/DashboardContainer';
import type { DashboardBodyProps } from '../../../../../model/dashboardBodies';
import { AcTutorialsType } from '../../../tutorials/AcTutorialsType';
import { AcTips } from '../../components/AcTips';
import { PlansOf } from '../../PlansOf';
import { getGroupMoves, getLead, getMembers } from '../state/groupFacts';
import { AcGroupBody } from './AcGroupBody';
import { AcGroupHeader } from './AcGroupHeader';
import { GroupNotes } from './GroupNotes';

export function AcGroupDashboard({ macAddress: groupId }: DashboardBodyProps) {
  const dispatch = useAppDispatch();
  const lead = useAppSelector((state) => getLead(state)?.macAddress);

  // The broker reports what each unit does, but only the cloud knows the cause: a schedule, the group, or the unit
  // itself. So the group's data is reloaded after each change.
  const moves = useAppSelector(getGroupMoves);
  const read = useRef(moves);
  useEffect(() => {
    if (read.current === moves) return;
    read.current = moves;
    dispatch(appliancesSlice.actions.initApplianceDashboard({ macAddress: groupId }));
  }, [dispatch, groupId, moves]);

  // Their own schedules and holidays decide whether those of the group start them.
  const members = useAppSelector((state) => getMembers(state).map(({ macAddress }) => macAddress), shallowEqual);

  if (!lead) return null;
  return (
    <DashboardContainer>
      <PlansOf units={members} />
      <GroupNotes />
      <AcGroupHeader groupId={groupId} lead={lead} />
      <AcGroupBody groupId={groupId} lead={lead} />
      <AcTips type={AcTutorialsType.ACG_DASHBOARD} />
    </DashboardContainer>
  );
}
