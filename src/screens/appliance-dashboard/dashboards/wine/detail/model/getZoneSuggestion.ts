import type { Appliance } from '@/appliances/model/Appliance';
import { parameterOf } from '@/appliances/model/parameterOf';
import { numberOf } from '@/app/core/units';

export interface ZoneSuggestion {
  /** 1 is the upper zone, 2 the lower one. */
  suggestion: 1 | 2;
  /** A text key, or empty. */
  suggestionText: string;
}

const texts = { 1: 'WC.ADD_BOTTLE.SUGGEST_UPPER_ZONE', 2: 'WC.ADD_BOTTLE.SUGGEST_LOWER_ZONE' } as const;
export const suggest = (zone: 1 | 2): ZoneSuggestion => ({ suggestion: zone, suggestionText: texts[zone] });

/** The better zone for a wine with this temperature, by the target temperatures of both zones. All are in °C. */
export function getZoneSuggestion(
  appliance: Pick<Appliance, 'lastShadow'> | undefined,
  { temperature }: { temperature?: number },
): ZoneSuggestion {
  const targetOf = (name: string) => numberOf(parameterOf(appliance?.lastShadow?.parameters, name)?.parNewVal) ?? 0;
  const [upper, lower] = [targetOf('tempSel'), targetOf('tempSelZ2')];
  if (temperature === undefined) return { suggestion: 1, suggestionText: '' };
  if (temperature <= upper && temperature <= lower) return suggest(lower <= upper ? 2 : 1);
  return suggest(upper >= lower ? 1 : 2);
}
