/*
 * Turns a catalogue and the codes present now into rows to display. A flat catalogue gives a row
 * for each entry, holding one fault or none; a grouped one gives a row for each category it shares
 * with accordionStateOf, in that order. Present codes that ended up in none of these rows are
 * gathered at the end, so none is dropped.
 */
import type { FaultCatalogue, FaultEntry } from '@/services/model/records/FaultCatalogue';
import { accordionStateOf } from './accordionStates';
import { allEntries, getErrorTitleAndDescription, resultEntries } from './checkUpResults';

interface Row {
  key: string;
  /** A text key. */
  title: string;
  /** Those that are present now. */
  faults: readonly FaultEntry[];
}

const OTHER = 'SMART_CHECK_UP.OTHER_FAULT';

/** A row for each entry, or for each category. A present fault that none of them has gets a last row. */
export function resultRows(catalogue: FaultCatalogue, present: readonly string[], installationType?: string): Row[] {
  const listed =
    'ALL' in catalogue
      ? resultEntries(catalogue.ALL, present).map((entry) => ({
          key: String(entry.key),
          title: entry.title,
          faults: entry.error ? [entry] : [],
        }))
      : accordionStateOf(installationType)
          .filter(({ category }) => category in catalogue)
          .map(({ category, label }) => ({
            key: category,
            title: label,
            faults: resultEntries(catalogue[category], present).filter(({ error }) => error),
          }));

  // Judged by the rows and not by the catalogue: a code in a category that accordionStateOf leaves
  // out lands here too.
  const others = present
    .filter((code) => !listed.some(({ faults }) => faults.some(({ errorCode }) => errorCode === code)))
    .map((errorCode) => {
      // Such a code still gets its own title and description from the catalogue; the general texts
      // are for unknown codes.
      const known = getErrorTitleAndDescription(allEntries(catalogue), errorCode);
      return {
        errorCode,
        title: known.title ?? OTHER,
        description: known.description ?? 'SMART_CHECK_UP.OTHER_FAULT_DESCRIPTION',
      };
    });
  return others.length > 0 ? [...listed, { key: 'other', title: OTHER, faults: others }] : listed;
}
