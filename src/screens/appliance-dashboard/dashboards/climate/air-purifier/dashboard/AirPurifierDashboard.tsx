/*
 * Stacks the purifier's dashboard: notes on reach and faults, the current state, the controls and
 * the links to its care.
 */
import { ReachNotes } from '../../../../components/ReachNotes';
import { DashboardContainer } from '../../../../frame/components/DashboardContainer';
import type { DashboardBodyProps } from '../../../../model/dashboardBodies';
import { FaultNote } from '../faults/FaultNote';
import { AirPurifierAnimation } from './AirPurifierAnimation';
import { AirPurifierModesPanel } from './AirPurifierModesPanel';
import { CareRows } from './CareRows';

export function AirPurifierDashboard({ macAddress }: DashboardBodyProps) {
  // The key remounts everything for another appliance, so that an open drawer or question isn't
  // carried over to it.
  return (
    <DashboardContainer key={macAddress}>
      <ReachNotes macAddress={macAddress} faultNote={<FaultNote />} />
      <AirPurifierAnimation />
      <AirPurifierModesPanel />
      <CareRows />
    </DashboardContainer>
  );
}
