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
  /** Also where the command names none. */
  coil: number;
  status: ZoneStatus;
  command: HobProgram;
  recipe?: Recipe;
}

export const commandRunningHobFunc = (
  parameters: ShadowParameters | undefined,
  connectionStatus: Appliance['connectionStatus'],
) => connectionStatus?.category === 'CONNECTED' && getIHcommandRunning(parameters);

/** The name and the definition of the program with this code. A zone without a code runs none. */
export const programWithCode = (programs: ApplianceCommands['startProgram'], prCode: string | undefined) =>
  isOn(prCode)
    ? Object.entries(programs ?? {}).find(([, program]) => String(program?.parameters?.prCode?.fixedValue) === prCode)
    : undefined;

export const recipeWithCode = (recipes: readonly Recipe[] | undefined, prCode: string | undefined) =>
  isOn(prCode) ? recipes?.find((recipe) => String(recipe.prCode) === prCode) : undefined;

/** What was set at the hob itself has no code. */
const ownProgramName = ({ sensorAlgoId, sensorTemp }: ZoneStatus) =>
  isOn(sensorAlgoId) || isOn(sensorTemp) ? getCardProgramTitleBasedOnSensorAlgoId(sensorAlgoId) : MANUAL_PROGRAM;

/**
 * One entry for each zone at work. A hob tells only a program's code, so its phases are those of the latest of the
 * `started` commands that fits, else those of its recipe or definition.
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

/** Whether the hob reports this start: on its coil, or on any if it was told none. */
export const hasBegun = (running: readonly RunningCommand[], sent: HobProgram | undefined, coil: number | undefined) =>
  running.some(
    ({ status }) => !!sent && status.prCode === sent.parameters.prCode && status.zone === (coil ?? status.zone),
  );

/** Two commands that name no zone count as going to the same one. */
export const isSecondCooking = (
  series: Hob['series'],
  running: readonly RunningCommand[],
  lastSent: HobProgram | undefined,
) =>
  isSuperzeth(series) &&
  !!lastSent &&
  running.some(({ command }) => command.parameters.zone === lastSent.parameters.zone);
