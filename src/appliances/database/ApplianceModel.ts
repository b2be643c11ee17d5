import type { Appliance } from '../model/Appliance';
import type { ApplianceCommands, ApplianceModel as Model } from '../model/ApplianceCommands';
import { decode, insertRows, ownQuery } from './rows';

type OfMac = Pick<Appliance, 'macAddress'>;

/** The model of a stored appliance, with what its dictionary holds beside the programs. */
export interface ApplianceModelRow
  extends OfMac, Omit<Model, 'id'>, Pick<ApplianceCommands, 'options' | 'settings' | 'dictionaryId' | 'resultCode'> {
  /** Of the row. The model's own is `modelId`. */
  id: number;
  /** The version of the dictionary. */
  dictionaryETag?: string;
}

const columns = [
  'name',
  'macAddress',
  'modelId',
  'code',
  'applianceTypeId',
  'applianceTypeName',
  'brand',
  'connectivity',
  'attributes',
  'options',
  'settings',
  'dictionaryId',
  'resultCode',
  'dictionaryETag',
] as const;

const read = (row: ApplianceModelRow) => decode(row, ['attributes', 'options', 'settings']);

/** One row for each stored appliance. */
export const ApplianceModel = {
  insert: (row: Omit<ApplianceModelRow, 'id'>, query = ownQuery()) =>
    insertRows(query, 'ApplianceModel', columns, [row]),
  read: async (query = ownQuery()) =>
    (await query<ApplianceModelRow>('READ', 'SELECT * FROM ApplianceModel ORDER BY id')).map(read),
  async readOne({ macAddress }: OfMac, query = ownQuery()): Promise<ApplianceModelRow | undefined> {
    const [row] = await query<ApplianceModelRow>(
      'READ',
      'SELECT * FROM ApplianceModel WHERE macAddress = ?',
      macAddress,
    );
    return row && read(row);
  },
  delete: ({ macAddress }: OfMac, query = ownQuery()) =>
    query('DELETE', 'DELETE FROM ApplianceModel WHERE macAddress = ?', macAddress),
};
