/*
 * Shows a card about the energy plan of a unit, and keeps the data behind it current. The plan,
 * the running state and the clock together decide which text appears. The effects run even when no
 * card is shown, so the end of a plan can still be announced after its card has gone.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { useNow } from '@/app/core/useNow';
import { useNotification } from '@/notifications/useNotification';
import { PlanCard } from '@/scheduling/smart-energy/components/PlanCard';
import { configSlice } from '@/services/configuration/state/configSlice';
import { useScenario } from '../../../energy/scenarios/useScenario';
import { cardSmartGridSchedule } from '../../../laundry/model/smartGridTexts';
import { showToasts } from '../energyPlanNotices';
import { isInSmartGridWindow } from '@/scheduling/smart-energy/model/startWindow';
import { ProgramsTab } from '../model/ProgramsTab';
import { getIsRunning } from '../state/unitFacts';
import type { AcStateProps } from '../model/acStates';

/** Shows a message when the cloud has confirmed that the energy plan is off. */
function useEndOfPlan(hasPlan: boolean) {
  const notify = useNotification();
  // Remembers the plan flag of the previous run. Starting from the current value means that a unit
  // without a plan causes no message on mount.
  const hadPlan = useRef(hasPlan);
  const tell = useEffectEvent(() => showToasts('smart_grid', notify));
  useEffect(() => {
    // Only a change from true to false tells the user. The flag must be updated after this test,
    // or the change would never be seen.
    if (hadPlan.current && !hasPlan) tell();
    hadPlan.current = hasPlan;
  }, [hasPlan]);
}

/** Shows that the energy provider may start the unit, and whether it may do so now. */
export function SmartGridCard({ macAddress, state }: AcStateProps) {
  const dispatch = useAppDispatch();
  const plan = useAppSelector((store) => configSlice.selectors.getSmartGridPlan(store, macAddress));
  const isRunning = useAppSelector((store) => getIsRunning(store, macAddress));
  const linkedProvider = useAppSelector((store) => configSlice.selectors.getSmartSolar(store)?.providers?.[0]?.name);
  // Depends on the clock as well as the plan, so the card can change when the start window opens
  // or closes.
  const isActive = useNow((now) => !!plan && isInSmartGridWindow(plan, new Date(now)));
  const provider = plan?.provider;
  useEndOfPlan(!!plan);
  useScenario(macAddress);
  // The running state isn't used inside but is a dependency, so the options are fetched again when
  // the unit starts or stops. Without a linked provider nothing is requested.
  useEffect(() => {
    if (linkedProvider)
      dispatch(configSlice.actions.retrieveSmartGridOptions({ macAddress, provider: linkedProvider }));
  }, [dispatch, macAddress, linkedProvider, isRunning]);

  // An error or a lost connection keeps its own text, even inside the window with the unit
  // running.
  const isWorking = isActive && isRunning && state !== 'ERROR' && state !== 'NOT_CONNECTED';
  const shown = isWorking ? 'WORKING' : state;
  // The states FAN and SLEEPING have no card of their own, unless the unit is running inside the
  // window and counts as WORKING.
  const card = plan && shown !== 'FAN' && shown !== 'SLEEPING' && cardSmartGridSchedule(shown, provider, isActive);
  if (!card) return null;

  // The energy plan tab is opened only with a linked provider. The plan alone isn't enough, and
  // then the schedules tab is used.
  const tabView = linkedProvider ? ProgramsTab.energyPlan : ProgramsTab.schedules;
  return (
    <PlanCard
      {...card}
      provider={provider}
      onPress={() =>
        NavigationService.navigate(Screen.ApplianceDashboardWithTab, { screen: Screen.AirConditionerPrograms, tabView })
      }
    />
  );
}
