/*
 * Keeps the latest searches of each appliance in one row, as a JSON list. An update reads the
 * list, changes it and writes it back within one transaction, so that searches made at the same
 * time don't overwrite each other.
 */
import { logger } from '@/app/core/logger';
import { DatabaseService } from './DatabaseService';
import { ownQuery } from './rows';

/** What was searched for among the programs of an appliance: JSON of the texts, the oldest first. */
interface SearchedProgramsRow {
  macAddress: string;
  programKeys: string;
}

const KEPT = 5;

/**
 * A failed write is only logged: the promise still resolves, and a caller can't tell the
 * difference.
 */
const logged = (error: unknown) => logger.error('[database] a search was not kept', error);

export const SearchedPrograms = {
  insert: ({ macAddress, programKeys }: SearchedProgramsRow, query = ownQuery()) =>
    query('INSERT', 'INSERT INTO searchedPrograms (macAddress, programKeys) VALUES ($macAddress, $programKeys)', {
      $macAddress: macAddress,
      $programKeys: programKeys,
    }).catch(logged),
  update: ({ macAddress, programKeys }: SearchedProgramsRow, query = ownQuery()) =>
    query('UPDATE', 'UPDATE searchedPrograms SET programKeys = ? WHERE macAddress = ?', programKeys, macAddress).catch(
      logged,
    ),
  deleteAll: () => ownQuery()('DELETE', 'DELETE FROM searchedPrograms').catch(logged),
  read: () => ownQuery()<SearchedProgramsRow>('READ', 'SELECT * FROM searchedPrograms'),
  async readOne(macAddress: string, query = ownQuery()): Promise<SearchedProgramsRow | undefined> {
    const sql = 'SELECT * FROM searchedPrograms WHERE macAddress = ?';
    return (await query<SearchedProgramsRow>('READ', sql, macAddress))[0];
  },
};

/**
 * No row means no searches yet. Text that isn't valid JSON throws.
 */
const textsOf = (row: SearchedProgramsRow | undefined) => (row ? (JSON.parse(row.programKeys) as string[]) : []);

/** Remembers a search as the latest one. */
export const updateSearchedProgramsList = ({ macAddress, programKey }: { macAddress: string; programKey: string }) =>
  DatabaseService.getInstance().transaction(async (query) => {
    // The query of the transaction has to be passed on; one of the service itself would wait for
    // this transaction to end.
    const known = await SearchedPrograms.readOne(macAddress, query);
    // A repeated text moves to the end, and the oldest drop out: a, b, c, d, e and a search for b
    // give a, c, d, e, b; a search for f then gives c, d, e, b, f.
    const texts = [...textsOf(known).filter((text) => text !== programKey), programKey].slice(-KEPT);
    const row = { macAddress, programKeys: JSON.stringify(texts) };
    return known ? SearchedPrograms.update(row, query) : SearchedPrograms.insert(row, query);
  });

/** The last searches, the oldest first; `null` when they can't be read. */
export async function getSearchedProgramsList(macAddress: string): Promise<{ label: string }[] | null> {
  try {
    return textsOf(await SearchedPrograms.readOne(macAddress)).map((label) => ({ label }));
  } catch {
    return null;
  }
}
