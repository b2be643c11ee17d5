import { timeOf } from '@/app/core/timeOf';
import type { Appliance, ShadowParameters } from '../Appliance';
import type { ApplianceCommands } from '../ApplianceCommands';
import { faultValues, getAllErrorCodes, hasFault } from '../applianceErrors';
import { isOfflineWhenOff } from '../isWcFreezer';
import { MachineMode } from '../machineModes';
import { parameterOf } from '../parameterOf';
import { getPreWashSubPhaseByCurrentEnergy } from './getPreWashSubPhaseByCurrentEnergy';
import { withoutOldCodes, zoneParameters } from './hobZones';
import { EnumWaterHeaterPhase } from './homePhases';
import { isTransitional, WashingPhase } from './laundryPhases';
import type { Phase } from './Phase';
import { phaseFamilies, type PhaseFamily } from './phaseFamilies';
import { isSet, phaseFromRows, type Read } from './phaseRows';

/** The data that the phase rules need besides the reported values: the stored record and the command dictionary. */
export type TypeData = Pick<
  Appliance,
  'applianceTypeName' | 'series' | 'seriesVersion' | 'unitName' | 'option' | 'connectionStatus'
> & {
  commands?: ApplianceCommands;
};

/** The source of a status. The parameters of a laundry centre's two units have the unit's name as prefix. */
interface Unit {
  family: PhaseFamily;
  prefix: '' | 'WM' | 'TD';
}

const laundryCentre: Unit[] = [
  { family: phaseFamilies.WM, prefix: 'WM' },
  { family: phaseFamilies.TD, prefix: 'TD' },
];

function unitsOf(typeData: TypeData): Unit[] {
  const { applianceTypeName: type, unitName } = typeData;
  if (type === 'LC') return laundryCentre.filter(({ prefix }) => !unitName || prefix === unitName);
  // Like a refrigerator it's never off while it's connected.
  if (isOfflineWhenOff(typeData)) return [{ family: phaseFamilies.REF, prefix: '' }];
  return [{ family: phaseFamilies[type === 'AC_GROUP' ? 'AC' : type] ?? phaseFamilies.SP, prefix: '' }];
}

const modesBeforeStart = new Set<string | undefined>([
  undefined,
  MachineMode.NO_STATE,
  MachineMode.SELECTION_MODE,
  MachineMode.DELAY_START_SELECTION_MODE,
  MachineMode.DELAY_START_EXECUTION_MODE,
]);

/** Some appliances report a program's phase without updating the mode: then the later timestamp counts. */
function withRunningMode(read: Read): Read {
  const mode = read('machMode');
  const phase = read('prPhase');
  const isRunning =
    isSet(phase?.parNewVal) &&
    modesBeforeStart.has(mode?.parNewVal) &&
    (timeOf(phase?.lastUpdate) || 0) >= (timeOf(mode?.lastUpdate) || 0);
  const running = { parNewVal: MachineMode.EXECUTION_MODE, lastUpdate: '' };
  return (name) => (isRunning && name === 'machMode' ? running : read(name));
}

function phaseOf({ family, prefix }: Unit, parameters: ShadowParameters, typeData: TypeData): Phase {
  const read: Read = (name) => parameterOf(parameters, name) ?? parameterOf(parameters, prefix + name);
  const current = family.hasProgramZones ? withoutOldCodes(read) : read;
  const phase = phaseFromRows(family.rows, family.hasPrograms ? withRunningMode(current) : current) ?? family.idle;
  const isAtRest = phase === family.idle || phase === EnumWaterHeaterPhase.OFF;
  // A fault that doesn't stop a program doesn't hide its phase: the program can still be watched and stopped.
  if (!isAtRest && !family.isFaultFirst) return phase;
  const reported = { lastShadow: { parameters } };
  const isFaulty = prefix ? getAllErrorCodes(reported, prefix).length > 0 : hasFault({ ...typeData, ...reported });
  return isFaulty ? WashingPhase.ERROR : phase;
}

const calm: Phase[] = ['PAUSE', 'GNPAUSE', 'SCHEDULED', 'KEEP_FRESH_MODE', 'TUMBLING_TD', 'END_MODE', 'READY'];
/** A fault comes first, then work, then the calm phases in their order. */
const rankOf = (phase: Phase) => (phase.startsWith('ERROR') ? -2 : calm.indexOf(phase));

/** What an appliance does; of a laundry centre's two units, the one that matters more. */
export const unitThatCounts = (parameters: ShadowParameters, typeData: TypeData) =>
  unitsOf(typeData)
    .map((unit) => ({ unit: unit.prefix, phase: phaseOf(unit, parameters, typeData) }))
    .reduce((first, second) => (rankOf(second.phase) < rankOf(first.phase) ? second : first));

/** The phase of an appliance, determined by the rules of its family. */
export function getApplianceStatus(
  previous: Phase | undefined,
  parameters: ShadowParameters,
  typeData: TypeData,
): Phase {
  const { idle, notConnected } = unitsOf(typeData)[0]!.family;
  if (typeData.connectionStatus?.category === 'DISCONNECTED') return notConnected;
  // Without any reported value, an optimistic status can't be refuted yet.
  if (Object.keys(parameters).length === 0) return previous && isTransitional(previous) ? previous : idle;
  const { phase } = unitThatCounts(parameters, typeData);
  if (phase !== WashingPhase.PRE_WASHING) return phase;
  return getPreWashSubPhaseByCurrentEnergy(parameters.currentEnergy?.parNewVal, typeData, typeData.commands);
}

const parametersOf = ({ rows, hasProgramZones }: PhaseFamily) =>
  new Set<string>([
    ...faultValues,
    ...rows.flatMap(({ when }) => Object.keys(when)),
    ...(hasProgramZones ? zoneParameters : []),
  ]);
const phaseParameters = new Map(Object.values(phaseFamilies).map((family) => [family, parametersOf(family)]));

/** Whether a parameter affects the phase. Most don't, so their changes can be skipped. */
export const tellsPhase = (parameter: string, typeData: TypeData) =>
  unitsOf(typeData).some(({ family, prefix }) => {
    const names = phaseParameters.get(family)!;
    return names.has(parameter) || (parameter.startsWith(prefix) && names.has(parameter.slice(prefix.length)));
  });
