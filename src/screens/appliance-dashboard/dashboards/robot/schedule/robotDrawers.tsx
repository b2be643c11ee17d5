/*
 * Supplies the drawers for the steps of the robot's schedule form. A drawer reads its current
 * value from the form and reports the choice through onConfirm as a set of changes, which may
 * include other fields that depend on it. Days and StartTime are taken over from the shared
 * scheduling forms.
 */
import { ChoiceCards } from '@/_shared/blocks/choices/ChoiceCards';
import { ChoiceDrawer } from '@/_shared/blocks/option-drawer/ChoiceDrawer';
import { OptionDrawer } from '@/_shared/blocks/option-drawer/OptionDrawer';
import { translate } from '@/app/core/translate';
import { useNotification } from '@/notifications/useNotification';
import { ProgramChoiceDrawer } from '@/scheduling/forms/drawers/ProgramChoiceDrawer';
import { Days, StartTime } from '@/scheduling/forms/drawers/programDrawers';
import type { StepDrawerProps, StepDrawers } from '@/scheduling/forms/model/StepDrawer';
import { isOnce, RobotFrequency } from '@/scheduling/model/frequency';
import { filterProgramsList } from '@/scheduling/model/programLists';
import { optionsOf } from '../model/cleaningOptions';
import { roomKeys } from '../model/rooms';
import { OptionsPicker } from '../programs/OptionsPicker';
import { pressed, withFrequency } from './model/choose';
import { weekRhythms } from './model/weeks';
import { SeasonDrawer } from './SeasonDrawer';

/**
 * A new program also replaces the options with those derived from its command, so none chosen for
 * the previous program is carried over.
 */
const Program = (props: StepDrawerProps) => (
  <ProgramChoiceDrawer
    {...props}
    programs={filterProgramsList(props.commands, false, props.appliance)}
    chosen={props.form.programName}
    confirmedBy={({ programName }) => ({
      changes: { programName, options: optionsOf(props.commands?.startProgram?.[programName]) },
    })}
  />
);

/**
 * The picker gets the command of the program in the form, so what it offers depends on the program
 * step.
 */
const Options = ({ drawer, form, commands, onConfirm }: StepDrawerProps) => (
  <OptionDrawer {...drawer} value={form.options} onConfirm={(options) => onConfirm({ changes: { options } })}>
    {(options = form.options, onChange) => (
      <OptionsPicker program={commands?.startProgram?.[form.programName]} options={options} onChange={onChange} />
    )}
  </OptionDrawer>
);

/**
 * A room is stored as its index in roomKeys, so reordering that list would change what stored
 * schedules mean. With [2] selected, pressing 4 gives [4] for a single cleaning and [2, 4] for a
 * repeated one.
 */
const Rooms = ({ drawer, form, onConfirm }: StepDrawerProps) => (
  <OptionDrawer<readonly number[]>
    {...drawer}
    description={translate(isOnce(form.frequency) ? 'RVC.SCHEDULE.ONE_ROOM' : 'RVC.SCHEDULE.ALL_ROOMS')}
    value={form.rooms ?? []}
    onConfirm={(rooms) => onConfirm({ changes: { rooms } })}
  >
    {(rooms = [], onChange) => (
      <ChoiceCards
        role="checkbox"
        choices={roomKeys.map((key, value) => ({ value, label: translate(key) }))}
        chosen={rooms}
        onPress={(place) => onChange(pressed(rooms, place, form.frequency))}
      />
    )}
  </OptionDrawer>
);

function Frequency({ drawer, form, onConfirm }: StepDrawerProps) {
  const { toastMessageV2 } = useNotification();
  function confirm(frequency: string) {
    const changes = withFrequency(form, frequency);
    // withFrequency returns the same array unless it drops several rooms for a single cleaning, so
    // comparing references is enough. Switching to once turns [1, 3] into [] and shows the notice,
    // while [1] stays without one.
    if (changes.rooms !== form.rooms) toastMessageV2('', { text: translate('RVC.SCHEDULE.ONE_ROOM') });
    // Another frequency has cleared the days, so they are the next step.
    onConfirm({ changes, next: 'DAYS' });
  }
  return (
    <ChoiceDrawer
      {...drawer}
      choices={Object.values(RobotFrequency).map((value) => ({ value, label: translate(value) }))}
      value={form.frequency}
      onConfirm={confirm}
    />
  );
}

/**
 * The form and the service's format hold the text key, not the number of weeks.
 */
const Weeks = ({ drawer, form, onConfirm }: StepDrawerProps) => (
  <ChoiceDrawer
    {...drawer}
    choices={Object.keys(weekRhythms).map((value) => ({ value, label: translate(value) }))}
    value={form.weeks}
    onConfirm={(weeks) => onConfirm({ changes: { weeks } })}
  />
);

export const robotDrawers: StepDrawers = {
  PROGRAM: Program,
  OPTIONS: Options,
  ROOMS: Rooms,
  FREQUENCY: Frequency,
  START_AND_END: SeasonDrawer,
  DAYS: Days,
  WEEKS: Weeks,
  START_TIME: StartTime,
};
