/*
 * Turns one program of the dictionary, or one favourite based on it, into a list entry with its
 * texts, figures and start command. `programEntry` first settles the parameters: the program's
 * proposal with or without drying, then the favourite's values on top. The figures, the energy
 * level and the lists that contain the entry are all derived from those settled values, so the
 * parameters must be complete before anything else is computed.
 */
import { checkTranslationAccuracy, translate } from '@/app/core/translate';
import { numberOf } from '@/app/core/units';
import type { CommandDefinition } from '@/appliances/model/ApplianceCommands';
import type { FavoriteCommand } from '@/appliances/model/appliancesEndpoints';
import { isDW, isTD } from '@/appliances/model/ApplianceType';
import { CommandName } from '@/appliances/model/CommandPayload';
import { ancillaryValues, commandValues, mapCommandParameters, type Choices } from '@/appliances/model/commandValues';
import { plainStartChoices } from '@/appliances/model/durations/plainStart';
import { getWashingTypeFromParams, WashingTypes } from '@/appliances/model/durations/WashingTypes';
import { isPlovendar } from '@/appliances/model/laundryTraits';
import { withoutUnit } from '@/appliances/model/laundryUnits';
import { runsEmpty } from '@/screens/appliance-dashboard/dashboards/laundry/model/checkUpPrograms';
import { cycleFigures } from '@/screens/appliance-dashboard/dashboards/laundry/model/figures/cycleFigures';
import { getDefaultEnergyValues } from '@/screens/appliance-dashboard/dashboards/laundry/model/figures/energyLevel';
import { ownValueOf } from '../../engine/model/definitions';
import { isOn } from '../../engine/model/values';
import { paramsChanged } from '../../model/paramsChanged';
import type { ProgramListEntry } from '../../model/ProgramListEntry';
import { getProgramClusters } from './clusters';

const { WASH, DRY, SD, WASH_DRY, WASH_PLUS_DRY, WASH_PLUS_DRY_PLUS_STEAM } = WashingTypes;

export interface Listing {
  key: string;
  program: CommandDefinition;
  /** The appliance's type; for a laundry centre, the type of the program's unit. */
  type: string;
  series?: string;
  /** Decides whether a program that can dry is listed with its drying. */
  washingType?: WashingTypes;
  favorite?: FavoriteCommand;
}

type Values = Readonly<Record<string, string | undefined>>;

/**
 * The lists in which a program of each type stands. A type that isn't here counts as washing only.
 */
const listsOfType = new Map<string | undefined, readonly WashingTypes[]>([
  [DRY, [DRY]],
  [SD, [DRY]],
  [WASH_DRY, [WASH_PLUS_DRY]],
  [WASH_PLUS_DRY, [WASH, WASH_PLUS_DRY]],
  [WASH_PLUS_DRY_PLUS_STEAM, [WASH, WASH_PLUS_DRY]],
]);

/** A program is in every list that it's suitable for, a favourite only in the one that its values match. */
function washingTypesOf({ type, favorite }: Listing, programType: string | undefined, values: Values) {
  if (isTD(type)) return [DRY];
  // Only a program that stands in both lists needs the favourite's values to choose one; with a
  // single list there is nothing to decide.
  return favorite && listsOfType.get(programType)?.includes(WASH)
    ? [getWashingTypeFromParams(programType, values)]
    : (listsOfType.get(programType) ?? [WASH]);
}

/** The dictionary's label takes precedence over the computed one, except for dryers and the series "zeth". */
function listedEnergy({ type, series, favorite }: Listing, ancillaries: Values, isChanged: boolean, computed: number) {
  if (isTD(type) || series === 'zeth') return computed;
  const unchanged = getDefaultEnergyValues(ancillaries, isChanged, type);
  // Past this point the label is used if it is a number other than 0, else the computed level.
  // Named favourites of a Plovendar skip the label.
  if (unchanged) return unchanged;
  return favorite?.favouriteName && isPlovendar(series) ? computed : Number(ancillaries.energyLabel) || computed;
}

export function descriptionOf(key: string, { description }: CommandDefinition) {
  // The program's own description is tried first, then the name made from the key, as in
  // "PROGRAMS.DW.ECO_DESCRIPTION". Without a usable translation the text is empty, so the raw name
  // is never shown.
  const known = [description, `${key}_DESCRIPTION`].find((name) => name && checkTranslationAccuracy(name));
  return known ? translate(known) : '';
}

/** The drying parameters for washing with added drying: the program's default, else the level that it allows. */
function addedDrying({ parameters }: CommandDefinition): Choices {
  // With an own level of "0" and an allowed one of "3", both parameters become "3". If the program
  // already proposes drying, no choice is made and its default stays.
  const [own, allowed] = [parameters?.dryLevel, parameters?.dryLevelAllowed].map(ownValueOf);
  return isOn(allowed) && !isOn(own) ? { dryLevel: allowed, dryLevelAllowed: allowed } : {};
}

export function programEntry(listing: Listing): ProgramListEntry {
  const { key, program, type, washingType, favorite } = listing;
  // Unit prefixes are removed for reading only; the command below is made from the program's
  // original parameters.
  const definitions = withoutUnit(program.ancillaryParameters ?? {});
  const ancillaries = mapCommandParameters(definitions);
  // Drying is kept in the list for washing and drying, for dryers, and for programs of the type
  // that always includes it. Everything else gets the choices for a start without drying.
  const dries = washingType === WASH_PLUS_DRY || isTD(type) || ancillaries.programType === WASH_DRY;
  const withoutDrying = plainStartChoices(program);
  const drying = washingType === WASH_PLUS_DRY ? addedDrying(program) : {};
  const proposed = commandValues(program.parameters, { choices: dries ? drying : withoutDrying });
  // Later spreads win. The values without drying come before the favourite's own, so a favourite
  // that only sets `temp` to "60" doesn't inherit drying from the list being built, while one with
  // a `dryLevel` keeps it.
  const parameters = favorite ? { ...proposed, ...withoutDrying, ...favorite.command?.parameters } : proposed;
  // The same values without unit prefixes, for the figures and fields below; `parameters` keeps
  // the names that the appliance expects.
  const values = withoutUnit(commandValues(undefined, { choices: parameters }));
  const { minutes, energy, water, loadCapacity } = cycleFigures(type, program, values);
  // The dictionary's label is for washing without drying.
  const addsDrying = getWashingTypeFromParams(ancillaries.programType, values) === WASH_PLUS_DRY;
  // For a plain program `proposed` and `parameters` are the same object, so only a favourite can
  // differ from the proposal.
  const label = addsDrying ? energy : listedEnergy(listing, ancillaries, paramsChanged(proposed, parameters), energy);
  // The dictionary's icon has no dependable type, so it is used below only if it turns out to be a
  // string.
  const icon = (program.iconPath as { src?: unknown } | undefined)?.src;

  // An energy or water level of 0 becomes undefined, which sorting treats as missing. In the
  // command, the favourite's fields override the name and ancillary values, but `parameters` comes
  // last so that the merged set isn't replaced by the favourite's partial one.
  return {
    key,
    title: translate(program.prStr ?? key),
    description: descriptionOf(key, program),
    duration: minutes,
    temperature: numberOf(values.temp),
    loadCapacity: isDW(type) && !runsEmpty(key) ? 'FULL' : numberOf(loadCapacity)?.toString(),
    halfLoad: values.halfLoad,
    energyEfficiency: label || undefined,
    waterEfficiency: water || undefined,
    programIntensity: ancillaries.programIntensity ?? values.dirtyLevel,
    cluster: getProgramClusters(definitions.cluster),
    washingTypes: washingTypesOf(listing, ancillaries.programType, values),
    isFavorite: !!favorite,
    favouriteName: favorite?.favouriteName,
    favoriteId: favorite && (favorite.id ?? favorite.SK),
    // The check-up is started from a screen of its own.
    isRemoteVisible: ancillaries.remoteVisible !== '0' && ancillaries.programFamily !== 'diagnostic',
    prCode: values.prCode,
    prPosition: values.prPosition,
    iconPath: typeof icon === 'string' ? { src: icon } : undefined,
    command: {
      commandName: CommandName.startProgram,
      programName: key,
      ancillaryParameters: ancillaryValues(program.ancillaryParameters),
      ...favorite?.command,
      parameters: commandValues(undefined, { choices: parameters }),
    },
  };
}
