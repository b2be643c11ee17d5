import { DRY_KEYS } from '../definitions';
import { OFF_TEXT } from '../labels/textKeys';
import { EXTRA_RINSES } from '../options/commandProgramsMap';
import { setOptionSelected, type ParameterView, type ParameterViews } from '../options/ParameterView';
import { isOn, OFF, ON } from '../values';

/** The summary row "drying" while this drying parameter is used, or none. */
export const showingDrying = (drying: ParameterView, used: ParameterView | undefined): ParameterView => ({
  ...drying,
  optionLabelSelected: used ? used.optionLabelSelected : OFF_TEXT,
  unitOfMeasure: used?.unitOfMeasure ?? '',
  selectedDependency: used?.key ?? null,
});

/** The same, with the drying parameter that is set. A level takes precedence over a time. */
export function summedUpDrying(drying: ParameterView, records: ParameterViews): ParameterView {
  const used = DRY_KEYS.map((key) => records[key]).findLast((record) => isOn(record?.value));
  const value = used ? ON : OFF;
  return { ...showingDrying(drying, used), value, options: setOptionSelected(drying.options, value) };
}

export function summedUpRinses(extraRinse: ParameterView, records: ParameterViews): ParameterView {
  const used = EXTRA_RINSES.map((key) => records[key]).findLast((record) => isOn(record?.value));
  const value = used?.value ?? OFF;
  return {
    ...extraRinse,
    value,
    options: setOptionSelected(extraRinse.options, value),
    optionLabelSelected: used?.label ?? OFF,
    selectedDependency: used?.key ?? null,
  };
}
