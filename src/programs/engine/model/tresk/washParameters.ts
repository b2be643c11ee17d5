import { withParameters, type ProgramCommand } from '../ProgramCommand';
import { OFF } from '../values';
import { activeDrying } from './drying';

/** Takes out the way to dry that wasn't chosen: for "0" the time, else the level. Changes the command itself. */
export function resetDryLevelOrDryTime(which: string, selected: ProgramCommand | undefined) {
  const parameters = selected?.command.parameters;
  if (!parameters) return;
  const names = which === OFF ? ['dryTime'] : ['dryLevelAllowed', 'dryLevel'].filter((name) => parameters[name]);
  for (const name of names) parameters[name] = OFF;
}

type Stains = readonly { label: string; value: string | number }[];

export const getValueFromLabel = (label: string | undefined, stains: Stains) =>
  stains.find((stain) => stain.label === label)?.value;

interface WashChoices {
  ironRemindStatus?: string;
  dryOn?: boolean;
  isTD4k1?: boolean;
  /** Given where the command holds its stain by label. */
  allStain?: Stains;
}

export function checkWashParameters<Selected extends ProgramCommand>(choices: WashChoices, selected: Selected) {
  const { ironRemindStatus, dryOn, isTD4k1, allStain } = choices;
  const stain = allStain && getValueFromLabel(selected.command.parameters.stainType, allStain);
  return withParameters(dryOn === undefined ? selected : activeDrying(dryOn, selected, isTD4k1), {
    ...(ironRemindStatus && { ironRemindStatus }),
    ...(stain !== undefined && { stainType: String(stain) }),
  });
}
