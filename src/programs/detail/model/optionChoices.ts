/*
 * Builds the choices that a row of the program page offers, from the draft and the row's
 * parameter. Most rows give one list of their own values; drying gathers a list from each of its
 * ways, and the extra rinse makes one choice from each rinse parameter. Because of that, a choice
 * carries the key it sets, which needn't be the row's key. Whether a row can be changed at all is
 * found by building the same choices and counting them.
 */
import { getTranslatedText, translate } from '@/app/core/translate';
import { numberOf } from '@/app/core/units';
import { isDryKey, ownValueOf } from '../../engine/model/definitions';
import type { ProgramDraft } from '../../engine/model/draft/ProgramDraft';
import { choicesOf, rowsOf } from '../../engine/model/draft/readDraft';
import { OFF_TEXT } from '../../engine/model/labels/textKeys';
import { SET_ASIDE } from '../../engine/model/options/multiTank';
import type { ParameterView } from '../../engine/model/options/ParameterView';
import type { Info } from '../../engine/model/rules/ParameterMaps';
import { firstGiven, isOn, OFF, ON } from '../../engine/model/values';
import { detailText } from './detailText';
import { getItemValue } from './itemLabels';

/** One entry in a row's list of choices, with the parameter that it sets. */
export interface OptionChoice {
  /** Unique, unlike `value`: several stains, and several drying options, have the same one. */
  id: string;
  key: string;
  value: string;
  label: string;
  description?: string;
  info?: Info;
}

/** What a row offers, in a drawer as on a page. One choice is taken at a time, whichever list it stands in. */
export interface OptionChoices {
  lists: { key: string; title: string; choices: OptionChoice[] }[];
  /** Present where a switch above the lists turns the option off. */
  off?: OptionChoice;
  current?: OptionChoice;
  /** What the switch takes when it's turned on. */
  proposed?: OptionChoice;
}

/**
 * The label is part of the id because key and value alone can repeat within a list.
 */
const choice = (key: string, value: string, label: string, more?: Partial<OptionChoice>): OptionChoice => ({
  id: `${key}=${value} ${label}`,
  key,
  value,
  label,
  ...more,
});

export const isStainKey = (key: string) => key === 'stainType' || key === 'stain';

/**
 * Needs both figures: with either missing, or a temperature that counts as off, there is no
 * description.
 */
function stainEffect({ temp, time }: Record<string, unknown> = {}) {
  const [degrees, minutes] = [firstGiven(temp), firstGiven(time)];
  return degrees && minutes && isOn(degrees) ? detailText('STAIN_EFFECT', { degrees, minutes }) : undefined;
}

/**
 * Pairs each choice with two marks that the callers use to find the current and the proposed one:
 * whether it's set now, and whether it's the program's own default.
 */
function valuesOfRow(row: ParameterView) {
  return choicesOf(row).map(({ value, label, text, description, additionalInfo, isSelected }) => {
    // A label that is merely a number isn't a text key, so the choice's own text is shown for it.
    const isNamed = numberOf(label) === undefined;
    const more = isStainKey(row.key)
      ? { description: stainEffect(additionalInfo), info: { temp: firstGiven(additionalInfo?.temp), label } }
      : { description: description ? getTranslatedText(description) : undefined };
    // The label is translated only where it's named and differs from the text. An empty
    // translation falls back to the text as well.
    const shown = (isNamed && text !== label && getItemValue(label, row.key, value)) || text;
    // A tank with the value `SET_ASIDE` doesn't dose, so it's shown as off.
    const isCurrent = isStainKey(row.key)
      ? isSelected
      : value === row.value || (row.value === SET_ASIDE && value === OFF && row.cluster === 'autodose');
    return {
      choice: choice(row.key, value, shown, more),
      isCurrent,
      isOwn: value === firstGiven(row.dictionaryParameter?.defaultValue),
    };
  });
}

function dryingChoices(draft: ProgramDraft, row: ParameterView, canBeOff: boolean): OptionChoices {
  // Ways without values are dropped here, so no list stands empty under its title.
  const ways = rowsOf(draft, 'drying')
    .map((way) => ({ way, values: valuesOfRow(way) }))
    .filter(({ values }) => values.length > 0);
  const all = ways.flatMap(({ values }) => values);
  // Stays apart from the lists, as a switch; it sets the row's own key and not that of a way.
  const off = canBeOff ? choice(row.key, OFF, translate(OFF_TEXT)) : undefined;
  const allowedLevel = ownValueOf(draft.command.parametersUIScreen.dryLevelAllowed?.dictionaryParameter);
  const isAllowed = ({ key, value }: OptionChoice) => key === 'dryLevel' && value === allowedLevel;
  // Several ways may each hold a value, so the match must also belong to the way that the row has
  // selected.
  const current = isOn(row.value)
    ? all.find((one) => one.isCurrent && one.choice.key === row.selectedDependency)
    : undefined;
  // While drying is off, the current choice is `off`, or undefined where drying can't be turned
  // off. The proposal falls through in order: the current choice, the first default among the
  // ways, the allowed dryness level, then the first value of all.
  return {
    lists: ways.map(({ way, values }) => ({
      key: way.key,
      title: translate(way.label),
      choices: values.map((one) => one.choice),
    })),
    off,
    current: current?.choice ?? off,
    proposed: (current ?? all.find(({ isOwn }) => isOwn) ?? all.find((one) => isAllowed(one.choice)) ?? all[0])?.choice,
  };
}

function rinseChoices(draft: ProgramDraft, row: ParameterView): OptionChoices {
  // Each rinse is a parameter of its own that is switched on, so these choices differ in key and
  // share the value.
  const rinses = rowsOf(draft, 'extraRinse').map(({ key, label, description }) =>
    choice(key, ON, translate(label), { description: translate(description) }),
  );
  const off = choice(row.key, OFF, translate(OFF_TEXT));
  // Unlike for drying, "off" is an ordinary entry here and stands first in the list.
  return {
    lists: [{ key: row.key, title: translate(row.label), choices: [off, ...rinses] }],
    current: rinses.find(({ key }) => key === row.selectedDependency) ?? off,
  };
}

export function optionChoices(draft: ProgramDraft, row: ParameterView, canSwitchDryingOff: boolean): OptionChoices {
  if (row.key === 'drying') return dryingChoices(draft, row, canSwitchDryingOff);
  if (row.key === 'extraRinse') return rinseChoices(draft, row);
  const values = valuesOfRow(row);
  return {
    lists: [{ key: row.key, title: translate(row.label), choices: values.map((one) => one.choice) }],
    current: values.find(({ isCurrent }) => isCurrent)?.choice,
  };
}

/** Whether the program leaves anything to choose in this row. */
export function isChangeable(draft: ProgramDraft, row: ParameterView, canSwitchDryingOff: boolean) {
  if (row.typology === 'fixed') return false;
  // A plain toggle can be changed whatever its choices are; one that depends on another parameter
  // is counted below.
  if (row.typology === 'toggle' && !row.dependOn) return true;
  const { lists, off } = optionChoices(draft, row, canSwitchDryingOff);
  const isFixedWay = (key: string) => isDryKey(key) && draft.command.parametersUIScreen[key]?.typology === 'fixed';
  // One way out must remain besides what is set. A single dryness level with an off switch counts
  // 1 + 1 = 2 and can be changed; a fixed way counts as 0, so with the switch it gives 1 and
  // can't.
  return lists.flatMap(({ key, choices }) => (isFixedWay(key) ? [] : choices)).length + Number(!!off) > 1;
}
