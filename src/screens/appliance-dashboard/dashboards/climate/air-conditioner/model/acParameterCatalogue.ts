/*
 * Works out what a program's detail view shows: the main settings with their value and whether
 * they are disabled or selected, and the on/off modes with their value and whether they are
 * disabled. A caller picks the function for its kind of unit from `mainEntriesOf`. That function
 * calls `read` to join the selected values with the program's definition, then passes its own
 * exceptions to `entries`, which fills in the rest from the `mainParameters` table. The modes take
 * a separate path through `getAdditionalParameters`, which doesn't depend on the kind of unit.
 */
import type { ACInstallationType } from '@/appliances/model/Appliance';
import type { ParameterDefinitions } from '@/appliances/model/ApplianceCommands';
import { additionalParameters, mainParameters } from './acParameters';
import { MainEditableParameters, type AdditionalEditableParameters } from './acProgramEnums';
import { isProgramNameFan } from './acProgramNames';
import type { UnitKind } from './AcUnit';
import type { AcPrograms, AcValues } from './AcValues';
import { BLADES, bladeParameter } from './blades';

export interface MainParameterEntry {
  /** Empty for the air direction, which consists of several parameters. */
  val: string | undefined;
  disabled: boolean;
  selected: boolean;
}

export type MainParameterEntries = Partial<Record<MainEditableParameters, MainParameterEntry>>;

export type AdditionalParameterEntries = Partial<
  Record<AdditionalEditableParameters, { val: string | undefined; disabled: boolean }>
>;

type MainParametersOf = (
  values: AcValues,
  programKey: string | undefined,
  programs: AcPrograms,
) => MainParameterEntries;

/**
 * Without a key, or with a key that `programs` doesn't contain, this gives an empty object. Every
 * lookup then yields undefined, so no setting is disabled by its definition.
 */
const definitionsOf = (programKey: string | undefined, programs: AcPrograms): ParameterDefinitions =>
  (programKey ? programs?.[programKey]?.parameters : undefined) ?? {};

/** Combines the selected values with the definition of their program. */
function read(values: AcValues, programKey: string | undefined, programs: AcPrograms) {
  const definitions = definitionsOf(programKey, programs);
  const defaultOf = (name: string) => definitions[name]?.defaultValue?.toString();
  // `orDefault` uses `||`, so an empty value falls back to the program's default too, while the
  // string '0' is kept. `wholeDegrees` keeps the first two characters: '22.5' becomes '22'.
  return {
    definitions,
    defaultOf,
    orDefault: (name: string) => values[name] || defaultOf(name),
    wholeDegrees: values.tempSel?.slice(0, 2),
    /**
     * The entries for a kind of unit, in the table's order. Fields that aren't in `given` are derived from the values
     * and the program.
     */
    entries: (kind: UnitKind, given: Partial<Record<MainEditableParameters, Partial<MainParameterEntry>>>) =>
      Object.fromEntries(
        Object.values(MainEditableParameters).flatMap((name) => {
          const { parameter, kinds } = mainParameters[name];
          // The air direction gets no value and isn't disabled here, because no single parameter
          // stands for it. Detection counts as selected unless its status is '0', so a missing
          // status counts as selected.
          const usual: MainParameterEntry = {
            val: name === 'FAN_DIRECTION' ? '' : values[parameter],
            disabled: name !== 'FAN_DIRECTION' && definitions[parameter]?.typology === 'fixed',
            selected: name !== 'HUMAN_DETECTION' || values.humanSensingStatus !== '0',
          };
          // `given` is spread last and so replaces the derived fields. Anything given for a
          // setting that this kind of unit lacks is dropped along with the setting.
          return kinds.some((has) => has === kind) ? [[name, { ...usual, ...given[name] }]] : [];
        }),
      ),
  };
}

/**
 * Air direction and human detection exclude each other here: status '0' selects the direction, and
 * any other status, even a missing one, selects detection.
 */
const getMainParametersRAC: MainParametersOf = (values, programKey, programs) => {
  const { entries, defaultOf, orDefault, wholeDegrees } = read(values, programKey, programs);
  return entries('room', {
    TEMPERATURE: { val: wholeDegrees || defaultOf('tempSel') },
    FAN_SPEED: { val: orDefault('windSpeed') },
    FAN_DIRECTION: { selected: values.humanSensingStatus === '0' },
    PRECISE_DEHUMIDIFICATION: { val: orDefault('humiditySel') },
    HUMAN_DETECTION: { val: orDefault('humanSensingStatus') },
  });
};

const getMainParametersRACVux: MainParametersOf = (values, programKey, programs) => {
  const { entries, definitions, defaultOf, orDefault, wholeDegrees } = read(values, programKey, programs);
  // Blades that the program doesn't define are left out. `every` is true for an empty list, so the
  // length check below keeps the direction enabled when no blade is defined.
  const blades = BLADES.flatMap((blade) => definitions[bladeParameter(blade)] ?? []);
  return entries('vux', {
    TEMPERATURE: { val: wholeDegrees || defaultOf('tempSel') },
    FAN_SPEED: { val: orDefault('windSpeed') },
    FAN_DIRECTION: { disabled: blades.length > 0 && blades.every(({ typology }) => typology === 'fixed') },
    PRECISE_DEHUMIDIFICATION: { val: orDefault('humiditySel') },
  });
};

/**
 * The temperature has no fallback to the program's default here, so it stays undefined until one
 * is selected.
 */
const getMainParametersDuct: MainParametersOf = (values, programKey, programs) => {
  const { entries, wholeDegrees } = read(values, programKey, programs);
  return entries('duct', {
    TEMPERATURE: { val: wholeDegrees },
    FAN_DIRECTION: { disabled: isProgramNameFan(programKey) },
  });
};

const getMainParametersCAC: MainParametersOf = (values, programKey, programs) => {
  const { entries, wholeDegrees } = read(values, programKey, programs);
  return entries('cassette', { TEMPERATURE: { val: wholeDegrees } });
};

/** The main settings of a program, for each kind of unit. */
export const mainEntriesOf: Record<UnitKind, MainParametersOf> = {
  room: getMainParametersRAC,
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
      // Eco mode takes its value from the argument instead of `values`, and can be changed on
      // 'RAC' units alone. Another mode is disabled if the program fixes it to 0, whether stored
      // as number or string; without a definition it stays enabled.
      return name === 'ECO_MODE'
        ? [name, { val: ecoMode, disabled: installationType !== 'RAC' }]
        : [name, { val: values[parameter], disabled: String(definitions[parameter]?.fixedValue) === '0' }];
    }),
  );
}
