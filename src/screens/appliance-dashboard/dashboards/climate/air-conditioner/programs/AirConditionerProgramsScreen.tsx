/*
 * Shows one of up to three tabs, where the selected one is kept in the route parameter `tabView`
 * instead of component state. Pressing a tab rewrites that parameter, which selects the content at
 * the next render. Whether the energy tab is offered depends on the store, so a route may ask for
 * a tab that isn't there, and the program list then takes its place.
 */
import type { ComponentType } from 'react';
import { lazyPart } from '@/_shared/design-system/components/lazyPart';
import { TabBar } from '@/_shared/design-system/components/navigation/TabBar';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import type { AppState } from '@/app/core/AppState';
import { useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { NavigationService } from '@/app/core/NavigationService';
import { getActiveApplianceGroup } from '@/appliances/groups/state/activeGroup';
import { getInverter } from '@/appliances/state/applianceFacts';
import { configSlice } from '@/services/configuration/state/configSlice';
import { AcTutorialsType } from '../../tutorials/AcTutorialsType';
import { AcTips } from '../components/AcTips';
import { ProgramsTab } from '../model/ProgramsTab';
import { ProgramList } from './ProgramList';

const Schedules = lazyPart(
  'AirConditionerSchedules',
  async () => (await import('@/scheduling/lists/AirConditionerSchedules')).AirConditionerSchedules,
);

const EnergyPlan = lazyPart(
  'AcEnergyTab',
  async () => (await import('../../../energy/scenarios/AcEnergyTab')).AcEnergyTab,
);

/** Energy providers and inverters only control single units, not groups. */
const hasEnergyTab = (state: AppState) =>
  !getActiveApplianceGroup(state) && (!!configSlice.selectors.getSmartSolar(state)?.count || !!getInverter(state));

/**
 * The order here is the order in the tab bar. Labels are translation keys, which are translated
 * when the bar is drawn and not when this module loads.
 */
const allTabs: readonly { id: number; label: string; Content: ComponentType }[] = [
  { id: ProgramsTab.programs, label: 'AC.PROGRAMS.PROGRAMS', Content: ProgramList },
  { id: ProgramsTab.schedules, label: 'AC.PROGRAMS.SCHEDULES', Content: Schedules },
  { id: ProgramsTab.energyPlan, label: 'AC.PROGRAM_SCHEDULE.ENERGY_OPTIMIZED', Content: EnergyPlan },
];

/** The programs, schedules and energy plan of the active unit or group. */
export function AirConditionerProgramsScreen() {
  const { tabView } = useKuvRoute<'AirConditionerPrograms'>().params;
  const hasEnergy = useAppSelector(hasEnergyTab);
  const tabs = allTabs.filter(({ id }) => hasEnergy || id !== ProgramsTab.energyPlan);
  // Undefined when `tabView` is missing, or names the energy tab while it's filtered out. The
  // content and the tab bar then both fall back to the programs, so they stay in step.
  const selected = tabs.find(({ id }) => id === tabView);
  const Content = selected?.Content ?? ProgramList;
  const isGroup = useAppSelector((state) => !!getActiveApplianceGroup(state));
  const plansForGroup = isGroup && tabView === ProgramsTab.schedules;
  // Also serves as the `key` of `AcTips`, so that going from a group's schedules to its programs
  // mounts the tips afresh instead of carrying over their state.
  const tip = plansForGroup ? AcTutorialsType.GROUP_SCHEDULE : AcTutorialsType.PROGRAM_LIST;
  return (
    <PageFrame>
      <TabBar
        tabs={tabs.map(({ id, label }) => ({ id, label: translate(label) }))}
        selected={selected?.id ?? ProgramsTab.programs}
        onSelect={(id) => NavigationService.setParams<'AirConditionerPrograms'>({ tabView: id })}
      />
      <Content />
      {selected?.id !== ProgramsTab.energyPlan && <AcTips key={tip} type={tip} />}
    </PageFrame>
  );
}
