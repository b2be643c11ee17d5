import { slotText } from '@/_shared/blocks/schedule/model/timeSlots';
import { translate } from '@/app/core/translate';
import { programTitle } from '@/scheduling/forms/model/stepValues';
import type { RuleEngineRecord } from '@/services/model/records/scenarios';

/** A rule's program and its hours. A rule without hours only depends on the solar energy. */
export function ruleText({ command, settings: { timeStart: start, timeEnd: end } = {} }: RuleEngineRecord) {
  if (!start || !end) return translate('SMART_ENERGY.SCENARIO.WITH_SURPLUS');
  return `${programTitle(command?.programName)} · ${translate('DATES.EVERY_DAY')}, ${slotText({ start, end })}`;
}
