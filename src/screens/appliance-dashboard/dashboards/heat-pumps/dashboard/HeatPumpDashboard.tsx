/*
 * Chooses the parts of a heat pump's dashboard by three facts: whether it's offline, whether it's
 * on, and whether it's in pool mode. Offline, ResetWifi takes the place of the notes, the hero and
 * the modes, while the temperatures stay and are marked as old. In pool mode, the rooms are left
 * out. The component also keeps the error log fresh for as long as it's shown.
 */
import { useKeptFresh } from '@/_shared/blocks/page-status/useKeptFresh';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { usePresentMinute } from '@/app/core/usePresentMinute';
import { useFromAppliance } from '@/appliances/hooks/useFromAppliance';
import { useParameter } from '@/appliances/hooks/useParameter';
import { AtwMachMode } from '@/appliances/model/machineModes';
import { ReachNotes } from '../../../components/ReachNotes';
import { useReach } from '../../../components/useReach';
import { DashboardContainer } from '../../../frame/components/DashboardContainer';
import type { DashboardBodyProps } from '../../../model/dashboardBodies';
import { airToWaterSlice } from '../state/airToWaterSlice';
import { AtwSpecialFeatures } from './AtwSpecialFeatures';
import { AwTutorial } from './AwTutorial';
import { HelpConnection } from './HelpConnection';
import { InactiveMode } from './InactiveMode';
import { ModeAndPlans } from './ModeAndPlans';
import { OutdoorError } from './OutdoorError';
import { PumpHero } from './PumpHero';
import { ResetWifi } from './ResetWifi';
import { Rooms } from './Rooms';
import { Temperatures } from './Temperatures';

/** The dashboard of a heat pump for rooms: its status, its faults, and all its zones and functions. */
export function HeatPumpDashboard({ macAddress }: DashboardBodyProps) {
  const dispatch = useAppDispatch();
  const reach = useReach(macAddress);
  // A status that hasn't been reported counts as off.
  const isOn = useParameter('onOffStatus', macAddress) === '1';
  // Those of the thermostats too.
  const errors = useFromAppliance(
    (pump) =>
      Object.entries(pump?.lastShadow?.parameters ?? {})
        .flatMap(([name, value]) => (name.startsWith('error') ? [value?.parNewVal] : []))
        .join(),
    macAddress,
  );
  const isForPool = useParameter('machMode', macAddress) === AtwMachMode.POOL;
  // A missing log and an empty currentError both count as no known fault.
  const isFaultKnown = useAppSelector((state) => !!airToWaterSlice.selectors.getErrorLog(state)?.currentError?.length);
  const minute = usePresentMinute();
  // The log may tell later than the heat pump that a fault is over.
  const subject = [macAddress, errors, isFaultKnown && minute].join(' ');
  // The subject changes with the heat pump, with its error values and, during a known fault, with
  // the minute. For address m, errors '0,3' and no known fault it's 'm 0,3 false', which stays the
  // same as time passes.
  useKeptFresh(() => dispatch(airToWaterSlice.actions.retrieveErrorLog({ macAddress })), subject);

  // Other values of reach are passed to ReachNotes and leave the controls on the screen.
  const isOffline = reach === 'OFFLINE';
  // The key remounts the content when the address changes, so no local state carries over from one
  // heat pump to the next.
  return (
    <DashboardContainer key={macAddress}>
      {isOffline ? (
        <ResetWifi />
      ) : (
        <>
          <ReachNotes macAddress={macAddress} reach={reach} leavesTimeouts leavesFaults={isFaultKnown} />
          <OutdoorError />
          <PumpHero macAddress={macAddress} />
          {isOn && <ModeAndPlans />}
        </>
      )}
      {isForPool && isOn && !isOffline && <InactiveMode />}
      <Temperatures macAddress={macAddress} isOld={isOffline} withoutZones={isForPool} />
      {!isForPool && <Rooms />}
      {isOn && !isOffline && <AtwSpecialFeatures />}
      <HelpConnection macAddress={macAddress} />
      <AwTutorial activityRunning={isOn && !isOffline} />
    </DashboardContainer>
  );
}
