/*
 * Connects the steps of a water heater's form to the shared option drawers. A component reads its
 * current value from `form` and hands the new one to `confirmScheduleDrawer`, whose result goes to
 * `onConfirm` as form changes, sometimes with a drawer to open next. Nothing here changes the form
 * itself, so whoever supplies `onConfirm` has to apply the result.
 */
import { ChoiceDrawer } from '@/_shared/blocks/option-drawer/ChoiceDrawer';
import { OptionDrawer } from '@/_shared/blocks/option-drawer/OptionDrawer';
import { TemperatureDrawer } from '@/_shared/blocks/option-drawer/TemperatureDrawer';
import { TimeDrawer } from '@/_shared/blocks/option-drawer/TimeDrawer';
import { WeekdayPicker } from '@/_shared/blocks/schedule/WeekdayPicker';
import { translate } from '@/app/core/translate';
import { startOfProgram } from '../../model/firings';
import { isOnce, WhFrequency } from '../../model/frequency';
import { filterProgramsList } from '../../model/programLists';
import { confirmScheduleDrawer } from '../model/confirmScheduleDrawer';
import { rangeOf, type StepDrawerProps, type StepDrawers } from '../model/StepDrawer';
import { ProgramChoiceDrawer } from './ProgramChoiceDrawer';

/**
 * Undefined while the commands are missing or don't contain the form's program, so callers need a
 * fallback.
 */
const definitionsOf = ({ commands, form }: StepDrawerProps) => commands?.startProgram?.[form.programName]?.parameters;

/**
 * Choosing a program also replaces the temperature with that program's `tempSel`: '55' becomes 55,
 * and a missing or non-numeric value becomes 0, which the form's row shows as nothing chosen.
 */
const Program = (props: StepDrawerProps) => (
  <ProgramChoiceDrawer
    {...props}
    programs={filterProgramsList(props.commands, false, props.appliance)}
    chosen={props.form.programName}
    confirmedBy={({ programName, parameters }) =>
      confirmScheduleDrawer({ body: 'PROGRAM', programName, temperature: Number(parameters.tempSel) || 0 })
    }
  />
);

/**
 * Without a range, the minimum and maximum are both the current temperature, so a form at 50
 * offers 50 to 50.
 */
function Temperature(props: StepDrawerProps) {
  const { drawer, form, onConfirm } = props;
  return (
    <TemperatureDrawer
      {...drawer}
      value={form.temperature}
      range={rangeOf(definitionsOf(props)?.tempSel) ?? { min: form.temperature, max: form.temperature, step: 1 }}
      onConfirm={(temperature) => onConfirm(confirmScheduleDrawer({ body: 'TEMPERATURE', temperature }))}
    />
  );
}

const Frequency = ({ drawer, form, onConfirm }: StepDrawerProps) => (
  <ChoiceDrawer<string>
    {...drawer}
    choices={Object.values(WhFrequency).map((value) => ({ value, label: translate(value) }))}
    value={form.frequency}
    onConfirm={(frequency) => onConfirm(confirmScheduleDrawer({ body: 'FREQUENCY', frequency }))}
  />
);

export function Days({ drawer, form, onConfirm }: StepDrawerProps) {
  // After a change from a preset to a one-time frequency, the form can still hold several days.
  // The drawer then starts empty, and `problemOf` asks for a day.
  const isSingle = isOnce(form.frequency);
  return (
    <OptionDrawer
      {...drawer}
      title={translate('BLOCKS.SCHEDULE.DAYS')}
      value={isSingle && form.days.length > 1 ? [] : form.days}
      problemOf={(days) => (days.length === 0 ? translate('BLOCKS.SCHEDULE.CHOOSE_DAY') : undefined)}
      onConfirm={(days) => onConfirm(confirmScheduleDrawer({ body: 'DAYS', days }))}
    >
      {(days = [], onChange) => <WeekdayPicker days={days} onChange={onChange} isSingle={isSingle} />}
    </OptionDrawer>
  );
}

export const StartTime = ({ drawer, form, onConfirm }: StepDrawerProps) => (
  <TimeDrawer
    {...drawer}
    value={startOfProgram(form)}
    onConfirm={(time) => onConfirm(confirmScheduleDrawer({ body: 'START_TIME', time }))}
  />
);

/** The drawers for water heaters. */
export const programDrawers: StepDrawers = {
  PROGRAM: Program,
  TEMPERATURE: Temperature,
  FREQUENCY: Frequency,
  DAYS: Days,
  START_TIME: StartTime,
};
