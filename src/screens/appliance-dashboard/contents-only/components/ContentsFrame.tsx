/*
 * Lays out a contents dashboard from top to bottom: a note on reach, the status panel, the
 * children and further rows. Record, phase and reach come from the store, so a dashboard supplies
 * nothing but its children.
 */
import type { ReactNode } from 'react';
import { useAppSelector } from '@/app/core/hooks';
import { useApplianceRecord } from '@/appliances/hooks/useApplianceRecord';
import { activeApplianceStatus } from '@/appliances/state/activeAppliance';
import { MoreRows } from '../../components/MoreRows';
import { ReachNotes } from '../../components/ReachNotes';
import { StatusPanel } from '../../components/StatusPanel';
import { useReach } from '../../components/useReach';
import { DashboardContainer } from '../../frame/components/DashboardContainer';

/** A dashboard with contents instead of controls, below the appliance's picture and status. */
export function ContentsFrame({ children }: { children: ReactNode }) {
  const appliance = useApplianceRecord();
  const phase = useAppSelector(activeApplianceStatus);
  const reach = useReach();
  // Without a record nothing is drawn, the children included.
  if (!appliance) return null;
  // Switched-off remote control gets no note. The panel counts as out of reach whatever `reach`
  // says, which disables its buttons.
  return (
    <DashboardContainer style={{ gap: 20 }}>
      {reach !== 'REMOTE_CONTROL_OFF' && <ReachNotes macAddress={appliance.macAddress} reach={reach} />}
      <StatusPanel appliance={appliance} phase={phase} isOutOfReach />
      {children}
      <MoreRows appliance={appliance} hasPrograms={false} />
    </DashboardContainer>
  );
}
