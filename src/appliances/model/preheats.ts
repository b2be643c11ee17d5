import { MINUTE_MS } from '@/app/core/durations';
import type { CommandDefinition } from './ApplianceCommands';
import { isMW } from './ApplianceType';
import type { CommandPayload } from './CommandPayload';
import { commandValues } from './commandValues';

type Start = Pick<Partial<CommandPayload>, 'applianceType' | 'parameters' | 'ancillaryParameters'>;

/** Whether a start preheats the oven. A program started with its defaults only has a note beside its parameters. */
export const preheats = ({ parameters, ancillaryParameters }: Start) =>
  Number(parameters?.preheatStatus ?? ancillaryParameters?.preheatStatus) > 0;

/** Heating up takes about as long, and so does cooling down. */
export const HEAT_MS = 10 * MINUTE_MS;

/**
 * Whether a start leaves out its program's preheating because the recipe's step before had left the oven hot. Microwaves
 * never preheat for a recipe, nor do ovens for what their camera has recognised: that's inside already.
 */
export function countsOnHotOven({ applianceType, parameters }: Start, program: CommandDefinition | undefined) {
  const { recipeId, preheatStatus, assistedCookingStatus } = parameters ?? {};
  const isStep = Number(recipeId) > 0 && !isMW(applianceType) && !assistedCookingStatus;
  return isStep && String(preheatStatus) === '0' && preheats({ parameters: commandValues(program?.parameters) });
}
