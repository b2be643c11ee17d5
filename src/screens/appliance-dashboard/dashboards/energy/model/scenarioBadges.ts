/*
 * Turns a scenario's status into a badge with a translated label. An air conditioner's running
 * scenario is first mapped to one of the same statuses, so both kinds share one table.
 */
import { translate } from '@/app/core/translate';
import type { ScenarioStatus } from '@/scheduling/smart-energy/model/scenarioStatus';

export interface ScenarioBadge {
  label: string;
  variant: 'transparent-red' | 'transparent-grey' | 'transparent-green';
  dot?: boolean;
}

/**
 * Labels here are still translation keys; getBadge copies the entry and translates on each call,
 * leaving the table unchanged.
 */
const badges: Readonly<Record<ScenarioStatus, ScenarioBadge>> = {
  NOT_EXECUTED: { label: 'INVERTER.SCENARIOS.NOT_EXECUTED', variant: 'transparent-red' },
  COMPLETED: { label: 'INVERTER.SCENARIOS.INACTIVE', variant: 'transparent-grey' },
  SCHEDULED: { label: 'INVERTER.SCENARIOS.ACTIVE', variant: 'transparent-green' },
  ONGOING: { label: 'INVERTER.SCENARIOS.ONGOING', variant: 'transparent-green', dot: true },
};

export const getBadge = (status: ScenarioStatus): ScenarioBadge => ({
  ...badges[status],
  label: translate(badges[status].label),
});

/** For an air conditioner, the status is derived from the rule itself. */
export const getAcBadge = (runningScenario: string | undefined) =>
  getBadge(runningScenario === 'Standby' ? 'SCHEDULED' : runningScenario === 'Off' ? 'COMPLETED' : 'ONGOING');
