/*
 * Gathers what runs the heater automatically: a solar scenario or an energy provider's plan,
 * followed by the next schedule. The section picks between scenario and plan, so the two never
 * appear together. Each card reads its own data by MAC address and can return nothing. A route
 * parameter can also open the smart energy page straight from here.
 */
import { useEffect } from 'react';
import { useKeptFresh } from '@/_shared/blocks/page-status/useKeptFresh';
import { PageSection } from '@/_shared/design-system/components/page/PageSection';
import { useAppDispatch } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { translate } from '@/app/core/translate';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { useNow } from '@/app/core/useNow';
import { useFromAppliance } from '@/appliances/hooks/useFromAppliance';
import { isInError } from '@/appliances/model/applianceErrors';
import { programTitle } from '@/scheduling/forms/model/stepValues';
import { NewPlanRow } from '@/scheduling/smart-energy/components/NewPlanRow';
import { PlanCard } from '@/scheduling/smart-energy/components/PlanCard';
import { PlanRefusedNote } from '@/scheduling/smart-energy/components/PlanRefusedNote';
import { useSmartGridOptions } from '@/scheduling/smart-energy/useSmartGridOptions';
import { scheduleSlice } from '@/scheduling/state/scheduleSlice';
import { isInSmartGridWindow } from '@/scheduling/smart-energy/model/startWindow';
import { takesRule } from '../../energy/model/smartEnergyAppliances';
import { useScenario } from '../../energy/scenarios/useScenario';
import { cardSmartGridSchedule } from '../../laundry/model/smartGridTexts';
import { getModeToShowWH } from '../model/modes';
import { getScheduleTextWH } from '../model/nextSchedule';
import { modeIcons } from '../modeIcons';
import { useNextSchedule } from '../useNextSchedule';
import { ScenarioRow } from './ScenarioRow';
import { StateRow } from './StateRow';

const { navigate } = NavigationService;
/**
 * Opens the page as a nested screen of the tabbed dashboard. It is passed to ScenarioRow in place
 * of that row's default navigation.
 */
const openSmartEnergy = () => navigate(Screen.ApplianceDashboardWithTab, { screen: Screen.SmartEnergy });

/** The energy provider's plan, or a link for creating one. Hidden without a provider. */
function SmartGridCard({ macAddress }: { macAddress: string }) {
  const { plan, provider } = useSmartGridOptions(macAddress);
  // A missing, disconnected or faulty heater isn't working, which gives the plan's card its
  // 'ERROR' form even while the plan's window is running.
  const isWorking = useFromAppliance(
    (heater) => !!heater && heater.connectionStatus?.category === 'CONNECTED' && !isInError(heater),
    macAddress,
  );
  // Evaluated with the time from useNow, so the card follows the clock as well as changes to the
  // plan.
  const isActive = useNow((now) => !!plan && isInSmartGridWindow(plan, new Date(now)));
  if (!provider) return null;
  const card = plan && cardSmartGridSchedule(isWorking ? 'WORKING' : 'ERROR', provider, isActive);
  // Reached with a provider but no plan, for instance: the link for creating a plan takes the
  // card's place.
  if (!card) return <NewPlanRow />;
  return (
    <PlanCard
      {...card}
      provider={provider}
      onPress={() => navigate(Screen.EnergyOptimizedSchedule, { isEdit: true })}
    />
  );
}

/**
 * Shows the next schedule and opens its details when pressed. The refresh is set up before the
 * early return, so schedules are also read while none is next. Its second argument is 'true',
 * 'false' or 'undefined', and so changes when the next schedule appears, disappears or becomes
 * today's.
 */
function NextScheduleCard({ macAddress }: { macAddress: string }) {
  const next = useNextSchedule(macAddress);
  const dispatch = useAppDispatch();
  // Also after today's start: only the cloud tells that a schedule for once is off then.
  useKeptFresh(() => void dispatch(scheduleSlice.actions.readSchedules(macAddress)), String(next?.isToday));
  if (!next) return null;
  const { item } = next;
  // A program name without a matching mode still gets an icon, that of AUTO_MODE.
  return (
    <PageSection title={translate('HPWH.SETTINGS.NEXT_SCHEDULE')}>
      <StateRow
        isActive
        icon={modeIcons[getModeToShowWH(item.programName) ?? 'AUTO_MODE']}
        title={programTitle(item.programName)}
        state={getScheduleTextWH(next)}
        onPress={() => navigate(Screen.AddProgramSchedule, { item, headerName: 'AC.PROGRAM_SCHEDULE.DETAILS_TITLE' })}
        testID="next-schedule"
      />
    </PageSection>
  );
}

/** Everything that controls the heater automatically: solar energy, an energy provider, and schedules. */
export function WHSmartEnergySection({ macAddress }: { macAddress: string }) {
  const { scenario } = useScenario(macAddress);
  // A scenario alone isn't enough for the solar row: the appliance type must also take a rule. If
  // either is missing, the provider's card is used, which hides itself without a provider.
  const hasRule = useFromAppliance((heater) => !!heater && takesRule(heater.applianceTypeName), macAddress);
  const { smartEnergyRoute } = useKuvRoute<'ApplianceDashboard'>().params;
  // Navigation has to wait for an effect, as it mustn't happen during rendering. It depends on the
  // parameter alone, so later renders with the same value don't open the page again.
  useEffect(() => {
    if (smartEnergyRoute) openSmartEnergy();
  }, [smartEnergyRoute]);
  return (
    <>
      <PlanRefusedNote macAddress={macAddress} />
      {hasRule && scenario ? (
        <ScenarioRow macAddress={macAddress} onPress={openSmartEnergy} />
      ) : (
        <SmartGridCard macAddress={macAddress} />
      )}
      <NextScheduleCard macAddress={macAddress} />
    </>
  );
}
