import type { Appliance } from '@/appliances/model/Appliance';
import type { ApplianceCommands } from '@/appliances/model/ApplianceCommands';
import { requestOf, type SendCommandRequest } from '@/appliances/model/CommandPayload';
import { getOVpayload, getQemSendCommandPayload } from '../../ovens/ovenPayloads';
import { programDuration, type Dish } from './model/dishes';

interface MultilevelStart {
  programName: string;
  dishes: readonly Dish[];
  /** Minutes of preheating before the dishes are put in. */
  preheating: number;
  tempSel: string | undefined;
  preheatStatus: string | undefined;
  delayTime: string;
}

type Oven = Pick<Appliance, 'macAddress' | 'applianceTypeName' | 'brand'>;

/** The command that starts several dishes as one program; undefined if the oven has no such program. */
export function multilevelRequest(
  { programName, dishes, preheating, ...settings }: MultilevelStart,
  oven: Oven,
  commands: ApplianceCommands | undefined,
): SendCommandRequest | undefined {
  const { parameters, ancillaryParameters } = commands?.startProgram?.[programName] ?? {};
  if (!parameters || !ancillaryParameters) return undefined;
  const command = getQemSendCommandPayload(
    oven.macAddress,
    'startProgram',
    parameters,
    ancillaryParameters,
    programName,
  );
  return requestOf({
    ...getOVpayload({ command }, 'startProgram', commands, oven),
    parameters: {
      ...command.parameters,
      ...settings,
      recipeId: 'NULL',
      prTime: String(preheating + programDuration(dishes)),
      tempSelEmployedProbe1: '0',
      tempSelEmployedProbe2: '0',
    },
    ancillaryParameters: { ...command.ancillaryParameters, multiLevelRecipes: dishes },
  });
}
