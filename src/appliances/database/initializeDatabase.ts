import type { Connection } from '@/platform/database/types';

/**
 * Ids and codes that the cloud sends as numbers or strings have no column type, so that they are returned unchanged.
 */
const tables = `
  BEGIN;
  CREATE TABLE IF NOT EXISTS ApplianceModel (
    id INTEGER PRIMARY KEY, name TEXT, macAddress TEXT NOT NULL UNIQUE, modelId, code TEXT, applianceTypeId,
    applianceTypeName TEXT, brand TEXT, connectivity TEXT, attributes TEXT, options TEXT, settings TEXT, dictionaryId,
    resultCode, dictionaryETag TEXT
  );
  CREATE TABLE IF NOT EXISTS ApplianceProgram (
    id INTEGER PRIMARY KEY, type TEXT NOT NULL, applianceModelId INTEGER NOT NULL, name TEXT NOT NULL, description TEXT,
    protocolType TEXT, parameters TEXT, ancillaryParameters TEXT, remainingTimes TEXT, parametersFlat TEXT,
    ancillaryParametersFlat TEXT, durations TEXT, more TEXT
  );
  CREATE INDEX IF NOT EXISTS ProgramsOfModel ON ApplianceProgram (applianceModelId);
  CREATE TABLE IF NOT EXISTS searchedPrograms (macAddress TEXT PRIMARY KEY, programKeys TEXT NOT NULL);
  COMMIT;
`;

/** Creates the tables of all subsystems if they don't exist. */
export const initializeDatabase = ({ run }: Connection) => run(tables);
