/*
 * Holds the values to send next to the records to show, and offers the steps from which changes
 * are put together. The methods go through updateParam or changeRecord, which skip keys they don't
 * find, so callers needn't check what a program supports.
 */
import type { AncillaryValues } from '@/appliances/model/CommandPayload';
import { withValue, type ParameterView, type ParameterViews } from '../options/ParameterView';
import type { Values } from '../ProgramCommand';
import { OFF } from '../values';

export type Info = Readonly<Record<string, unknown>>;

export interface Maps {
  parameters: Values;
  ancillaryParameters: AncillaryValues;
  parametersUIScreen: ParameterViews;
}

/** A mutable copy of the values to send and the records to show. An update changes both at once. */
export class ParameterMaps {
  readonly parameters: Values;
  readonly ancillaryParameters: AncillaryValues;
  readonly records: ParameterViews;

  /**
   * The copies are shallow: the records inside are still the caller's, so a change has to replace
   * a record, as changeRecord does, and never write into it.
   */
  constructor({ parameters, ancillaryParameters, parametersUIScreen }: Maps) {
    this.parameters = { ...parameters };
    this.ancillaryParameters = { ...ancillaryParameters };
    this.records = { ...parametersUIScreen };
  }

  /** Ignores unknown keys. */
  updateParam(key: string, value: string, info?: Info) {
    if (key in this.parameters) this.parameters[key] = value;
    this.changeRecord(key, (record) => ({
      ...withValue(record, value),
      ...(info && { additionalInfo: { ...record.additionalInfo, ...info } }),
    }));
  }

  updateAncillary(key: string, value: string) {
    if (key in this.ancillaryParameters) this.ancillaryParameters[key] = value;
  }

  /** Sets all of the keys but the one that is being changed. */
  resetParamsValue(keys: readonly string[], currentKey: string, value = OFF) {
    for (const key of keys) if (key !== currentKey) this.updateParam(key, value);
  }

  /**
   * Takes the last option for the highest, so the options have to be in ascending order. Without
   * options nothing changes.
   */
  setMaxValueOption(key: string) {
    const highest = this.records[key]?.options.at(-1);
    if (highest) this.updateParam(key, highest.value);
  }

  resetParamToOriginalValue(key: string) {
    // A missing or empty original value counts as off.
    this.updateParam(key, this.records[key]?.originalValue || OFF);
  }

  changeRecord(key: string, change: (record: ParameterView) => Partial<ParameterView>) {
    const record = this.records[key];
    if (record) this.records[key] = { ...record, ...change(record) };
  }

  /**
   * Hands out the working maps themselves, so a later update shows in a result that was fetched
   * before.
   */
  getParameters(): Maps {
    const { parameters, ancillaryParameters, records } = this;
    return { parametersUIScreen: records, parameters, ancillaryParameters };
  }
}
