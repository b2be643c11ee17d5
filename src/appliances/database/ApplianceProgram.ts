/*
 * Stores and reads the commands of an appliance model, one row for each, tied to the model by
 * applianceModelId. Structured members are kept in text columns and decoded on the way out. Each
 * method accepts a query, so that it can take part in a transaction of its caller.
 */
import type { CommandDefinition, Durations, ParameterDefinitions } from '../model/ApplianceCommands';
import type { AncillaryValues, CommandName } from '../model/CommandPayload';
import { decode, insertRows, ownQuery } from './rows';

/** A program, or another command, of a stored appliance. */
export interface ApplianceProgramRow {
  type: CommandName;
  applianceModelId: number;
  name: string;
  description: string;
  protocolType: string;
  parameters: ParameterDefinitions;
  ancillaryParameters: ParameterDefinitions;
  remainingTimes?: unknown;
  /** The program's own values. */
  parametersFlat: Record<string, string>;
  ancillaryParametersFlat: AncillaryValues;
  durations: Durations | null;
  /** All other members of its definition in the dictionary. */
  more: Partial<CommandDefinition>;
}

/**
 * These columns are decoded when a row is read. One that is missing here would come back as the
 * stored text.
 */
const records = [
  'parameters',
  'ancillaryParameters',
  'remainingTimes',
  'parametersFlat',
  'ancillaryParametersFlat',
  'durations',
  'more',
] as const;
const columns = ['type', 'applianceModelId', 'name', 'description', 'protocolType', ...records] as const;

export const ApplianceProgram = {
  insertMany: (rows: readonly ApplianceProgramRow[], query = ownQuery()) =>
    insertRows(query, 'ApplianceProgram', columns, rows),
  async read({ applianceModelId }: Pick<ApplianceProgramRow, 'applianceModelId'>, query = ownQuery()) {
    // The order of the ids returns the programs in the order in which they were inserted.
    const sql = 'SELECT * FROM ApplianceProgram WHERE applianceModelId = ? ORDER BY id';
    return (await query<ApplianceProgramRow>('READ', sql, applianceModelId)).map((row) => decode(row, records));
  },
  // The table has no foreign key, so deleting a model row doesn't remove its programs.
  deleteByApplianceModelId: ({ id }: { id: number }, query = ownQuery()) =>
    query('DELETE', 'DELETE FROM ApplianceProgram WHERE applianceModelId = ?', id),
};
