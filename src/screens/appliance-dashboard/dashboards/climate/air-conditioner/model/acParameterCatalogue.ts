import type { ACInstallationType } from '@/appliances/model/Appliance';
import type { ParameterDefinitions } from '@/appliances/model/ApplianceCommands';
import { additionalParameters, mainParameters } from './acParameters';
import { MainEditableParameters, type AdditionalEditableParameters } from './acProgramEnums';
import { isProgramNameFan } from './acProgramNames';
import type { UnitKind } from './AcUnit';
import type { AcPrograms, AcValues } from './AcValues';
import { ALL_BLADES, BLADES, bladeParameter, windTypeOf, type Blade, type FourSidesWindType } from './blades';

type Directions = Partial<Record<'valFanVertical' | 'valFanHorizontal' | `valFanDirection${Blade}`, string>>;

export interface MainParameterEntry extends Directions {
  /** Empty for the direction, which has values of its own. */
  val: string | undefined;
  disabled: boolean;
  selected: boolean;
}

export type MainParameterEntries = Partial<Record<MainEditableParameters, MainParameterEntry>>;

export type AdditionalParameterEntries = Partial<
  Record<AdditionalEditableParameters, { val: string | undefined; disabled: boolean }>
>;

const definitionsOf = (programKey: string | undefined, programs: AcPrograms): ParameterDefinitions =>
  (programKey ? programs?.[programKey]?.parameters : undefined) ?? {};

/** The selected values beside the program that they belong to. */
function read(values: AcValues, programKey: string | undefined, programs: AcPrograms) {
  const definitions = definitionsOf(programKey, programs);
  const defaultOf = (name: string) => definitions[name]?.defaultValue?.toString();
  const orDefault = (name: string) => values[name] || defaultOf(name);
  return {
    definitions,
    defaultOf,
    orDefault,
    wholeDegrees: values.tempSel?.slice(0, 2),
    flaps: {
      valFanVertical: orDefault('windDirectionVertical'),
      valFanHorizontal: orDefault('windDirectionHorizontal'),
    },
    /** The entries of a kind of unit, in the table's order. What isn't given follows the values and the program. */
    entries: (kind: UnitKind, given: Partial<Record<MainEditableParameters, Partial<MainParameterEntry>>>) =>
      Object.fromEntries(
        Object.values(MainEditableParameters).flatMap((name) => {
          const { parameter, kinds } = mainParameters[name];
          const usual: MainParameterEntry = {
            val: name === 'FAN_DIRECTION' ? '' : values[parameter],
            disabled: name !== 'FAN_DIRECTION' && definitions[parameter]?.typology === 'fixed',
            selected: name !== 'HUMAN_DETECTION' || values.humanSensingStatus !== '0',
          };
          return kinds.some((has) => has === kind) ? [[name, { ...usual, ...given[name] }]] : [];
        }),
      ),
  };
}

const eachBlade = (valueOf: (parameter: string) => string | undefined): Directions =>
  Object.fromEntries(BLADES.map((blade) => [`valFanDirection${blade}`, valueOf(bladeParameter(blade))]));

/** `isRaw` takes temperature, fan speed and humidity as they are: not cut, and without defaults. */
export function getMainParametersRAC(
  values: AcValues,
  programKey: string | undefined,
  programs: AcPrograms,
  isRaw = false,
  fourSidesWindType?: FourSidesWindType,
): MainParameterEntries {
  const { entries, defaultOf, orDefault, wholeDegrees, flaps } = read(values, programKey, programs);
  return entries('room', {
    ...(!isRaw && {
      TEMPERATURE: { val: wholeDegrees || defaultOf('tempSel') },
      FAN_SPEED: { val: orDefault('windSpeed') },
      PRECISE_DEHUMIDIFICATION: { val: orDefault('humiditySel') },
    }),
    FAN_DIRECTION: {
      ...flaps,
      valFanDirection1: values[fourSidesWindType === '1' ? ALL_BLADES : bladeParameter(1)],
      selected: values.humanSensingStatus === '0',
    },
    HUMAN_DETECTION: { val: orDefault('humanSensingStatus') },
  });
}

export function getMainParametersRACVux(
  values: AcValues,
  programKey: string | undefined,
  programs: AcPrograms,
): MainParameterEntries {
  const { entries, definitions, defaultOf, orDefault, wholeDegrees } = read(values, programKey, programs);
  const blades = BLADES.flatMap((blade) => definitions[bladeParameter(blade)] ?? []);
  return entries('vux', {
    TEMPERATURE: { val: wholeDegrees || defaultOf('tempSel') },
    FAN_SPEED: { val: orDefault('windSpeed') },
    FAN_DIRECTION: {
      ...eachBlade((blade) => values[blade] ?? values[ALL_BLADES] ?? defaultOf(ALL_BLADES) ?? defaultOf(blade)),
      disabled: blades.length > 0 && blades.every(({ typology }) => typology === 'fixed'),
    },
    PRECISE_DEHUMIDIFICATION: { val: orDefault('humiditySel') },
  });
}

export function getMainParametersDuct(
  values: AcValues,
  programKey: string | undefined,
  programs: AcPrograms,
): MainParameterEntries {
  const { entries, wholeDegrees, flaps } = read(values, programKey, programs);
  return entries('duct', {
    TEMPERATURE: { val: wholeDegrees },
    FAN_DIRECTION: { ...flaps, disabled: isProgramNameFan(programKey) },
  });
}

export function getMainParametersCAC(
  values: AcValues,
  programKey: string | undefined,
  programs: AcPrograms,
): MainParameterEntries {
  const { entries, wholeDegrees } = read(values, programKey, programs);
  return entries('cassette', {
    TEMPERATURE: { val: wholeDegrees },
    FAN_DIRECTION: eachBlade((blade) => values[blade]),
  });
}

/** The main settings of a program, for each kind of unit. */
export const mainEntriesOf: Record<UnitKind, typeof getMainParametersCAC> = {
  room: (values, programKey, programs) => getMainParametersRAC(values, programKey, programs, false, windTypeOf(values)),
  vux: getMainParametersRACVux,
  duct: getMainParametersDuct,
  cassette: getMainParametersCAC,
};

const everyday = ['NIGHT_MODE', 'SILENT_MODE', 'RAPID_MODE', 'PREVENT_HEATSTROKE'] as const;
const withoutEco = [...everyday, 'ANTI_MILDEW', 'MANUAL_DEFROST'] as const;
const withEco = ['ECO_MODE', 'ANTI_MILDEW', ...everyday, 'MANUAL_DEFROST'] as const;

/** The modes of a program, in the order in which they are shown. */
export function getAdditionalParameters(
  values: AcValues,
  programKey: string | undefined,
  programs: AcPrograms,
  { ecoMode }: { ecoMode?: string } = {},
  installationType?: ACInstallationType,
): AdditionalParameterEntries {
  const definitions = definitionsOf(programKey, programs);
  return Object.fromEntries(
    (ecoMode ? withEco : withoutEco).map((name) => {
      const { parameter } = additionalParameters[name];
      return name === 'ECO_MODE'
        ? [name, { val: ecoMode, disabled: installationType !== 'RAC' }]
        : [name, { val: values[parameter], disabled: String(definitions[parameter]?.fixedValue) === '0' }];
    }),
  );
}
