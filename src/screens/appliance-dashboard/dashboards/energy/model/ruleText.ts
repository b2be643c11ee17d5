import { slotText } from '@/_shared/blocks/schedule/model/timeSlots';
import { translate } from '@/app/core/translate';
import { programTitle } from '@/scheduling/forms/model/stepValues';
import type { RuleEngineRecord } from '@/services/model/records/scenarios';

/** What a rule runs, and when. One without hours follows the sun alone. */
export function ruleText({ command, settings: { timeStart: start, timeEnd: end } = {} }: RuleEngineRecord) {
  if (!start || !end) return translate('SMART_ENERGY.SCENARIO.WITH_SURPLUS');
  return `${programTitle(command?.programName)} · ${translate('DATES.EVERY_DAY')}, ${slotText({ start, end })}`;
}
