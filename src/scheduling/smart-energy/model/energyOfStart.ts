import type { Appliance } from '@/appliances/model/Appliance';
import type { ApplianceCommands } from '@/appliances/model/ApplianceCommands';
import type { CommandPayload } from '@/appliances/model/CommandPayload';
import { withoutUnit } from '@/appliances/model/laundryUnits';
import { cycleFigures } from '@/screens/appliance-dashboard/dashboards/laundry/model/figures/cycleFigures';
import { getEcoIndexLevel } from '@/screens/appliance-dashboard/dashboards/laundry/model/figures/ecoIndex';
import { getExpectedEnergyConsumption } from './getExpectedEnergyConsumption';

type Start = Partial<Pick<CommandPayload, 'programName' | 'parameters' | 'ancillaryParameters'>>;

/** A drying value that a command leaves out means that it doesn't dry. */
const NO_DRYING = { dryTime: '0', dryLevel: '0', dryProgFlag: '0' };

/** How long a start runs and what it takes, the same before and after. `type` is the unit of a laundry centre. */
export function energyOfStart(
  type: Appliance['applianceTypeName'],
  { programName = '', parameters = {}, ancillaryParameters = {} }: Start,
  commands: ApplianceCommands | undefined,
  knownMinutes?: number,
) {
  const program = commands?.startProgram?.[programName];
  const minutes = knownMinutes ?? (program && cycleFigures(type, program, parameters).minutes);
  const slots = Object.values(commands?.options ?? {}).map(String);
  const ecoIndex = getEcoIndexLevel(program?.ancillaryParameters ?? {}, { command: { parameters } }, slots, commands);
  const kWh = getExpectedEnergyConsumption({
    appliance: { applianceTypeName: type },
    scheduledCommand: {
      parameters: { ...NO_DRYING, ...withoutUnit(parameters) },
      ancillaryParameters: { ...withoutUnit(ancillaryParameters), ecoIndex: ecoIndex ?? ancillaryParameters.ecoIndex },
    },
    cycleDurationForEnergy: minutes,
  });
  return { minutes, kWh };
}
