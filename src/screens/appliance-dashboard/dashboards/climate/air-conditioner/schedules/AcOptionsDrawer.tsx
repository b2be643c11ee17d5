import { OptionDrawer } from '@/_shared/blocks/option-drawer/OptionDrawer';
import { useAppSelector } from '@/app/core/hooks';
import { getActiveApplianceGroup } from '@/appliances/groups/state/activeGroup';
import { mapCommandParameters } from '@/appliances/model/commandValues';
import type { StepDrawerProps } from '@/scheduling/forms/model/StepDrawer';
import { programOfForm } from '@/scheduling/model/acPayloads';
import { GROUP_SETTINGS } from '../groups/model/groupSettings';
import { AdditionalEditableParameters, MainEditableParameters } from '../model/acProgramEnums';
import type { ProgramSelection } from '../model/programSelection';
import { ProgramSettings } from '../programs/ProgramSettings';
import { scheduledValues } from './model/scheduledValues';

/** Schedules only store parameters, and eco mode isn't one. */
const UNIT_SETTINGS = [...Object.values(MainEditableParameters), ...Object.values(AdditionalEditableParameters)].filter(
  (name) => name !== 'ECO_MODE',
);

/** The settings of a scheduled program, which are the same as on the program's page. */
export function AcOptionsDrawer({ drawer, form, appliance, commands, onConfirm }: StepDrawerProps) {
  const isGroup = useAppSelector((state) => !!getActiveApplianceGroup(state));
  const programName = programOfForm(form);
  const programs = commands?.startProgram;
  const hasOptions = Object.keys(form.aCOptions).length > 0;
  const first: ProgramSelection = {
    parameters: hasOptions ? form.aCOptions : mapCommandParameters(programs?.[programName]?.parameters),
  };
  return (
    <OptionDrawer
      {...drawer}
      value={first}
      onConfirm={({ parameters }) => onConfirm({ changes: { aCOptions: scheduledValues(parameters) } })}
    >
      {(selection = first, onChange) => (
        <ProgramSettings
          {...{ appliance, programName, programs, selection, onChange }}
          only={isGroup ? GROUP_SETTINGS : UNIT_SETTINGS}
        />
      )}
    </OptionDrawer>
  );
}
