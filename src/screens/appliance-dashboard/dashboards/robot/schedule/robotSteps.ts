/*
 * Defines the steps of the robot's schedule form and their order. The step objects are built once,
 * when the module loads, and the frequency decides which of them are used. Their texts are
 * functions of the form, so they follow its changes.
 */
import { dayText, weekdaysText, type Moment } from '@/app/core/dates';
import { translate } from '@/app/core/translate';
import type { FormStep } from '@/scheduling/model/formSteps';
import { isOnce } from '@/scheduling/model/frequency';
import type { SchedulingInfo } from '@/scheduling/model/schedulingInfo';
import { optionsText } from '../model/optionsText';
import { roomsText } from '../model/rooms';

const translated = (key: string | undefined) => (key ? translate(key) : '');

/**
 * The end day decides first: with one, the text names both days. With only a first day it names
 * that, and with neither it stays empty.
 */
function seasonText({ startDate, endDate }: SchedulingInfo, today: Moment) {
  if (endDate)
    return translate('RVC.SCHEDULE.UNTIL', { start: dayText(startDate, today), end: dayText(endDate, today) });
  return startDate ? translate('RVC.SCHEDULE.FROM', { start: dayText(startDate, today) }) : '';
}

/**
 * Both text keys come from the id, so DAYS gets RVC.SCHEDULE.DAYS and RVC.SCHEDULE.DAYS_LABEL. The
 * rest is spread last and can override them.
 */
const step = (id: FormStep['id'], rest?: Partial<FormStep>): FormStep => ({
  id,
  title: `RVC.SCHEDULE.${id}`,
  label: `RVC.SCHEDULE.${id}_LABEL`,
  ...rest,
});

/**
 * Shared by single and repeated cleanings. FREQUENCY is last, since the steps after it depend on
 * it.
 */
const before: readonly FormStep[] = [
  step('PROGRAM', { icon: 'icon.cook.q-uenix' }),
  step('OPTIONS', { textOf: ({ options }) => optionsText(options) }),
  step('ROOMS', {
    icon: 'icon.common.home',
    textOf: ({ rooms }) => roomsText(rooms),
    disabledReason: 'RVC.SCHEDULE.CHOOSE_POWER',
  }),
  step('AREA', { icon: 'icon.cross.pin-outlined', disabledReason: 'RVC.SCHEDULE.NO_AREAS' }),
  step('FREQUENCY', { textOf: ({ frequency }) => translated(frequency) }),
];
const season = step('START_AND_END', { icon: 'icon.cross.calendar', textOf: seasonText });
const days = step('DAYS', { icon: 'icon.cross.calendar', textOf: (form) => weekdaysText(form.days) });
const weeks = step('WEEKS', { icon: 'icon.cross.calendar', textOf: (form) => translated(form.weeks) });
const time = step('START_TIME');

/** A single cleaning has no period and no interval. */
export const robotSteps = ({ frequency }: SchedulingInfo): readonly FormStep[] =>
  isOnce(frequency) ? [...before, days, time] : [...before, season, days, weeks, time];
