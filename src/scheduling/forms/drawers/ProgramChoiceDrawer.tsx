import { ChoiceDrawer } from '@/_shared/blocks/option-drawer/ChoiceDrawer';
import { translate } from '@/app/core/translate';
import type { Confirmed } from '../model/confirmScheduleDrawer';
import type { StepDrawerProps } from '../model/StepDrawer';

interface Program<Values> {
  programName: string;
  parameters: Values;
}

interface Props<Values> extends StepDrawerProps {
  programs: readonly Program<Values>[];
  chosen: string | undefined;
  /** The changes to the form when this program is chosen, its default values included. */
  confirmedBy: (program: Program<Values>) => Confirmed;
}

/** Confirming the program that is already selected keeps its current settings. */
export function ProgramChoiceDrawer<Values>(props: Props<Values>) {
  const { drawer, commands, onConfirm, programs, chosen, confirmedBy } = props;
  const choices = programs.map((program) => ({
    value: program.programName,
    label: translate(program.programName),
    description: translate(commands?.startProgram?.[program.programName]?.description ?? ''),
  }));
  function confirm(name: string) {
    const program = programs.find(({ programName }) => programName === name);
    if (program && name !== chosen) onConfirm(confirmedBy(program));
  }
  return <ChoiceDrawer {...drawer} choices={choices} value={chosen} onConfirm={confirm} />;
}
