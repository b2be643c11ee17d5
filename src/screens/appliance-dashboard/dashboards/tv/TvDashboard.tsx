/*
 * Builds the dashboard of one television: header, notes on its reach, remote control, further rows
 * and tutorial. The television's status and the state of the connection are merged into one
 * obstacle, whose translated text is handed to the remote as the reason why it can't be used.
 */
import { useState } from 'react';
import { useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { useApplianceRecord } from '@/appliances/hooks/useApplianceRecord';
import { useFromAppliance } from '@/appliances/hooks/useFromAppliance';
import { liveSlice } from '@/appliances/live/state/liveSlice';
import { demoSlice } from '@/appliances/state/demoSlice';
import { MoreRows } from '../../components/MoreRows';
import { ReachNotes } from '../../components/ReachNotes';
import { useReach } from '../../components/useReach';
import { DashboardContainer } from '../../frame/components/DashboardContainer';
import type { DashboardBodyProps } from '../../model/dashboardBodies';
import { tvStatusOf } from './model/TvStatus';
import { Remote } from './remote/Remote';
import { TvDashboardHeader } from './TvDashboardHeader';
import { TVTutorial } from './tutorials/TVTutorial';

/** A remote control for the TV. */
export function TvDashboard({ macAddress }: DashboardBodyProps) {
  const appliance = useApplianceRecord(macAddress);
  const status = useFromAppliance(tvStatusOf, macAddress);
  const reach = useReach(macAddress);
  // Buttons are only sent by MQTT, and aren't queued while it's disconnected. The demo has no broker, and shows a
  // message for each button instead.
  const hasBroker = useAppSelector(
    (state) => liveSlice.selectors.isLive(state) || demoSlice.selectors.getIsDemoMode(state),
  );
  const [isTutorialAsked, setIsTutorialAsked] = useState(true);
  // React needs the same hooks on each render, so this return has to stay below them.
  if (!appliance) return null;

  const noKeys = status === 'WORKING' ? undefined : `TV.NO_KEYS.${status}`;
  // A missing connection takes precedence over the status. With one, a television in standby gives
  // "TV.NO_KEYS.STAND_BY", and a working one gives no obstacle.
  const obstacle = hasBroker ? noKeys : 'DASHBOARD_FRAME.OUT_OF_REACH';
  // The key on `Remote` makes it start afresh for another television, so an open input drawer
  // isn't carried over.
  return (
    <DashboardContainer>
      <TvDashboardHeader macAddress={macAddress} status={status} isStale={reach === 'STALE'} />
      <ReachNotes macAddress={macAddress} reach={reach} />
      <Remote key={macAddress} macAddress={macAddress} obstacle={obstacle && translate(obstacle)} />
      <MoreRows appliance={appliance} hasPrograms={false} />
      <TVTutorial isVisible={isTutorialAsked} setIsVisible={setIsTutorialAsked} />
    </DashboardContainer>
  );
}
