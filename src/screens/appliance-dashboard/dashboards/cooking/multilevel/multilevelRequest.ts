/*
 * Builds the start command for several dishes that cook as one program. The program must exist
 * among the oven's commands; then the settings and the longest dish's duration become its
 * parameters. The dishes themselves travel beside them in the ancillary parameters, from which
 * dishesIn can read them again.
 */
import type { Appliance } from '@/appliances/model/Appliance';
import type { ApplianceCommands } from '@/appliances/model/ApplianceCommands';
import { requestOf, type SendCommandRequest } from '@/appliances/model/CommandPayload';
import { getOVpayload } from '../../ovens/ovenPayloads';
import { programDuration, type Dish } from './model/dishes';

interface MultilevelStart {
  programName: string;
  dishes: readonly Dish[];
  tempSel: string | undefined;
  preheatStatus: string | undefined;
  delayTime: string;
}

type Oven = Pick<Appliance, 'macAddress' | 'applianceTypeName' | 'brand'>;

/** The command that starts several dishes as one program; undefined if the oven has no such program. */
export function multilevelRequest(
  { programName, dishes, delayTime, ...settings }: MultilevelStart,
  oven: Oven,
  commands: ApplianceCommands | undefined,
): SendCommandRequest | undefined {
  if (!commands?.startProgram?.[programName]) return undefined;
  const withoutProbe = { tempSelEmployedProbe1: '0', tempSelEmployedProbe2: '0' };
  // No single recipe stands for the whole program, so recipeId is the text "NULL". Dishes of 25
  // and 70 minutes give a prTime of "70".
  const parameters = { ...settings, ...withoutProbe, recipeId: 'NULL', prTime: String(programDuration(dishes)) };
  // "0", or text that isn't a number, leaves delayTime out of this object altogether.
  const delay = Number(delayTime) > 0 ? { delayTime } : {};
  const payload = getOVpayload({ command: { programName, parameters } }, 'startProgram', commands, oven, {}, delay);
  return requestOf({
    ...payload,
    ancillaryParameters: { ...payload.ancillaryParameters, multiLevelRecipes: dishes },
  });
}
