import type { ParameterDefinition } from '@/appliances/model/ApplianceCommands';
import type { ParameterOption } from '@/appliances/model/parameterOptions';
import type { IconMonochromeName } from '@/media/icons/model/monochromeIcons';
import type { Badge } from './badges';
import type { Cluster } from './optionRows';

/** One parameter of the open program, as its row shows it. */
export type ParameterView = {
  key: string;
  originalKey: string | null;
  dataType?: string;
  /** "custom" records summarize others, and aren't sent. */
  model: 'basic' | 'custom';
  parentOf?: readonly string[];
  /** The keys of the records that a "custom" row summarizes. */
  dependOn?: readonly string[];
  /** "fixed", "range", "enum", or "toggle" for a switch, whose options are off and on. */
  typology?: string;
  value: string | null;
  /** The value when the program was opened. */
  originalValue: string | null;
  /** Its label then. */
  originalLabel?: string | null;
  /** It has been set since then, maybe to the same value again. */
  isChosen?: boolean;
  /** Text keys. */
  label: string;
  description: string;
  icon: IconMonochromeName;
  unitOfMeasure: string;
  options: ParameterOption[];
  optionLabelSelected: string | null;
  applianceType: null;
  /** Choosing a value opens a popup that explains it. */
  hasModalOnPressOption: boolean;
  cluster: Cluster;
  order: number;
  isVisible: boolean;
  /** A washer-dryer shows it in programs of these types only. */
  isValidInThisProgramTypes?: readonly string[];
  isChangeValueForFavourite: boolean;
  /** Which of `dependOn` is in use. */
  selectedDependency: string | null;
  dictionaryParameter: ParameterDefinition | null;
  badge: Badge[];
  /** Overrides by type of appliance. Only the catalogue's records have them. */
  applianceTypes?: Readonly<Record<string, Pick<ParameterView, 'cluster' | 'isVisible' | 'order'> | undefined>>;
  additionalInfo?: Record<string, unknown>;
};

export type ParameterViews = Record<string, ParameterView | undefined>;

/** Selects the first option of this value; none where there is none. */
export function setOptionSelected(options: readonly ParameterOption[], value: string | null): ParameterOption[] {
  const chosen = options.find((option) => option.value === value);
  return options.map((option) => ({ ...option, isSelected: option === chosen }));
}

/** The label of the option of this value, else the value itself. */
export const getOptionSelectedValue = (options: readonly ParameterOption[], value: string | null) =>
  options.find((option) => option.value === value)?.label || value;

export const withValue = (record: ParameterView, value: string): ParameterView => ({
  ...record,
  value,
  options: setOptionSelected(record.options, value),
  optionLabelSelected: getOptionSelectedValue(record.options, value),
  isChangeValueForFavourite: record.originalValue !== value,
});
