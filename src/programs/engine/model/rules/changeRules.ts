/*
 * Holds the consequences that changing one parameter has for others, as a list of small rules.
 * Each rule gets the change after the new value has been stored, looks at the key and returns
 * early if it isn't concerned. Rules write through the shared maps, and their writes don't start
 * further rules, so options that exclude each other can't trigger one another in a circle. An
 * option may keep the earlier values in its own record, under `before`, from which giveBack
 * restores them when the option is switched off.
 */
import type { ModelAttributes } from '@/appliances/model/ModelAttributes';
import { PlaftormWashing } from '@/appliances/model/PlaftormWashing';
import { DRY_KEYS, isDryKey, ownValueOf } from '../definitions';
import { OFF_TEXT } from '../labels/textKeys';
import { badgesAt } from '../options/badges';
import { EXTRA_RINSES, KINDRA_KEYS } from '../options/commandProgramsMap';
import { BOTH_BASKETS } from '../options/halfLoad';
import { FIXED_CARE_TIME, parameterOptions } from '../options/parameterOptions';
import { entryAt, firstGiven, isOn, OFF, ON, readTable } from '../values';
import type { Info, ParameterMaps } from './ParameterMaps';
import { showingDrying } from './summaries';

interface Change {
  key: string;
  value: string;
  /** The value before the change. */
  former: string | null | undefined;
  /** A stain comes with its `temp` and `label`. */
  info: Info | undefined;
  /** The model's attributes. */
  attributes: ModelAttributes;
}

/** Values that a rule sets don't trigger the rules again. */
type Rule = (maps: ParameterMaps, change: Change) => void;

const isAmong = (keys: readonly string[], key: string) => keys.includes(key);

/**
 * The snapshot lies in the additional info of the option's own record. It has to be taken before
 * the rule sets other parameters, or it would hold the rule's values instead of the earlier ones.
 */
const keepValues = (maps: ParameterMaps, { key, value }: Change) =>
  maps.updateParam(key, value, { before: { ...maps.parameters } });

/** Options that set others. */
const SETTING_OTHERS = ['stainType', 'sterilizationStatus', 'bestIroning'];

/**
 * Sets what was there before the option, else what the program was opened with. Where that may come from an option, it's
 * the program's own value, unless it washes hotter.
 */
function giveBack(maps: ParameterMaps, { key }: Change, ...names: string[]) {
  // If one of these options was already on when the program was opened, the original values may be
  // that option's work and can't be relied on.
  const wasSet = SETTING_OTHERS.some((option) => isOn(maps.records[option]?.originalValue));
  for (const name of names) {
    const { originalValue, dictionaryParameter } = maps.records[name] ?? {};
    const own = wasSet ? ownValueOf(dictionaryParameter) : undefined;
    // Opened at 60 with a stain set, a program whose own temperature is 40 goes back to 40. Opened
    // at 40 with its own at 60, it stays at 40.
    const isHotter = name === 'temp' && Number(own) > Number(originalValue);
    const value = firstGiven(entryAt(maps.records[key]?.additionalInfo, 'before', name), isHotter ? undefined : own);
    if (value === undefined) maps.resetParamToOriginalValue(name);
    else maps.updateParam(name, value);
  }
}

const checkAndApplyExtrarinseRules: Rule = (maps, { key, value }) => {
  if (value !== ON || !isAmong(EXTRA_RINSES, key)) return;
  // Only one of the extra rinses can be on, and the summary row then takes its label.
  maps.resetParamsValue(EXTRA_RINSES, key);
  const optionLabelSelected = maps.records[key]?.label ?? null;
  maps.changeRecord('extraRinse', () => ({ selectedDependency: key, optionLabelSelected }));
};

function switchDryingOff(maps: ParameterMaps, { attributes }: Change) {
  // On this platform the flag is cleared together with drying. On others it's left as it is.
  const flag = attributes.platform === PlaftormWashing.VQP ? ['dryProgFlag'] : [];
  for (const key of ['drying', ...DRY_KEYS, 'dryLevelAllowed', ...flag]) maps.updateParam(key, OFF);
  maps.changeRecord('drying', (drying) => showingDrying(drying, undefined));
}

/**
 * Steam and drying exclude each other: steam switches drying off here, and the drying rule
 * switches steam off in turn.
 */
const checkAndApplySteamLevelRules: Rule = (maps, change) => {
  if (change.key === 'steamLevel' && change.value !== OFF) switchDryingOff(maps, change);
};

const checkAndApplyDryingRules: Rule = (maps, change) => {
  const { key, value } = change;
  const { records } = maps;
  if (!records.drying || !(key === 'drying' || isDryKey(key))) return;
  // Read before `show` replaces the record, since the comparison further down needs the parameter
  // that was shown until now.
  const shown = records.drying.selectedDependency;
  const isOffered = (name: string | null) => name !== null && isDryKey(name) && records[name]?.isVisible;
  const show = (name: string) =>
    maps.changeRecord('drying', (row) => (records[name] ? showingDrying(row, records[name]) : row));

  if (value !== OFF) maps.updateParam('steamLevel', OFF);
  if (isOffered(key)) {
    show(key);
    // Moving from one way of drying to another clears the rest. A new value for the one already
    // shown leaves them alone.
    if (shown !== key) maps.resetParamsValue(DRY_KEYS, key);
  }
  if (key !== 'drying') return;
  if (value === OFF) return switchDryingOff(maps, change);
  maps.updateParam('dryProgFlag', value);
  // Keeps the way of drying that was shown if it's still visible, else takes the first visible
  // one, else dryTimeMM.
  show([shown, ...DRY_KEYS].find(isOffered) ?? 'dryTimeMM');
};

const showDryLevel = (maps: ParameterMaps) =>
  maps.changeRecord('drying', (drying) => ({
    optionLabelSelected: (maps.records.dryLevel ?? drying).optionLabelSelected,
  }));

export const IRON_DRY = '1';

/** Some programs count their levels otherwise. Easy ironing then goes with any of them. */
export const offersIronDry = ({ records }: ParameterMaps) =>
  !!records.dryLevel?.options.some(({ value }) => value === IRON_DRY);

/**
 * With a dry level opened at 3, switching this on sets 1 and switching it off gives 3 again. The
 * summary is refreshed last, so that it picks up the new label, and only if it stands for the dry
 * level.
 */
const checkAndApplyBestIroningRules: Rule = (maps, change) => {
  const { key, value } = change;
  if (key !== 'bestIroning') return;
  if (value === ON) {
    maps.updateParam('anticrease', OFF);
    if (offersIronDry(maps)) maps.updateParam('dryLevel', IRON_DRY);
  } else if (value === OFF && offersIronDry(maps)) giveBack(maps, change, 'dryLevel');
  if (maps.records.drying?.selectedDependency === 'dryLevel') showDryLevel(maps);
};

/**
 * The dry level stays where it is, because switching off best ironing from here doesn't run that
 * option's own rule.
 */
const checkAndApplyAnticreaseRules: Rule = (maps, { key, value }) => {
  if (key === 'anticrease' && value !== OFF) maps.updateParam('bestIroning', OFF);
};

const checkAndApplyEStrovaRules: Rule = (maps, { key, value }) => {
  if (key !== 'eStrova') return;
  // The three ancillary values follow the refresh level together, also back to off. Those that the
  // command lacks aren't added.
  for (const name of ['dryLevel', 'dryType', 'steamType']) maps.updateAncillary(name, value);
  maps.changeRecord(key, ({ options }) => ({
    optionLabelSelected: options.find((option) => option.value === value)?.label ?? OFF_TEXT,
  }));
};

/** Hygienic drying needs both at their highest. */
export const HYGIENIC_KEYS = ['dryLevel', 'tempLevel'] as const;

/**
 * Compares with the last option, so the options have to be in ascending order. A record that is
 * missing, off or without options is never at its highest.
 */
const isHighest = ({ records }: ParameterMaps, key: string) =>
  isOn(records[key]?.value) && records[key]?.value === records[key]?.options.at(-1)?.value;

const checkAndApplyHygienicRules: Rule = (maps, change) => {
  const { key, value, former } = change;
  if (key !== 'sterilizationStatus' || (value !== ON && value !== OFF)) return;
  if (value === ON) {
    // Only on the way from off to on. If it was on already, the snapshot would hold the maximum
    // values and the earlier ones would be lost.
    if (former !== ON) keepValues(maps, change);
    for (const name of HYGIENIC_KEYS) maps.setMaxValueOption(name);
  } else {
    // What was chosen meanwhile stays.
    if (isHighest(maps, 'tempLevel')) giveBack(maps, change, 'tempLevel');
    if (isHighest(maps, 'dryLevel')) {
      // If the heat level was 2 and went to 3, it returns to 2, but a 1 chosen meanwhile isn't the
      // highest and stays. The dry level is treated alike and takes the other drying values and
      // steam with it.
      giveBack(maps, change, ...DRY_KEYS, 'steamLevel');
      // Has to be worked out after the dry level was given back, as it asks whether that level is
      // again the one for ironing.
      const isForIron = maps.parameters.dryLevel === IRON_DRY && !isOn(maps.parameters.anticrease);
      if (isForIron) giveBack(maps, change, 'bestIroning');
    }
  }
  showDryLevel(maps);
};

const updateNursinCabinetValues: Rule = (maps, { key, value, attributes }) => {
  if (key !== 'clothesNumSet') return;
  const careTime = maps.parameters.timeLevelSet;
  const options = parameterOptions.careTime(readTable(attributes.remainingTimeMainCycle), maps.records, value);
  // The chosen time level survives only if it's offered for the new number of garments too.
  // Otherwise the record falls back to off with the label "0m".
  const kept = options.find((option) => option.value === careTime);
  maps.changeRecord('timeLevelSet', () => ({
    ...(options.length <= 1 || careTime === FIXED_CARE_TIME ? { typology: 'fixed' } : { typology: 'range', options }),
    optionLabelSelected: kept?.label ?? '0m',
    value: kept?.value ?? OFF,
  }));
};

/**
 * Switching one of these on switches the others off. Switching one off has no effect on the rest.
 */
const checkAndApplyKindraTimeRules: Rule = (maps, { key, value }) => {
  if (value === ON && isAmong(KINDRA_KEYS, key)) maps.resetParamsValue(KINDRA_KEYS, key);
};

const checkAndApplyEcoBadgeForLowTemp: Rule = (maps, { key, value, info }) => {
  // A stain brings its temperature along, and the badge goes by that, not by the stain's own
  // value.
  if (key !== 'temp' && !info?.temp) return;
  maps.changeRecord('temp', ({ badge }) => ({ badge: badgesAt(info?.temp || value, badge) }));
};

/** Several stains can share a value and differ by their label. Without a label the first match is taken. */
const checkAndApplyStainRules: Rule = (maps, change) => {
  const { key, value, former, info } = change;
  // A temperature chosen by hand ends the stain treatment. The stain is cleared without its rule,
  // which would otherwise put the earlier temperature back over the new choice.
  if (key === 'temp') maps.updateParam('stainType', OFF);
  if (key !== 'stainType') return;
  if (value === OFF) return isOn(former) ? giveBack(maps, change, 'temp') : undefined;
  // Going from one stain to another keeps the first snapshot: from 40 to a stain at 60, then to
  // one at 30, then to none gives 40 again.
  if (!isOn(former)) keepValues(maps, change);
  const first = maps.records.stainType?.options.find((option) => option.value === value);
  // A temperature of 0 means that the stain asks for none, and the current one is left as it is.
  const temp = firstGiven(info?.temp || first?.additionalInfo?.temp || undefined);
  const label = firstGiven(info?.label, first?.label) ?? null;
  if (temp) maps.updateParam('temp', temp);
  maps.changeRecord(key, ({ options }) => ({
    options: options.map((option) => ({ ...option, isSelected: option.value === value && option.label === label })),
    optionLabelSelected: label,
  }));
};

/** Both baskets are for a full load. Half a load can still be spread over them: it's chosen afterwards. */
const checkAndApplyBasketRules: Rule = (maps, { key, value, former }) => {
  // Choosing both baskets again, when they're already chosen, doesn't undo a half load that was
  // set after them.
  if (key === 'diverterLevel' && value === BOTH_BASKETS && value !== former) maps.updateParam('halfLoad', OFF);
};

const checkAndApplyThreeInOnRules: Rule = (maps, { key, value }) => {
  if (key !== 'threeInOne' || value === OFF) return;
  // Only visible parameters are switched off. Hidden ones keep their values and are still sent
  // with them.
  const shown = Object.keys(maps.records).filter((name) => maps.records[name]?.isVisible);
  maps.resetParamsValue(shown, key);
};

/** In the order in which they apply to every change. */
export const changeRules: readonly Rule[] = [
  checkAndApplyExtrarinseRules,
  checkAndApplySteamLevelRules,
  checkAndApplyDryingRules,
  checkAndApplyBestIroningRules,
  checkAndApplyAnticreaseRules,
  checkAndApplyEStrovaRules,
  checkAndApplyHygienicRules,
  updateNursinCabinetValues,
  checkAndApplyKindraTimeRules,
  checkAndApplyEcoBadgeForLowTemp,
  checkAndApplyStainRules,
  checkAndApplyThreeInOnRules,
  checkAndApplyBasketRules,
];
