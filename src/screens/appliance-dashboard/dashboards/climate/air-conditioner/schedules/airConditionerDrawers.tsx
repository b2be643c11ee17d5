/*
 * Provides the drawers for the steps of the air conditioner's schedule form. They share one set of
 * props: each takes its initial value from the form and hands `onConfirm` the changes, in some
 * cases with the step to open next. The program drawers build their lists from the unit's commands
 * and the store, and store a program together with its parameters. Choosing a frequency leads on
 * to the date or the week, and a custom week leads on to the single days. The map at the end ties
 * each step's key to its drawer.
 */
import { ChoiceDrawer } from '@/_shared/blocks/option-drawer/ChoiceDrawer';
import { DateDrawer } from '@/_shared/blocks/option-drawer/DateDrawer';
import { OptionDrawer } from '@/_shared/blocks/option-drawer/OptionDrawer';
import { isoDay, WEEKDAYS } from '@/app/core/dates';
import { translate } from '@/app/core/translate';
import { useNow } from '@/app/core/useNow';
import { useAppSelector } from '@/app/core/hooks';
import { getActiveApplianceGroup, getActiveApplianceGroupCommands } from '@/appliances/groups/state/activeGroup';
import { programsSlice } from '@/programs/state/programsSlice';
import { programOfForm } from '@/scheduling/model/acPayloads';
import { uvTypeOf } from '@/scheduling/model/acPrograms';
import { selectionOf } from '../model/AcProgram';
import { weekChoiceOf } from '@/scheduling/model/formSteps';
import { AcFrequency } from '@/scheduling/model/frequency';
import { filterProgramsList } from '@/scheduling/model/programLists';
import { updateProgramRulesParameters } from '@/programs/engine/model/tresk/programRules';
import { isRemoteVisible } from '@/scheduling/model/programRules';
import { checkDaysArray } from '@/scheduling/model/vocabulary';
import type { Confirmed } from '@/scheduling/forms/model/confirmScheduleDrawer';
import type { StepDrawerProps, StepDrawers } from '@/scheduling/forms/model/StepDrawer';
import { ScheduleRepeatSection } from '@/scheduling/forms/ScheduleRepeatSection';
import { AcOptionsDrawer } from './AcOptionsDrawer';
import { AcTimeDrawer } from './AcTimeDrawer';
import { ProgramChoiceDrawer } from '@/scheduling/forms/drawers/ProgramChoiceDrawer';
import { frequency as frequencies, uvTypes, weeks } from './model/formChoices';
import { scheduledValues } from './model/scheduledValues';

/**
 * The programs of the active unit, or those that all members of the active group have, each with its default values.
 */
function useOffered({ appliance, commands }: StepDrawerProps, isAll: boolean) {
  // Without a list of common commands the filter below keeps every program, so the same code
  // serves a single unit and a group.
  const common = useAppSelector(getActiveApplianceGroupCommands);
  return filterProgramsList(commands, isAll, appliance)
    .filter(({ programName }) => common?.includes(programName) ?? true)
    .map(({ programName, parameters: own }) => {
      // The rules get the unit's own command as the original and no ancillary parameters. The
      // parameters they return are what the form stores once the program is confirmed.
      const { parameters } = updateProgramRulesParameters({
        activeAppliance: appliance,
        originalCommand: commands?.startProgram?.[programName],
        parameters: own,
        ancillaryParameters: {},
      });
      return { programName, parameters };
    });
}

/** The favourites of the active unit. A group has none. */
function useFavourites({ appliance, commands }: StepDrawerProps) {
  // Reduced to a boolean inside the selector, so a change within the group doesn't cause another
  // render.
  const isGroup = useAppSelector((state) => !!getActiveApplianceGroup(state));
  const programs = commands?.startProgram;
  return useAppSelector(programsSlice.selectors.getFavoriteCommands).flatMap((favourite) => {
    const { id, favouriteName, command } = favourite;
    const programName = command?.programName ?? '';
    // The empty array makes `flatMap` drop the favourite: in a group, when the unit lacks its
    // program, or when the program isn't visible remotely for this unit's configuration.
    if (isGroup || !programs?.[programName] || !isRemoteVisible(programs[programName], appliance.unitConfiguration))
      return [];
    // A favourite brings its own settings, which are resolved against the unit's programs and then
    // passed through `scheduledValues`. The rules used for the offered programs aren't applied
    // here.
    const parameters = scheduledValues(selectionOf(favourite, programs).parameters);
    return [{ id, favouriteName, programName, parameters }];
  });
}

/**
 * Lists the favourites before the plain programs. Confirming also derives the UV type from the
 * program's name, so that the form's program and UV type are changed together.
 */
function Program(props: StepDrawerProps) {
  const { form } = props;
  const favourites = useFavourites(props);
  // The form stores no favourite's id, so it's found again by its name and program together. If
  // two favourites share both, the first is marked. If none matches, the form's program name is
  // marked instead.
  const chosen = favourites.find(
    ({ favouriteName, programName }) => favouriteName === form.favouriteName && programName === programOfForm(form),
  );
  return (
    <ProgramChoiceDrawer
      {...props}
      programs={[...favourites, ...useOffered(props, false)]}
      chosen={chosen?.id ?? form.programName}
      confirmedBy={({ programName, favouriteName, parameters }) => ({
        changes: { programName, favouriteName, programUVType: uvTypeOf(programName), aCOptions: parameters },
      })}
    />
  );
}

/**
 * The list follows the order of `uvTypes` rather than that of the commands, and a type that isn't
 * offered is left out. Confirming clears the favourite's name, since the options now come from the
 * UV program. `programName` isn't part of the change.
 */
function UVType(props: StepDrawerProps) {
  const offered = useOffered(props, true);
  return (
    <ProgramChoiceDrawer
      {...props}
      programs={uvTypes.flatMap(({ label }) => offered.filter(({ programName }) => programName === label))}
      chosen={props.form.programUVType}
      confirmedBy={({ programName, parameters }) => ({
        changes: { programUVType: programName, favouriteName: undefined, aCOptions: parameters },
      })}
    />
  );
}

/**
 * The text key doubles as the value, so the form stores text keys, and a changed key would no
 * longer match the forms that hold the old one.
 */
const choicesOf = (rows: readonly { label: string }[]) =>
  rows.map(({ label }) => ({ value: label, label: translate(label) }));

/**
 * A frequency that isn't listed here, such as the daily one, gives undefined and so names no
 * further step.
 */
const afterFrequency: Readonly<Record<string, Confirmed['next']>> = {
  [AcFrequency.ONCE]: 'SET_DATE',
  [AcFrequency.WEEKLY]: 'WEEKLY',
};

/**
 * Confirming the frequency that is already set changes nothing, so its days and date survive, but
 * the next step still follows. A different one empties both, because days chosen for a weekly
 * schedule mustn't remain in one that runs once.
 */
const Frequency = ({ drawer, form, onConfirm }: StepDrawerProps) => (
  <ChoiceDrawer
    {...drawer}
    choices={choicesOf(frequencies)}
    value={form.frequency}
    onConfirm={(frequency) =>
      onConfirm({
        changes: frequency === form.frequency ? {} : { frequency, days: [], date: '' },
        next: afterFrequency[frequency],
      })
    }
  />
);

/**
 * Without days nothing is marked, so `weekChoiceOf` isn't asked to classify an empty list.
 */
const Week = ({ drawer, form, onConfirm }: StepDrawerProps) => (
  <ChoiceDrawer
    {...drawer}
    title={translate(AcFrequency.WEEKLY)}
    choices={choicesOf(weeks)}
    value={form.days.length > 0 ? weekChoiceOf(form.days) : undefined}
    onConfirm={(chosen) => {
      // The two fixed choices bring their days and name no next step. The custom one has none, so
      // it leaves the form as it is and opens the drawer for single days.
      const days = weeks.find(({ label }) => label === chosen)?.days;
      onConfirm(days ? { changes: { days } } : { changes: {}, next: 'DAYS' });
    }}
  />
);

/**
 * This step can revise the frequency chosen earlier: days that `checkDaysArray` matches with
 * `WEEKDAYS` make the schedule daily, and other selections make it weekly. An empty selection is
 * reported as a problem.
 */
const Days = ({ drawer, form, onConfirm }: StepDrawerProps) => (
  <OptionDrawer
    {...drawer}
    title={translate('BLOCKS.SCHEDULE.DAYS')}
    value={form.days}
    problemOf={(days) => (days.length === 0 ? translate('BLOCKS.SCHEDULE.CHOOSE_DAY') : undefined)}
    onConfirm={(days) =>
      onConfirm({
        changes: { days, frequency: checkDaysArray(days, WEEKDAYS) ? AcFrequency.DAILY : AcFrequency.WEEKLY },
      })
    }
  >
    {(days = [], onChange) => <ScheduleRepeatSection days={days} onChangeDays={onChange} />}
  </OptionDrawer>
);

/**
 * ISO days sort as text in the order of time, so a plain comparison is enough. A stored day of
 * 2026-03-08 isn't greater than 2026-03-10, so the drawer starts at the latter. An empty date, as
 * left by a change of frequency, also starts at today.
 */
function Day({ drawer, form, onConfirm }: StepDrawerProps) {
  const today = useNow(isoDay);
  return (
    <DateDrawer
      {...drawer}
      title={translate('SCHEDULES.DATE')}
      value={form.date > today ? form.date : today}
      earliest={today}
      onConfirm={(date) => onConfirm({ changes: { date } })}
    />
  );
}

/** For both single units and groups. */
export const airConditionerDrawers: StepDrawers = {
  PROGRAM: Program,
  SET_UV_TYPE: UVType,
  OPTIONS: AcOptionsDrawer,
  FREQUENCY: Frequency,
  WEEKLY: Week,
  DAYS: Days,
  SET_DATE: Day,
  TIME: AcTimeDrawer,
};
