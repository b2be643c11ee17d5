/*
 * Compares the fault codes that an appliance reports with a catalogue of known faults.
 * getErrorCodes splits the reported text, and the hex codes are then matched as exact strings
 * against each entry's errorCode. The same filter runs before marking and before flattening, so
 * entries without a string code reach neither list.
 */
import { getErrorCodes } from '@/appliances/model/getErrorCodes';
import type { FaultCatalogue, FaultEntry } from '@/services/model/records/FaultCatalogue';

export interface ResultEntry extends FaultEntry {
  key: number;
  /** The appliance reports it now. */
  error: boolean;
}

/** The valid entries; empty if the value isn't an array. */
const soundEntries = (entries: FaultCatalogue[string]): FaultEntry[] =>
  Array.isArray(entries) ? entries.filter((entry) => typeof entry?.errorCode === 'string') : [];

/**
 * Serves both catalogue shapes, as a flat one merely has its entries under ALL.
 */
export const allEntries = (catalogue: FaultCatalogue) => Object.values(catalogue).flatMap(soundEntries);

/**
 * The key is the position after filtering: valid, invalid, valid gives the keys 0 and 1.
 */
export const resultEntries = (entries: FaultCatalogue[string], present: readonly string[]): ResultEntry[] =>
  soundEntries(entries).map(({ errorCode, title, description }, key) => ({
    errorCode,
    title,
    description,
    key,
    error: present.includes(errorCode),
  }));

/**
 * The first match wins; without one, both fields are undefined.
 */
export function getErrorTitleAndDescription(entries: readonly FaultEntry[] | undefined, errorCode: string) {
  const { title, description } = entries?.find((entry) => entry.errorCode === errorCode) ?? {};
  return { title, description };
}

/** Matches the reported faults with the catalogue. A catalogue grouped by category is returned unchanged. */
export function checkUpResults(catalogue: FaultCatalogue, errors: string | undefined) {
  const errorsArray = getErrorCodes(errors).map(({ errorCodesHex }) => errorCodesHex);
  // Stays undefined for a grouped catalogue, so thereIsAMappedError is then false even if
  // errorCount is above 0.
  const flat = 'ALL' in catalogue ? resultEntries(catalogue.ALL, errorsArray) : undefined;
  return {
    mappedErrorsObjs: flat ?? catalogue,
    errorsArray,
    errorCount: errorsArray.length,
    thereIsAnError: errorsArray.length > 0,
    thereIsAMappedError: flat?.some(({ error }) => error) ?? false,
  };
}
