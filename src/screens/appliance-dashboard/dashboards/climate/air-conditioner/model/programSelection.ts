import type { AcPrograms, AcValues } from './AcValues';
import { additionalParameters } from './acParameters';
import { EcoModeReturnType, type AdditionalEditableParameters } from './acProgramEnums';
import { bladeValues } from './blades';
import { ecoRulesOf, getEcoMode } from './ecoMode';
import type { ParameterChange } from './parameterChange';
import { fixedByRule } from './programRules';

/** The edited state of a program's settings, for a unit or a group. */
export interface ProgramSelection {
  parameters: AcValues;
  /** Undefined if the program has no eco mode. */
  ecoMode?: string;
  /** The fan speed to restore when rapid or silent mode is switched off. */
  speedBefore?: string;
}

/** What differs in an edited selection. */
export const changesOf = (known: ProgramSelection, { parameters, ecoMode, speedBefore }: ProgramSelection) => ({
  parameters: Object.fromEntries(
    Object.entries(parameters).filter(([name, value]) => value !== known.parameters[name]),
  ),
  ecoMode: ecoMode === known.ecoMode ? undefined : ecoMode,
  speedBefore,
});

export const withChanges = (known: ProgramSelection, changes: ProgramSelection): ProgramSelection => ({
  parameters: { ...known.parameters, ...changes.parameters },
  ecoMode: changes.ecoMode ?? known.ecoMode,
  speedBefore: changes.speedBefore,
});

export interface ProgramContext {
  programName: string;
  programs: AcPrograms;
  series?: string;
}

const usualSpeeds = { rapidMode: '1', muteStatus: '3' };
type FanMode = keyof typeof usualSpeeds;
const fanModes: readonly FanMode[] = ['rapidMode', 'muteStatus'];
const AUTOMATIC = '5';

/** The fan speed that rapid or silent mode requires. */
const imposedSpeed = (mode: FanMode, { programName, programs }: ProgramContext) =>
  fixedByRule(programs?.[programName], 'windSpeed', mode, '1') ?? usualSpeeds[mode];

/** Switches eco mode off if the values don't allow it any more. */
export function withEcoChecked(selection: ProgramSelection, { programName, programs, series }: ProgramContext) {
  if (selection.ecoMode !== '1') return selection;
  const ecoMode = getEcoMode(selection.parameters, programName, programs, EcoModeReturnType.VALUE, '1', series);
  return { ...selection, ecoMode };
}

/** Setting a fan speed switches off a mode that requires another one. */
function withSpeed(selection: ProgramSelection, windSpeed: string | undefined, context: ProgramContext) {
  const ended = fanModes.filter(
    (mode) => selection.parameters[mode] === '1' && windSpeed !== imposedSpeed(mode, context),
  );
  const parameters = { ...selection.parameters, windSpeed, ...Object.fromEntries(ended.map((mode) => [mode, '0'])) };
  return { ...selection, parameters, speedBefore: windSpeed };
}

/** Applies a change from the parameter drawer. */
export function applyParameterChange(
  selection: ProgramSelection,
  { params = {}, changedParam, positionBladeCAC, fourSidesWindType }: ParameterChange,
  context: ProgramContext,
): ProgramSelection {
  if (changedParam === 'windSpeed') return withEcoChecked(withSpeed(selection, params.windSpeed, context), context);
  const parameters = {
    ...selection.parameters,
    ...(changedParam && { [changedParam]: params[changedParam] }),
    ...(positionBladeCAC && bladeValues(positionBladeCAC, fourSidesWindType)),
    // Both flaps are set together. A fixed position switches off the mode in which the air follows people.
    ...(changedParam === 'windDirectionVertical' && {
      ...(params.windDirectionHorizontal && { windDirectionHorizontal: params.windDirectionHorizontal }),
      ...('humanSensingStatus' in selection.parameters && { humanSensingStatus: '0' }),
    }),
  };
  return withEcoChecked({ ...selection, parameters }, context);
}

/** Rapid and silent mode exclude each other. Switching one off restores the former fan speed. */
function switchFanMode(selection: ProgramSelection, mode: FanMode, isOn: boolean, context: ProgramContext) {
  const { parameters } = selection;
  const isImposed = fanModes.some((other) => parameters[other] === '1');
  const speedBefore = (isImposed ? selection.speedBefore : parameters.windSpeed) ?? AUTOMATIC;
  const others = fanModes.filter((other) => isOn && other in parameters).map((other) => [other, '0']);
  const windSpeed = isOn ? imposedSpeed(mode, context) : speedBefore;
  return {
    ...selection,
    speedBefore,
    parameters: { ...parameters, ...Object.fromEntries(others), [mode]: isOn ? '1' : '0', windSpeed },
  };
}

function startEco(selection: ProgramSelection, context: ProgramContext): ProgramSelection {
  const { programName, programs } = context;
  const { parameters } = selection;
  const { windSpeed = '', ...eco } = getEcoMode(parameters, programName, programs, EcoModeReturnType.OBJECT);
  const { speeds } = ecoRulesOf(programs?.[programName], parameters.machMode);
  const ruled = Object.entries(eco).filter(([name, value]) => value !== undefined && name in parameters);
  const atEco = { ...selection, ecoMode: '1', parameters: { ...parameters, ...Object.fromEntries(ruled) } };
  return speeds.includes(windSpeed) ? atEco : withSpeed(atEco, speeds.at(-1) ?? windSpeed, context);
}

export function switchMode(
  selection: ProgramSelection,
  name: AdditionalEditableParameters,
  isOn: boolean,
  context: ProgramContext,
): ProgramSelection {
  if (name === 'ECO_MODE') return isOn ? startEco(selection, context) : { ...selection, ecoMode: '0' };
  const { parameter } = additionalParameters[name];
  const fanMode = fanModes.find((mode) => mode === parameter);
  if (fanMode) return withEcoChecked(switchFanMode(selection, fanMode, isOn, context), context);
  return { ...selection, parameters: { ...selection.parameters, [parameter]: isOn ? '1' : '0' } };
}
