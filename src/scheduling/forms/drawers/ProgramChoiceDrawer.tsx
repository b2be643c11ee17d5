import { ChoiceDrawer } from '@/_shared/blocks/option-drawer/ChoiceDrawer';
import { translate } from '@/app/core/translate';
import type { Confirmed } from '../model/confirmScheduleDrawer';
import type { StepDrawerProps } from '../model/StepDrawer';

interface Program<Values> {
  programName: string;
  parameters: Values;
  /** Both are set for a favourite, which is listed under the person's own name for it. */
  id?: string;
  favouriteName?: string;
}

interface Props<Values> extends StepDrawerProps {
  programs: readonly Program<Values>[];
  /** A program's name, or a favourite's id. */
  chosen: string | undefined;
  /** The changes to the form when this program is chosen, its default values included. */
  confirmedBy: (program: Program<Values>) => Confirmed;
}

const keyOf = ({ id, programName }: Program<unknown>) => id ?? programName;

/** Confirming the program that is already selected keeps its current settings. */
export function ProgramChoiceDrawer<Values>(props: Props<Values>) {
  const { drawer, commands, onConfirm, programs, chosen, confirmedBy } = props;
  const choices = programs.map((program) => {
    const { programName, favouriteName } = program;
    return {
      value: keyOf(program),
      label: favouriteName ?? translate(programName),
      description: translate(favouriteName ? programName : (commands?.startProgram?.[programName]?.description ?? '')),
      icon: favouriteName ? ('icon.common.favorite-fill' as const) : undefined,
    };
  });
  function confirm(key: string) {
    const program = programs.find((offered) => keyOf(offered) === key);
    if (program && key !== chosen) onConfirm(confirmedBy(program));
  }
  return <ChoiceDrawer {...drawer} choices={choices} value={chosen} onConfirm={confirm} />;
}
