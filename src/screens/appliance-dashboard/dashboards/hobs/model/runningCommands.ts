import type { Appliance, ShadowParameters } from '@/appliances/model/Appliance';
import type { ApplianceCommands } from '@/appliances/model/ApplianceCommands';
import { ancillaryValues, commandValues } from '@/appliances/model/commandValues';
import type { CoilConfiguration, Recipe } from '@/services/model/records/Recipe';
import { getCardProgramTitleBasedOnSensorAlgoId } from './getCoilType';
import { getIHcommandRunning } from './getIHcommandRunning';
import type { Hob } from './Hob';
import { isSuperzeth, isYouLongModel } from './hobModelChecks';
import { MANUAL_PROGRAM, type HobProgram } from './HobProgram';
import { IhProgramFamily } from './IhProgramFamily';
import { coilOf } from './zoneAddress';
import { isBusy, isOn, ZONES, zoneStatus, type ZoneStatus } from './zoneStatus';

export interface RunningCommand {
  /** Always set, even if the command has none. */
  coil: number;
  status: ZoneStatus;
  command: HobProgram;
  recipe?: Recipe;
}

export const commandRunningHobFunc = (
  parameters: ShadowParameters | undefined,
  connectionStatus: Appliance['connectionStatus'],
) => connectionStatus?.category === 'CONNECTED' && getIHcommandRunning(parameters);

/** The program with this code, as its name and definition. Undefined for a zone without a code. */
export const programWithCode = (programs: ApplianceCommands['startProgram'], prCode: string | undefined) =>
  isOn(prCode)
    ? Object.entries(programs ?? {}).find(([, program]) => String(program?.parameters?.prCode?.fixedValue) === prCode)
    : undefined;

export const recipeWithCode = (recipes: readonly Recipe[] | undefined, prCode: string | undefined) =>
  isOn(prCode) ? recipes?.find((recipe) => String(recipe.prCode) === prCode) : undefined;

/** Programs that were set at the hob itself have no code. */
const ownProgramName = ({ sensorAlgoId, sensorTemp }: ZoneStatus) =>
  isOn(sensorAlgoId) || isOn(sensorTemp) ? getCardProgramTitleBasedOnSensorAlgoId(sensorAlgoId) : MANUAL_PROGRAM;

/**
 * One entry for each active zone. A hob only reports a program's code, so the phases come from the latest matching
 * command in `started`, or else from the recipe or the program's definition.
 */
export function getRunningCommands(
  appliance: Pick<Appliance, 'lastShadow' | 'series'> | undefined,
  applianceCommands: ApplianceCommands | undefined,
  macAddress: string,
  recipes?: readonly Recipe[],
  coilConfiguration?: CoilConfiguration,
  started: readonly HobProgram[] = [],
): RunningCommand[] {
  const hob = { zoneCombination: isYouLongModel(applianceCommands?.applianceModel?.attributes) };
  const busy = ZONES.map((zone) => zoneStatus(appliance?.lastShadow?.parameters, zone)).filter(isBusy);

  return busy.map((status) => {
    const { zone: coil, prCode, power } = status;
    const [name, definition] = programWithCode(applianceCommands?.startProgram, prCode) ?? [];
    const recipe = recipeWithCode(recipes, prCode);
    const sent = started.find(
      ({ parameters }) => isOn(prCode) && parameters.prCode === prCode && (coilOf(parameters, hob) ?? coil) === coil,
    );
    const parameters = commandValues(undefined, {
      choices: {
        prPhase1_Power: power,
        ...commandValues(definition?.parameters),
        ...(recipe && coilConfiguration?.[recipe.idRef]),
        ...sent?.parameters,
        prCode,
        zone: isSuperzeth(appliance?.series) ? null : coil,
        zoneMap: null,
      },
    });
    const ancillaryParameters = {
      ...ancillaryValues(definition?.ancillaryParameters),
      ...sent?.ancillaryParameters,
      ...(recipe && { programFamily: `[${IhProgramFamily.RECIPE}]` }),
    };
    const programName = name ?? sent?.programName ?? recipe?.title ?? ownProgramName(status);
    return { coil, status, recipe, command: { ...sent, macAddress, programName, parameters, ancillaryParameters } };
  });
}

/** Whether the hob reports this start on the given coil, or without one on any. */
export const hasBegun = (running: readonly RunningCommand[], sent: HobProgram | undefined, coil: number | undefined) =>
  running.some(
    ({ status }) => !!sent && status.prCode === sent.parameters.prCode && status.zone === (coil ?? status.zone),
  );

/** If neither command has a zone, they count as being for the same one. */
export const isSecondCooking = (
  series: Hob['series'],
  running: readonly RunningCommand[],
  lastSent: HobProgram | undefined,
) =>
  isSuperzeth(series) &&
  !!lastSent &&
  running.some(({ command }) => command.parameters.zone === lastSent.parameters.zone);
