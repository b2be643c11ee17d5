/*
 * Puts together the dashboard of a laundry appliance from one set of facts. The facts are selected
 * once and handed down, together with the reach and a shared starter, so that the sections agree
 * with each other. They also decide between the two main views: the current cycle, or the programs
 * to choose from.
 */
import { useIsFocused } from '@react-navigation/native';
import { shallowEqual } from 'react-redux';
import { lazyPart } from '@/_shared/design-system/components/lazyPart';
import { useAppSelector } from '@/app/core/hooks';
import { demoSlice } from '@/appliances/state/demoSlice';
import { PlanRefusedNote } from '@/scheduling/smart-energy/components/PlanRefusedNote';
import { useReach } from '../../components/useReach';
import { useScrollToNews } from '../../components/useScrollToNews';
import { DashboardContainer } from '../../frame/components/DashboardContainer';
import type { DashboardBodyProps } from '../../model/dashboardBodies';
import { ScenarioOnDashboard } from '../energy/scenarios/ScenarioOnDashboard';
import { Attention } from './components/Attention';
import { FurtherRows } from './components/FurtherRows';
import { UnitSwitch } from './components/UnitSwitch';
import { ApplianceDashboardHeader } from './header/ApplianceDashboardHeader';
import { useDashboardData } from './hooks/useDashboardData';
import { holdsOtherLoad, waitsForSmartGrid } from './model/headerRules';
import { isOccupied } from './model/runningCycle';
import { CurrentCycle } from './programs/CurrentCycle';
import { Programs } from './programs/Programs';
import { useLaundryStart } from './start/useLaundryStart';
import { getDashboardFacts, getRunningCycle } from './state/dashboardFacts';

/** Few people have an energy provider. */
const Tips = lazyPart('WASHTutorials', async () => (await import('./tutorials/WASHTutorials')).WASHTutorials);

/** Washing machines, washer-dryers, dryers, dishwashers, garment cabinets, and both units of a laundry centre. */
export function LaundryDashboard({ macAddress }: DashboardBodyProps) {
  const facts = useAppSelector((state) => getDashboardFacts(state, macAddress), shallowEqual);
  const reach = useReach(macAddress);
  const isDemoMode = useAppSelector(demoSlice.selectors.getIsDemoMode);
  // Reduced to a boolean within the selector, so that other changes of the cycle don't render the
  // whole dashboard again.
  const isRecorded = useAppSelector((state) => !!getRunningCycle(state, macAddress)?.activityStarted);
  const isFocused = useIsFocused();
  // Shared by Attention, which starts the check-up program, and Programs.
  const starter = useLaundryStart();
  // The ref has to be attached to the container below for the scrolling to work.
  const scrollView = useScrollToNews(macAddress, facts.commandId);
  useDashboardData(facts);

  // An appliance that waits for the smart grid doesn't count as having a cycle, even when its
  // phase is an occupied one. Its programs stay visible instead.
  const hasCycle = isOccupied(facts.phase) && !waitsForSmartGrid(facts);
  // Tips need a known provider. They are left out for type 'NC' and in demo mode.
  const hasEnergyTips = !!facts.providerName && facts.applianceType !== 'NC' && !isDemoMode;
  // The unit switch is only shown if the facts name a unit. The tips are mounted only while the
  // screen is focused, so they go away when another screen covers the dashboard.
  return (
    <DashboardContainer ref={scrollView}>
      {facts.unit !== '' && <UnitSwitch macAddress={macAddress} unit={facts.unit} />}
      <ApplianceDashboardHeader facts={facts} reach={reach} />
      <PlanRefusedNote macAddress={macAddress} hasOtherLoad={holdsOtherLoad(facts, isRecorded)} />
      <Attention facts={facts} reach={reach} starter={starter} />
      {hasCycle ? <CurrentCycle facts={facts} /> : <Programs facts={facts} reach={reach} starter={starter} />}
      <ScenarioOnDashboard />
      <FurtherRows facts={facts} />
      {hasEnergyTips && isFocused && <Tips type="smart_solar" isVisible />}
    </DashboardContainer>
  );
}
