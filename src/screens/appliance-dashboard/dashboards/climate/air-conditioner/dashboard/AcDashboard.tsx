/*
 * Puts together the dashboard of one air conditioner and works out the state that its parts share.
 * The state comes from the store and the present minute, so it can change as time passes without
 * anything new in the store. Header and body get the same value.
 */
import { useAppSelector } from '@/app/core/hooks';
import { usePresentMinute } from '@/app/core/usePresentMinute';
import { ReachNotes } from '../../../../components/ReachNotes';
import { DashboardContainer } from '../../../../frame/components/DashboardContainer';
import type { DashboardBodyProps } from '../../../../model/dashboardBodies';
import { AcTutorialsType } from '../../tutorials/AcTutorialsType';
import { AcTips } from '../components/AcTips';
import { getShownAcState } from '../state/acFacts';
import { usePlansOf } from '../usePlansOf';
import { AcDashboardBody } from './AcDashboardBody';
import { AcDashboardHeader } from './AcDashboardHeader';

export function AcDashboard({ macAddress }: DashboardBodyProps) {
  const now = new Date(usePresentMinute());
  const state = useAppSelector((store) => getShownAcState(store, macAddress, now));
  // Called for its effect alone, as nothing it returns is used here.
  usePlansOf(macAddress);
  return (
    <DashboardContainer>
      <ReachNotes macAddress={macAddress} />
      <AcDashboardHeader macAddress={macAddress} state={state} />
      <AcDashboardBody macAddress={macAddress} state={state} />
      <AcTips type={AcTutorialsType.DASHBOARD} />
    </DashboardContainer>
  );
}
