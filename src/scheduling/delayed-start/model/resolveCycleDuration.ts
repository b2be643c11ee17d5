import type { CommandDefinition } from '@/appliances/model/ApplianceCommands';
import { isDW } from '@/appliances/model/ApplianceType';
import type { Values } from '@/programs/engine/model/ProgramCommand';
import { cycleFigures } from '@/screens/appliance-dashboard/dashboards/laundry/model/figures/cycleFigures';

interface Sources {
  type: string;
  program: CommandDefinition;
  parameters: Values;
  cycleDurationFromDetails?: number;
  /** The minutes from the dictionary or from the list of programs. */
  listed?: number;
}

/** The minutes of the cycle with the chosen options, from the most exact source available. */
export function resolveCycleDuration({ type, program, parameters, cycleDurationFromDetails, listed }: Sources) {
  const isLastWord = isDW(type) && program.ancillaryParameters;
  const guesses = isLastWord ? [] : [program.parameters?.cycleTime?.fixedValue, parameters.remainingTimeMM, listed];
  return [cycleDurationFromDetails, cycleFigures(type, program, parameters).minutes, ...guesses]
    .map(Number)
    .find((minutes) => minutes > 0);
}
