import { getTranslatedText, translate } from '@/app/core/translate';
import { numberOf, NO_VALUE, withUnit } from '@/app/core/units';
import { isNC } from '@/appliances/model/ApplianceType';
import { isAutodoseMultiTankParam } from '@/appliances/model/autodoseTanks';
import {
  cycleFigures,
  type CycleFigures,
} from '@/screens/appliance-dashboard/dashboards/laundry/model/figures/cycleFigures';
import { isDryKey } from '../definitions';
import { nameOfValue } from '../labels/optionLabels';
import { OFF_TEXT } from '../labels/textKeys';
import { SET_ASIDE } from '../options/multiTank';
import type { Cluster } from '../options/optionRows';
import type { ParameterView } from '../options/ParameterView';
import { isOn } from '../values';
import { cycleOf, type Machine, type ProgramDraft } from './ProgramDraft';

const recordsOf = ({ command }: ProgramDraft) =>
  Object.values(command.parametersUIScreen).flatMap((record) => record ?? []);

/** The visible rows of one group, in order. The row for the function is left out where there is only one. */
export const rowsOf = (draft: ProgramDraft, cluster: Cluster): ParameterView[] =>
  recordsOf(draft)
    .filter((row) => row.isVisible && row.cluster === cluster && (row.key !== 'prCode' || row.options.length > 1))
    .sort((a, b) => a.order - b.order);

/** An option's label as shown: a translated name, or a number with its unit. */
export function labelText({ unitOfMeasure, value }: ParameterView, label: string | null, ofValue = value) {
  if (!label) return NO_VALUE;
  if (numberOf(label) !== undefined) return withUnit(label, getTranslatedText(unitOfMeasure));
  return translate(label, { value: ofValue ?? undefined });
}

/** Some options are called otherwise in a row than in its list. */
function nameInRow({ options, value }: ParameterView) {
  const name = options.find((option) => option.value === value)?.additionalInfo?.externalLabel;
  return typeof name === 'string' ? name : undefined;
}

/** The label of the chosen option as shown: "40 °C", "Cupboard dry", "2 extra rinses", "Off". */
export function rowText(row: ParameterView): string {
  const { key, value, options, dependOn, selectedDependency, optionLabelSelected } = row;
  const isSetAside = value === SET_ASIDE && isAutodoseMultiTankParam(key);
  if (isSetAside || (dependOn && !selectedDependency)) return translate(OFF_TEXT);
  if (key === 'prCode')
    return labelText(row, options.find(({ isSelected }) => isSelected)?.label ?? optionLabelSelected);
  const name = options.length === 0 ? nameOfValue(key, value) : nameInRow(row);
  return labelText(row, name ?? optionLabelSelected);
}

/** The options in a row's list. "Off" isn't among those for drying, as the row "drying" above has that switch. */
export const choicesOf = (row: ParameterView) =>
  row.options
    .filter(({ value }) => !isDryKey(row.key) || isOn(value))
    .map((option) => ({ ...option, text: labelText(row, option.label, option.value) }));

/** Whether anything is other than it was when the program was opened. Stains of one value differ by their label. */
export const isChanged = (draft: ProgramDraft) =>
  recordsOf(draft).some(
    ({ key, value, originalValue, optionLabelSelected, originalLabel }) =>
      value !== originalValue || (key === 'stainType' && optionLabelSelected !== originalLabel),
  );

/** Duration, load and efficiency at the draft's current values. */
export function figuresOf(machine: Machine, draft: ProgramDraft, classes?: readonly unknown[]): CycleFigures {
  const { programName, parameters } = draft.command;
  const { type, program } = cycleOf(machine, programName);
  const figures = cycleFigures(type, program, parameters, classes);
  return isNC(type) ? { ...figures, minutes: numberOf(parameters.cycleTime) ?? figures.minutes } : figures;
}
