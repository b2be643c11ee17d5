/*
 * Splits a command dictionary into one model row and one row per program, and puts it together
 * again when it's read. The program rows refer to their model by its id. Replacing, deleting and
 * reading a dictionary each run in one transaction, so that a model is never combined with the
 * programs of another version. Only the list of addresses and the plain model are read outside a
 * transaction.
 */
import type { Query } from '@/platform/database/query';
import type { Appliance } from '../model/Appliance';
import type { ApplianceCommands, StoredProgram } from '../model/ApplianceCommands';
import { CommandName } from '../model/CommandPayload';
import { commandsRecord, CONTROLS } from '../model/commandsRecord';
import { ApplianceModel, type ApplianceModelRow } from './ApplianceModel';
import { ApplianceProgram, type ApplianceProgramRow } from './ApplianceProgram';
import { DatabaseService } from './DatabaseService';
import { ownQuery } from './rows';

/**
 * Fields without a column of their own are collected in more, so a new field of a program is kept
 * without a change to the table.
 */
function rowOf(program: StoredProgram): Omit<ApplianceProgramRow, 'applianceModelId'> {
  const { type, name, description, protocolType, remainingTimes, durations, ...rest } = program;
  const { parameters, ancillaryParameters, parametersFlat, ancillaryParametersFlat, ...more } = rest;
  const values = { parameters, ancillaryParameters, parametersFlat, ancillaryParametersFlat };
  return { type, name, description, protocolType, remainingTimes, durations, ...values, more };
}

/**
 * The columns come last and win over a field of the same name in more.
 */
const programOf = ({ more, ...row }: ApplianceProgramRow): StoredProgram => ({ ...more, ...row });

/**
 * Programs are indexed by name, so of two rows with the same name the later one wins. Of each
 * control the first row is taken, or undefined if there is none.
 */
function commandsOf(
  { settings, ...applianceModel }: ApplianceModelRow,
  programs: readonly ApplianceProgramRow[],
): ApplianceCommands {
  const { options, resultCode, dictionaryId } = applianceModel;
  const ofType = (wanted: CommandName) => programs.filter(({ type }) => type === wanted).map(programOf);
  return {
    applianceModel,
    settings,
    options,
    resultCode,
    dictionaryId,
    startProgram: Object.fromEntries(ofType(CommandName.startProgram).map((program) => [program.name, program])),
    ...Object.fromEntries(CONTROLS.map((type) => [type, ofType(type)[0]])),
  };
}

/**
 * The model has to be read before it's deleted, since it leads to its program rows. The caller
 * passes the query of its transaction, so that both deletions take effect together.
 */
async function forget(macAddress: string, query: Query) {
  const known = await ApplianceModel.readOne({ macAddress }, query);
  if (!known) return;
  await ApplianceModel.delete({ macAddress }, query);
  await ApplianceProgram.deleteByApplianceModelId(known, query);
}

/** Replaces an appliance's stored command dictionary. */
export function storeModelAndCommandsInDatabase(
  macAddress: string,
  dictionary: ApplianceCommands,
  dictionaryETag?: string,
): Promise<void> {
  const record = commandsRecord(dictionary);
  const { applianceModel, options, settings, dictionaryId, resultCode } = record;
  // The id of the dictionary isn't stored. The insert below yields a new one, which links the
  // programs to this model.
  const { id: _, ...model } = applianceModel;
  // rowOf destructures its argument, so the record needs an entry for each control. With two
  // programs this gives two rows more than there are controls.
  const programs = [...CONTROLS.map((type) => record[type]), ...Object.values(record.startProgram)].map(rowOf);
  return DatabaseService.getInstance().transaction(async (query) => {
    await forget(macAddress, query);
    const { lastInsertRowId: applianceModelId } = await ApplianceModel.insert(
      { ...model, macAddress, options, settings, dictionaryId, resultCode, dictionaryETag },
      query,
    );
    await ApplianceProgram.insertMany(
      programs.map((program) => ({ ...program, applianceModelId })),
      query,
    );
  });
}

export const deleteApplianceModel = ({ macAddress }: Pick<Appliance, 'macAddress'>): Promise<void> =>
  DatabaseService.getInstance().transaction((query) => forget(macAddress, query));

export const getStoredMacAddresses = async () =>
  (await ownQuery()<Pick<Appliance, 'macAddress'>>('READ', 'SELECT macAddress FROM ApplianceModel')).map(
    ({ macAddress }) => macAddress,
  );

export const getApplianceModelByMacAddress = (macAddress: string) => ApplianceModel.readOne({ macAddress });

/** The stored command dictionary of an appliance, as the cloud last returned it. */
export const getApplianceCommandsByMacAddress = (macAddress: string): Promise<ApplianceCommands | undefined> =>
  DatabaseService.getInstance().transaction(async (query) => {
    // Without a model the result is undefined, and the programs aren't queried.
    const model = await ApplianceModel.readOne({ macAddress }, query);
    return model && commandsOf(model, await ApplianceProgram.read({ applianceModelId: model.id }, query));
  });
