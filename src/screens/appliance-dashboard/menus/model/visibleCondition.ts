import type { Appliance } from '@/appliances/model/Appliance';

type OneOrSome = string | readonly string[];

/** The entry is shown if any of these conditions holds. */
export interface VisibilityRule {
  applianceType?: OneOrSome;
  series?: OneOrSome;
  seriesVersion?: OneOrSome;
  isInDemoMode?: boolean;
  customRule?: boolean;
}

const names = (wanted: OneOrSome = [], own: string | undefined) => !!own && [wanted].flat().includes(own);

/** Whether an entry with this rule shows for the appliance. The type is that of the whole, never of a unit. */
export const visibleCondition = (
  appliance: Pick<Appliance, 'applianceTypeName' | 'series' | 'seriesVersion'> | undefined,
  rule: VisibilityRule,
) =>
  !!rule.isInDemoMode ||
  names(rule.applianceType, appliance?.applianceTypeName) ||
  names(rule.series, appliance?.series) ||
  names(rule.seriesVersion, appliance?.seriesVersion) ||
  !!rule.customRule;
