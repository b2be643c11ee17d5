/*
 * Works out how long a start takes and how much energy it needs, from the command and the
 * appliance's program data. The duration comes first because the energy estimate depends on it;
 * the eco index is worked out in between, and all of it goes to getExpectedEnergyConsumption.
 */
import type { Appliance } from '@/appliances/model/Appliance';
import type { ApplianceCommands } from '@/appliances/model/ApplianceCommands';
import { isLC } from '@/appliances/model/ApplianceType';
import type { CommandPayload } from '@/appliances/model/CommandPayload';
import { unitOfProgram, withoutUnit } from '@/appliances/model/laundryUnits';
import { cycleFigures } from '@/screens/appliance-dashboard/dashboards/laundry/model/figures/cycleFigures';
import { getEcoIndexLevel } from '@/screens/appliance-dashboard/dashboards/laundry/model/figures/ecoIndex';
import { getExpectedEnergyConsumption } from './getExpectedEnergyConsumption';

type Start = Partial<Pick<CommandPayload, 'programName' | 'parameters' | 'ancillaryParameters'>>;

/** Used for drying values that are missing in a command: they mean "no drying". */
const NO_DRYING = { dryTime: '0', dryLevel: '0', dryProgFlag: '0' };

/** The duration and energy of a start, computed alike before and after it. */
export function energyOfStart(
  applianceType: Appliance['applianceTypeName'],
  { programName = '', parameters = {}, ancillaryParameters = {} }: Start,
  commands: ApplianceCommands | undefined,
  knownMinutes?: number,
) {
  // The estimates have no entry for a laundry centre as such, so the program's name decides which
  // unit is meant.
  const type = isLC(applianceType) ? unitOfProgram(programName) : applianceType;
  const program = commands?.startProgram?.[programName];
  // Known minutes win, even 0. Without them and without a program the duration stays undefined.
  const minutes = knownMinutes ?? (program && cycleFigures(type, program, parameters).minutes);
  const slots = Object.values(commands?.options ?? {}).map(String);
  const ecoIndex = getEcoIndexLevel(program?.ancillaryParameters ?? {}, { command: { parameters } }, slots, commands);
  // The command's own values are spread after NO_DRYING and replace its zeros: a dryTime of '30'
  // stays '30', while a missing one becomes '0' and isn't taken for drying. A computed eco index
  // goes before the one in the command.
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
