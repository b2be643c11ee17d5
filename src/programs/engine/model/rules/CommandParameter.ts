/*
 * Builds the record that a screen shows for one parameter, as a chain of steps that each replace
 * the record and return the builder. The fields for the appliance type go in first, then the
 * typology and the value from the dictionary. The options depend on both of these, the selected
 * label depends on the options, and the visibility depends on typology, value and options. A step
 * that is called too early works with what the catalogue's record holds at that point.
 */
import type { ParameterDefinition } from '@/appliances/model/ApplianceCommands';
import { isDW, isWD } from '@/appliances/model/ApplianceType';
import { generateRange, isDryKey, valuesOf } from '../definitions';
import { nameOfValue } from '../labels/optionLabels';
import { OFF_TEXT, ON_TEXT } from '../labels/textKeys';
import { optionOf } from '../options/parameterOptions';
import { getOptionSelectedValue, setOptionSelected, type ParameterView } from '../options/ParameterView';
import type { Values } from '../ProgramCommand';
import { firstGiven, isGiven, isOn, OFF } from '../values';

interface Sources {
  dictionaryParameter: ParameterDefinition;
  /** The catalogue's record. */
  parameter: ParameterView;
  applianceType: string;
  programType?: string;
  /** The options that the model offers, as one text. */
  options?: string;
}

interface Candidates {
  favouriteParameterValue?: string;
  currentRunParameterValue?: string;
}

/** Merges the catalogue's record with the program's dictionary. The order of the steps matters. */
export class CommandParameter {
  private readonly sources: Sources;
  private parameter: ParameterView;

  static init = (sources: Sources) => new CommandParameter(sources);

  private constructor(sources: Sources) {
    this.sources = sources;
    this.parameter = sources.parameter;
  }

  firstStepSetSpecificApplianceProps() {
    return this.set({ ...this.forThisType });
  }

  setTypology() {
    const { typology, incrementValue, maximumValue } = this.sources.dictionaryParameter;
    // A range counts as a switch when one step reaches its maximum: 0 to 1 in steps of 1, or 0 to
    // 100 in steps of 100. An empty increment counts as 1.
    const isSwitch = typology === 'range' && Number(incrementValue || 1) === Number(maximumValue);
    return this.set({ typology: isSwitch ? 'toggle' : typology });
  }

  setValue({ favouriteParameterValue, currentRunParameterValue }: Candidates = {}) {
    const { fixedValue, defaultValue } = this.sources.dictionaryParameter;
    const told = firstGiven(favouriteParameterValue, currentRunParameterValue);
    // The favourite goes before the current run, then come the fixed value, the default and at
    // last the catalogue's value. The result also becomes `originalValue`, to which a parameter
    // can be reset later.
    const value = firstGiven(told, fixedValue, defaultValue, this.parameter.value) ?? null;
    return this.set({ value, originalValue: value, optionLabelSelected: value });
  }

  /** The values come from the dictionary, their labels from the catalogue. */
  setOptions() {
    return this.set({ options: setOptionSelected(this.offered, this.parameter.value) });
  }

  setOptionLabelSelected() {
    return this.set({ optionLabelSelected: getOptionSelectedValue(this.parameter.options, this.parameter.value) });
  }

  setVisibility({ currentRunParameter }: { currentRunParameter?: Values } = {}) {
    // Without a run nothing is held back. With one, a parameter that the run has no value for is
    // hidden, whatever the catalogue says.
    const isPartOfRun = !currentRunParameter || isGiven(currentRunParameter[this.parameter.key]);
    return this.set({ isVisible: isPartOfRun && this.isShown });
  }

  /**
   * Belongs after setVisibility, which still looks up the appliance type in the property that is
   * dropped here.
   */
  removeUnusedProps() {
    this.parameter = removeApplianceTypesProperty(this.parameter);
    return this;
  }

  getParameter() {
    return this.parameter;
  }

  private set(fields: Partial<ParameterView>) {
    // The record is replaced and not mutated, so the catalogue's record in `sources` stays as it
    // was.
    this.parameter = { ...this.parameter, ...fields };
    return this;
  }

  private get forThisType() {
    return this.parameter.applianceTypes?.[this.sources.applianceType];
  }

  private get offered() {
    const { key, typology, value, options } = this.parameter;
    const { dictionaryParameter: definition } = this.sources;
    const known = (name: string) => options.find((option) => option.value === name);
    // A fixed parameter keeps at most the option of its own value, and none at all when it's off.
    if (typology === 'fixed') return options.filter((option) => isOn(value) && option.value === value);
    if (typology !== 'toggle')
      return valuesOf(definition).map((name) => known(name) ?? optionOf(name, nameOfValue(key, name) ?? name));
    // The choices of a switch are the first value of its range and its maximum, so 0 to 100 in
    // steps of 100 offers 0 and 100.
    const [off = OFF] = generateRange(definition.minimumValue, definition.maximumValue, definition.incrementValue);
    return [optionOf(String(off), OFF_TEXT), optionOf(String(definition.maximumValue), ON_TEXT)];
  }

  private get isShown() {
    const { key, typology, value, options, isValidInThisProgramTypes: validIn } = this.parameter;
    const { applianceType, programType = '', options: offeredByModel } = this.sources;
    const isFixed = typology === 'fixed';
    if (isDW(applianceType) && offeredByModel?.includes(key) && !(isFixed && value === OFF)) return true;
    // Without a list of program types the comparison gives undefined, not false, and the parameter
    // isn't hidden here.
    if (isWD(applianceType) && validIn?.includes(programType) === false) return false;
    // A fixed value is worth a row only if it's above 0 or has an option, and fixed drying values
    // aren't shown this way.
    const tellsSomething = (Number(value) > 0 || options.length > 0) && !isDryKey(key);
    return Boolean(this.forThisType?.isVisible) && (!isFixed || tellsSomething);
  }
}

export const removeApplianceTypesProperty = ({ applianceTypes: _, ...record }: ParameterView): ParameterView => record;
