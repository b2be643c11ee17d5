/*
 * Adjusts opened records where a parameter depends on other parameters, the program or the model.
 * applySpecificChecks copies the record map and runs the rules in list order, merging each result
 * over the map, so a later rule sees what earlier ones changed. A rule returns undefined to change
 * nothing. Rules replace a record with a changed copy instead of mutating it, because the initial
 * copy of the map is shallow. Some add rows built from the catalogue, while others hide, switch
 * off or relabel existing records.
 */
import type { ParameterDefinitions } from '@/appliances/model/ApplianceCommands';
import { isTD } from '@/appliances/model/ApplianceType';
import { Brand } from '@/appliances/model/Brand';
import { WashingTypes } from '@/appliances/model/durations/WashingTypes';
import { specialProgramKeys } from '@/appliances/model/phases/specialPrograms';
import type { ModelAttributes } from '@/appliances/model/ModelAttributes';
import { PlaftormWashing } from '@/appliances/model/PlaftormWashing';
import { isCheckUpDrumCleaningCycle } from '@/screens/appliance-dashboard/dashboards/laundry/model/checkUpPrograms';
import { DRY_KEYS, isFixed, ownValueOf } from '../definitions';
import { getCareTimeValue, mapTextureValues } from '../labels/optionLabels';
import { badgesAt } from '../options/badges';
import { COMMAND_PROGRAMS_MAP, EXTRA_RINSES } from '../options/commandProgramsMap';
import { FIXED_CARE_TIME, parameterOptions, stainOption } from '../options/parameterOptions';
import { setOptionSelected, withValue, type ParameterView, type ParameterViews } from '../options/ParameterView';
import { entryAt, firstGiven, isGiven, isOn, OFF, readTable, textsOf } from '../values';
import { removeApplianceTypesProperty } from './CommandParameter';
import { extractTempOrTimeValue, getStainsElement, getTextureOptions, stainText } from './ruleTables';
import { summedUpDrying, summedUpRinses } from './summaries';

export interface OpenedProgram {
  programName: string;
  programType: string | undefined;
  applianceType: string;
  brand: string | undefined;
  /** The model's attributes. */
  attributes: ModelAttributes;
  dictionaryParameters: ParameterDefinitions;
  /**
   * Definitions that rules consult directly, such as programRules and stainTypeKey. They don't
   * appear among the records.
   */
  dictionaryAncillary: ParameterDefinitions;
  isOnlyWashing: boolean;
  wasStartedOnAppliance: boolean;
}

/** Gets the records with the results of earlier rules, and returns only those that it changes. */
type Rule = (records: ParameterViews, program: OpenedProgram) => ParameterViews | undefined;

/**
 * A missing record gives undefined, which merging and spreading ignore, so callers needn't check
 * first. The result is stored under the record's own key, which must match its key in the map.
 */
const hidden = (record: ParameterView | undefined) => record && { [record.key]: { ...record, isVisible: false } };

/**
 * Lays the overrides for one appliance type over the general entry, then drops the table of
 * overrides. The key must be registered, as an unknown one throws here.
 */
function fromCatalogue(key: string, applianceType?: string): ParameterView {
  const record = COMMAND_PROGRAMS_MAP[key]!;
  return removeApplianceTypesProperty({ ...record, ...record.applianceTypes?.[applianceType ?? ''] });
}

/**
 * Makes the current value the starting value too. Without it, a record that a rule has switched
 * off would keep the earlier value as its original.
 */
const asOpened = (record: ParameterView): ParameterView => ({ ...record, originalValue: record.value });

const checkEStrova: Rule = (_, { programName, dictionaryAncillary: { dryLevel, steamType } }) => {
  if (programName !== specialProgramKeys.E_STROVA) return;
  // A dry level wins over a steam type. With neither, the value is null.
  const value = ownValueOf(dryLevel) ?? ownValueOf(steamType) ?? null;
  const record = fromCatalogue('eStrova');
  const options = setOptionSelected(record.options, value);
  const optionLabelSelected = options.find(({ isSelected }) => isSelected)?.label ?? '';
  return { eStrova: asOpened({ ...record, value, options, optionLabelSelected }) };
};

const checkTextureParameter: Rule = (_, { dictionaryAncillary, dictionaryParameters, applianceType }) => {
  const textures = textsOf(entryAt(dictionaryAncillary.programRules, 'enumValues', 'textureName', 'texture'));
  const [first] = Object.keys(textures);
  if (first === undefined) return;
  // The fallback is the first key in object order, where integer-like keys come first, ascending:
  // textures stored as "2", "1" without a default open at "1".
  const value = firstGiven(dictionaryParameters.texture?.defaultValue) ?? first;
  // Replaces a texture record that was built from the dictionary, if there is one.
  const texture = asOpened({
    ...fromCatalogue('texture', applianceType),
    typology: 'enum',
    isVisible: true,
    value,
    optionLabelSelected: mapTextureValues(value, textures),
    options: getTextureOptions(textures, value),
  });
  return { texture };
};

/** One row summarizes all drying parameters. It's read-only where the program's dryness is fixed. */
const checkDryingConditions: Rule = (records, { applianceType, programType, isOnlyWashing }) => {
  const ways = DRY_KEYS.flatMap((key) => records[key] ?? []);
  // One fixed parameter that is on settles the program's drying. A fixed one that is off doesn't.
  const isSet = ways.some((way) => isFixed(way) && isOn(way.value));
  if (!isSet && !ways.some((way) => way.isVisible)) return;
  // Drying is dropped for a program picked as wash-only, but not where it's fixed, on a dryer or
  // in a pure drying program.
  const isLeftOut = isOnlyWashing && !isSet && !isTD(applianceType) && programType !== WashingTypes.DRY;
  const settled = Object.fromEntries(
    ways.map((way) => {
      // Fixed drying also switches off the parameters that aren't fixed. With a fixed one at '3'
      // and a free one at '30', the free one becomes OFF, so the summary can't pick it.
      const kept = isLeftOut || (isSet && !isFixed(way)) ? asOpened(withValue(way, OFF)) : way;
      // Once drying is fixed, the row stands in for the single parameters, so they are all hidden.
      return [way.key, { ...kept, isVisible: way.isVisible && !isSet }];
    }),
  );
  const row = { ...fromCatalogue('drying', applianceType), typology: isSet ? 'fixed' : 'toggle' };
  // Summarizes the settled parameters, not the original records. Otherwise a parameter just
  // switched off would still count as used.
  return { ...settled, drying: asOpened(summedUpDrying(row, settled)) };
};

const checkExtraRinseConditions: Rule = (records, { applianceType }) => {
  if (!EXTRA_RINSES.some((key) => records[key]?.isVisible)) return;
  const row = { ...fromCatalogue('extraRinse', applianceType), typology: 'toggle', isVisible: true };
  // The single rinses stay as they are. The row takes the value of the last rinse in EXTRA_RINSES
  // that is on, even a hidden one: '2' there gives '2' here, not ON.
  return { extraRinse: asOpened(summedUpRinses(row, records)) };
};

const checkTumblingConditions: Rule = ({ permanentPressStatus, freshAirStatus, antiCreaseTime }, program) => {
  const { attributes, programName, applianceType, dictionaryAncillary } = program;
  // Must run before checkKeepFreshConditions, which hides freshAirStatus for a drum cleaning
  // cycle. In the reverse order this test would fail there, and permanentPressStatus could stay
  // visible on other platforms than VQP.
  if (freshAirStatus?.isVisible) return hidden(permanentPressStatus);
  if (attributes.platform !== PlaftormWashing.VQP) return;
  const { typology, defaultValue } = dictionaryAncillary.tumblingStatus ?? {};
  // All three are needed: a range, a given default and a given anti-crease time. A dryer with a
  // fixed tumblingStatus therefore loses permanentPressStatus.
  const tumbles = typology === 'range' && isGiven(defaultValue) && isGiven(antiCreaseTime?.value);
  if (isCheckUpDrumCleaningCycle(programName) || (isTD(applianceType) && !tumbles)) return hidden(permanentPressStatus);
};

const checkBestIroningConditions: Rule = ({ bestIroning, dryLevel }, { applianceType, brand }) =>
  !isTD(applianceType) || brand === Brand.tresk || isFixed(dryLevel) ? hidden(bestIroning) : undefined;

/** A stored command may have both anti-crease options, which exclude each other: it keeps this one. */
const checkAnticreaseConditions: Rule = ({ anticrease, bestIroning }) =>
  bestIroning && isOn(anticrease?.value) ? { bestIroning: asOpened(withValue(bestIroning, OFF)) } : undefined;

/** An empty drum has nothing to keep fresh. */
const checkKeepFreshConditions: Rule = ({ freshAirStatus }, { programName }) =>
  isCheckUpDrumCleaningCycle(programName) ? hidden(freshAirStatus) : undefined;

/** The description is that of a wash, which rests before its spin. A dryer has no such pause. */
const checkGoodnightConditions: Rule = ({ goodNight }, { applianceType }) =>
  goodNight && isTD(applianceType) ? { goodNight: { ...goodNight, description: '' } } : undefined;

const checkEcoBadgeForLowTemp: Rule = ({ temp }) =>
  temp && { temp: { ...temp, badge: badgesAt(temp.value, temp.badge) } };

const checkStainConditions: Rule = ({ stainType }, { programType, dictionaryAncillary, wasStartedOnAppliance }) => {
  if (!stainType || programType === WashingTypes.DRY || isFixed(stainType)) return;
  const { programRules, stainTypeKey } = dictionaryAncillary;
  const stainsOf = (kind: string) => textsOf(entryAt(programRules, 'enumValues', 'stainType', kind));
  // Only temperatures and times come from this table, where fixedValue takes precedence. The stain
  // names are read from enumValues in any case.
  const table = readTable(programRules?.fixedValue ?? programRules?.enumValues);
  const [temps, times] = ['temp', 'addWashDefaultTime'].map((target) => entryAt(table, target, 'stainType'));

  // Finds the name by its value, as a running command holds only the value. With native stains {
  // x: '4' }, the value '4' gives the name x. Extended stains aren't searched.
  function running(value: string) {
    const [name = ''] = Object.entries(stainsOf('native')).find(([, own]) => own === value) ?? [];
    const [temp, time] = [extractTempOrTimeValue(temps, value), extractTempOrTimeValue(times, value)];
    return { ...stainOption({ name: stainText(name), value, temp, time }), isSelected: true };
  }
  // An extended stain replaces a native one of the same name.
  const all = { ...stainsOf('native'), ...stainsOf('extended') };
  // A cycle started on the appliance shows just its running stain, already selected. One without
  // an active stain gets the whole list.
  const isToldByAppliance = wasStartedOnAppliance && isOn(stainType.value);
  const options = isToldByAppliance
    ? [running(stainType.value ?? '')]
    : parameterOptions.stain(getStainsElement(stainTypeKey, temps, times, all));
  return { stainType: { ...stainType, isVisible: true, options } };
};

/**
 * Both records are hidden too when the model has no option attribute at all.
 */
const checkAutodoseConditions: Rule = ({ autoSoftenerStatus, autoDetergentStatus }, { attributes }) =>
  attributes.option?.includes('autodose')
    ? undefined
    : { ...hidden(autoSoftenerStatus), ...hidden(autoDetergentStatus) };

const checkCareTimeValue: Rule = (records, { attributes }) => {
  const { timeLevelSet, cycleTime } = records;
  if (!timeLevelSet) return;
  const times = parameterOptions.careTime(readTable(attributes.remainingTimeMainCycle), records);
  // A computed list with at most one entry doesn't replace the present options while the value is
  // FIXED_CARE_TIME. Two or more entries replace them whatever the value.
  const options = times.length <= 1 && timeLevelSet.value === FIXED_CARE_TIME ? timeLevelSet.options : times;
  // The label shows the cycle time, not the selected level.
  return { timeLevelSet: { ...timeLevelSet, options, optionLabelSelected: getCareTimeValue(cycleTime?.value) } };
};

const checkProgramFunctionValue: Rule = ({ prCode, prPosition }, { programName }) => {
  if (!prCode) return;
  const options = parameterOptions.programFunction(prPosition?.value, prCode.value);
  // The label is the program's name, whichever option is selected.
  return { prCode: { ...prCode, typology: 'range', optionLabelSelected: programName, options } };
};

const lightHygiene = {
  label: 'TD.CYCLE_DETAIL.TOV_SKEL_HYGIENE_TITLE',
  description: 'TD.CYCLE_DETAIL.TOV_SKEL_HYGIENE_DESCRIPTION',
};

const checkPhotoPlasmaFunction: Rule = ({ photoPlasmaStatus }, { attributes }) => {
  if (!photoPlasmaStatus?.isVisible) return;
  // For other models this is false, and spreading false adds nothing, so the record keeps its own
  // label and description.
  const texts = attributes.photoPlasmaFunction === 'tovSkelHygiene' && lightHygiene;
  return { photoPlasmaStatus: { ...photoPlasmaStatus, icon: 'icon.wash.ion-fresh-air', ...texts } };
};

/** In the order in which they apply. Smart and hygienic drying need none: they show wherever a program has them. */
const rules = [
  checkEStrova,
  checkTextureParameter,
  checkDryingConditions,
  checkExtraRinseConditions,
  checkTumblingConditions,
  checkBestIroningConditions,
  checkAnticreaseConditions,
  checkKeepFreshConditions,
  checkGoodnightConditions,
  checkEcoBadgeForLowTemp,
  checkStainConditions,
  checkAutodoseConditions,
  checkCareTimeValue,
  checkProgramFunctionValue,
  checkPhotoPlasmaFunction,
];

/** What follows from several parameters, the program and the model together. */
export const applySpecificChecks = (records: ParameterViews, program: OpenedProgram) =>
  rules.reduce((all, rule) => Object.assign(all, rule(all, program)), { ...records });
