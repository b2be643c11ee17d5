/*
 * Turns presets and rules into the one data shape that ScenarioCard draws. For both, a status is
 * worked out first, and badge, texts and navigation follow from it. The handlers are closures that
 * navigate only when pressed.
 */
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { translate } from '@/app/core/translate';
import type { Appliance } from '@/appliances/model/Appliance';
import { isAC } from '@/appliances/model/ApplianceType';
import type { Phase } from '@/appliances/model/phases/Phase';
import { programTitle } from '@/scheduling/forms/model/stepValues';
import { homeClock } from '@/scheduling/model/homeClock';
import type { InverterPreset, RuleEngineRecord } from '@/services/model/records/scenarios';
import {
  getRuleEngineStatus,
  getScenarioDescription,
  getScenarioStatus,
  type Running,
  type ScenarioStatus,
} from '@/scheduling/smart-energy/model/scenarioStatus';
import { getAcBadge, getBadge, type ScenarioBadge } from '../model/scenarioBadges';
import { scenarioIconOf } from '../model/smartEnergyAppliances';

export interface ScenarioCardData {
  /**
   * The MAC address for a preset, the record's PK for a rule.
   */
  key: string | undefined;
  badge: readonly ScenarioBadge[];
  applianceIcon: ReturnType<typeof scenarioIconOf>;
  title?: string;
  /**
   * Left out for a running preset. For rules the callers add the text themselves.
   */
  description?: string;
  navigationHandler: () => void;
  /**
   * Set only for a preset in progress. PresetCard removes it again on the appliance's own
   * dashboard.
   */
  pressableTextHandler?: { text: string; action: () => void };
}

const showDashboard = (params: { activeApplianceId: string; smartEnergyRoute?: boolean }) =>
  NavigationService.navigate(Screen.ApplianceDashboardWithTab, { screen: Screen.ApplianceDashboard, params });

/** For a running scenario the dashboard is opened. Others can be edited or planned again. */
const getNavigationHandler = (status: ScenarioStatus, macAddress: string) => () =>
  status === 'ONGOING'
    ? showDashboard({ activeApplianceId: macAddress })
    : NavigationService.navigate('SmartScenarioSchedule', { applianceMacAddress: macAddress });

/**
 * The moment is passed in and not read here, so the result follows from the arguments and the
 * caller decides when to refresh it.
 */
export function getScenarioCardData(
  appliance: Running & Pick<Appliance, 'macAddress' | 'applianceTypeName'>,
  scenario: InverterPreset,
  phase: Phase | undefined,
  moment: Date,
): ScenarioCardData {
  const { macAddress } = appliance;
  // The status is judged by the clock of the scenario's own timezone offset, not by that of the
  // phone. The description below gets the unconverted moment.
  const now = homeClock(scenario.timezoneOffset, moment).read(moment);
  const status = getScenarioStatus(scenario, appliance, phase, now);
  const viewAppliance = () => showDashboard({ activeApplianceId: macAddress });
  return {
    key: macAddress,
    badge: [getBadge(status)],
    applianceIcon: scenarioIconOf(appliance.applianceTypeName),
    title: programTitle(scenario.command?.programName),
    navigationHandler: getNavigationHandler(status, macAddress),
    ...(status === 'ONGOING'
      ? { pressableTextHandler: { text: translate('GLOBALS.GENERAL.VIEW_APPLIANCE'), action: viewAppliance } }
      : { description: getScenarioDescription(scenario, moment) }),
  };
}

export function getRuleEngineCardData(rule: RuleEngineRecord, activeApplianceId: string): ScenarioCardData {
  const status = getRuleEngineStatus(rule);
  // True only for a rule of type 'HW' that is 'SCHEDULED'. In other cases the dashboard receives
  // false.
  const smartEnergyRoute = rule.applianceType === 'HW' && status === 'SCHEDULED';
  // Air conditioners take their badge from runningScenario, while other types take it from the
  // status.
  return {
    key: rule.PK,
    badge: [isAC(rule.applianceType) ? getAcBadge(rule.runningScenario) : getBadge(status)],
    applianceIcon: scenarioIconOf(rule.applianceType),
    navigationHandler: () => showDashboard({ activeApplianceId, smartEnergyRoute }),
  };
}
