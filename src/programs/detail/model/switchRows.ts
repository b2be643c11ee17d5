import { translate } from '@/app/core/translate';
import type { ProgramDraft } from '../../engine/model/draft/ProgramDraft';
import { choicesOf, rowsOf } from '../../engine/model/draft/readDraft';
import { KINDRA_KEYS } from '../../engine/model/options/commandProgramsMap';
import type { ParameterView } from '../../engine/model/options/ParameterView';
import { firstGiven, isOn, OFF, ON } from '../../engine/model/values';

/** One of these is on at a time. */
const kindraGroup: readonly string[] = [...KINDRA_KEYS, 'speedUpStatus'];

export const isSwitchRow = ({ typology, dependOn }: ParameterView) => typology === 'toggle' && !dependOn;

const offValueOf = (row: ParameterView | undefined) => row?.options[0]?.value ?? OFF;

/** The values that a press on a switch changes, and whether a popup explains it. */
export function switchPress({ command }: ProgramDraft, row: ParameterView) {
  if (isOn(row.value)) return { values: { [row.key]: offValueOf(row) }, isExplained: false };
  const records = command.parametersUIScreen;
  const rivals = kindraGroup.includes(row.key) ? kindraGroup.filter((key) => isOn(records[key]?.value)) : [];
  return {
    values: {
      ...Object.fromEntries(rivals.map((key) => [key, offValueOf(records[key])])),
      [row.key]: row.options[1]?.value ?? ON,
    },
    isExplained: row.hasModalOnPressOption || rivals.length > 0,
  };
}

/** The program's own value of an option that can be chosen; false for any other. */
export const isParamDefaultValue = ({ dictionaryParameter: definition }: ParameterView) =>
  ((definition?.typology === 'enum' || definition?.typology === 'range') && firstGiven(definition.defaultValue)) ||
  false;

/** A further option as a switch. An option with several values is a switch for each. */
export interface ExtraOption {
  row: ParameterView;
  value: string;
  title: string;
  isOn: boolean;
}

function extrasOfRow(draft: ProgramDraft, row: ParameterView): ExtraOption[] {
  if (row.key === 'extraRinse') return rowsOf(draft, 'extraRinse').flatMap((rinse) => extrasOfRow(draft, rinse));
  if (row.typology === 'toggle' || row.typology === 'fixed')
    return [{ row, value: ON, title: translate(row.label), isOn: isOn(row.value) }];
  return choicesOf(row)
    .filter(({ value }) => isOn(value))
    .map(({ value, text }) => ({ row, value, title: text, isOn: value === row.value }));
}

/** The options behind "more options" in the older detail screens: all that the page doesn't show itself. */
export const extraOptions = (draft: ProgramDraft, placed: readonly string[]) =>
  [...rowsOf(draft, 'options'), ...rowsOf(draft, 'more')]
    .filter(({ key }) => !placed.includes(key))
    .flatMap((row) => extrasOfRow(draft, row));

export const extraPress = (draft: ProgramDraft, { row, value, isOn: isActive }: ExtraOption) =>
  row.typology === 'toggle'
    ? switchPress(draft, row)
    : { values: { [row.key]: isActive ? OFF : value }, isExplained: false };

/** Soaking counts as added even where the program proposes it. */
const resetValueOf = (row: ParameterView) =>
  row.key === 'tresk_SoakPrewashSelection' ? OFF : isParamDefaultValue(row);

/** The extras that the person has added, each with the change that takes it back. */
export const changedOptions = (extras: readonly ExtraOption[]) =>
  extras.flatMap(({ row, title, isOn: isActive }) => {
    const own = resetValueOf(row);
    return isActive && own && own !== row.value ? [{ key: row.key, title, reset: { [row.key]: own } }] : [];
  });
