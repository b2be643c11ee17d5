import { ChoiceDrawer } from '@/_shared/blocks/option-drawer/ChoiceDrawer';
import { NumberDrawer } from '@/_shared/blocks/option-drawer/NumberDrawer';
import { OptionDrawer } from '@/_shared/blocks/option-drawer/OptionDrawer';
import { TimeDrawer } from '@/_shared/blocks/option-drawer/TimeDrawer';
import { WeekdayPicker } from '@/_shared/blocks/schedule/WeekdayPicker';
import { translate } from '@/app/core/translate';
import { startOfProgram } from '../../model/firings';
import { WhFrequency } from '../../model/frequency';
import { filterProgramsList } from '../../model/programLists';
import { confirmScheduleDrawer } from '../model/confirmScheduleDrawer';
import { robotOptionsOf } from '../model/loadForm';
import { rangeOf, type StepDrawerProps, type StepDrawers } from '../model/StepDrawer';
import { powerModeKeys } from '../model/stepValues';
import { ProgramChoiceDrawer } from './ProgramChoiceDrawer';

const definitionsOf = ({ commands, form }: StepDrawerProps) => commands?.startProgram?.[form.programName]?.parameters;

const Program = (props: StepDrawerProps) => (
  <ProgramChoiceDrawer
    {...props}
    programs={filterProgramsList(props.commands, false, props.appliance)}
    chosen={props.form.programName}
    confirmedBy={({ programName, parameters }) => {
      const { changes } = confirmScheduleDrawer({
        body: 'PROGRAM',
        programName,
        temperature: Number(parameters.tempSel) || 0,
      });
      return { changes: { ...changes, options: robotOptionsOf(parameters) } };
    }}
  />
);

function Temperature(props: StepDrawerProps) {
  const { drawer, form, onConfirm } = props;
  return (
    <NumberDrawer
      {...drawer}
      value={form.temperature}
      range={rangeOf(definitionsOf(props)?.tempSel) ?? { min: form.temperature, max: form.temperature, step: 1 }}
      unit="°C"
      onConfirm={(temperature) => onConfirm(confirmScheduleDrawer({ body: 'TEMPERATURE', temperature }))}
    />
  );
}

function PowerMode(props: StepDrawerProps) {
  const { drawer, form, onConfirm } = props;
  const modes = (definitionsOf(props)?.powerMode?.enumValues ?? []).map(String);
  return (
    <ChoiceDrawer
      {...drawer}
      choices={modes.map((value) => ({ value, label: translate(powerModeKeys[value] ?? value) }))}
      value={form.options.powerMode}
      onConfirm={(powerMode) => onConfirm({ changes: { options: { ...form.options, powerMode } } })}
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

function Days({ drawer, form, onConfirm }: StepDrawerProps) {
  const isSingle = form.frequency === WhFrequency.ONCE;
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

const StartTime = ({ drawer, form, onConfirm }: StepDrawerProps) => (
  <TimeDrawer
    {...drawer}
    value={startOfProgram(form)}
    onConfirm={(time) => onConfirm(confirmScheduleDrawer({ body: 'START_TIME', time }))}
  />
);

/** Of water heaters and robots. */
export const programDrawers: StepDrawers = {
  PROGRAM: Program,
  TEMPERATURE: Temperature,
  OPTIONS: PowerMode,
  FREQUENCY: Frequency,
  DAYS: Days,
  START_TIME: StartTime,
};
