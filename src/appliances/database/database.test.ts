/*
 * Runs the stored dictionaries and the remembered searches against a real database file, through
 * the Node version of the platform module. It covers replacement and deletion, the queue of
 * statements and transactions, and what happens when the file is damaged or can't be opened. The
 * tests share one file and one service instance, so the file is deleted after each of them; a
 * restart in between drops the instance but keeps the file.
 */
import { closeSync, openSync, writeFileSync, writeSync } from 'node:fs';
import { afterEach, describe, expect, test, vi } from 'vitest';
import { databaseFile, pathOf } from '@/platform/database/databaseFile.node';
import { usualModelOf } from '../../../cloud/appliances/catalogue';
import { commandsOf } from '../catalogue/commandsOf';
import type { ApplianceType } from '../model/ApplianceType';
import { DatabaseService, SQLITE_DB_NAME } from './DatabaseService';
import { getSearchedProgramsList, updateSearchedProgramsList } from './SearchedPrograms';
import {
  deleteApplianceModel,
  getApplianceCommandsByMacAddress,
  getApplianceModelByMacAddress,
  storeModelAndCommandsInDatabase,
} from './storedDictionaries';

vi.mock('@/platform/database/databaseFile', () => import('@/platform/database/databaseFile.node'));

const WASHER = 'aa-00-00-00-00-01';
const FRIDGE = 'aa-00-00-00-00-02';
const COTTON = 'PROGRAMS.WM_WD.RESISTANT_COTTON';

const database = () => DatabaseService.getInstance();
/** The app is ended, and started again. */
const restart = () => DatabaseService.destroyInstance();
const file = pathOf(SQLITE_DB_NAME);
/**
 * The model name contains the type, so a test can tell which dictionary was stored.
 */
const dictionary = (type: ApplianceType) => commandsOf({ ...usualModelOf(type)!, modelName: `Model ${type}` });
const store = (macAddress: string, type: ApplianceType, tag?: string) =>
  storeModelAndCommandsInDatabase(macAddress, dictionary(type), tag);
const count = async (table: string) => (await database().query('READ', `SELECT id FROM ${table}`)).length;

afterEach(async () => {
  // The spies have to go first, so that the real functions delete the file.
  vi.restoreAllMocks();
  await database().forget();
});

describe('the programs of an appliance', () => {
  test('are read as the cloud has sent them, with their durations', async () => {
    await store(WASHER, 'WD', 'v1');
    const { applianceModel, ...told } = dictionary('WD');
    const kept = await getApplianceCommandsByMacAddress(WASHER);
    expect(kept).toMatchObject(told);
    // toMatchObject ignores the order of keys, so the order of the programs is compared
    // separately.
    expect(Object.keys(kept!.startProgram!)).toEqual(Object.keys(told.startProgram!));
    expect(kept!.startProgram![COTTON]).toMatchObject({ durations: { standard: 155, 'W+D': 295 } });
    expect(await getApplianceModelByMacAddress(WASHER)).toMatchObject({
      name: 'Model WD',
      modelId: applianceModel!.id,
      attributes: applianceModel!.attributes,
      dictionaryETag: 'v1',
    });
  });

  test('are replaced and deleted completely', async () => {
    await store(FRIDGE, 'REF');
    // Counted while only the fridge is stored, to show at the end that its programs were left
    // alone.
    const others = await count('ApplianceProgram');
    await store(WASHER, 'WD');
    await store(WASHER, 'TD');
    expect((await getApplianceCommandsByMacAddress(WASHER))?.startProgram).not.toHaveProperty([COTTON]);
    // One row for the fridge and one for the washer: the second dictionary has replaced the first.
    expect(await count('ApplianceModel')).toBe(2);

    await deleteApplianceModel({ macAddress: WASHER });
    // Deleting an appliance that is no longer stored must not fail.
    await deleteApplianceModel({ macAddress: WASHER });
    expect(await getApplianceCommandsByMacAddress(WASHER)).toBeUndefined();
    expect(await count('ApplianceProgram')).toBe(others);
  });

  test('stay as they were when their replacement stops in the middle', async () => {
    await store(WASHER, 'WD');
    // The trigger lets the replacement fail at one particular program. It is part of the database
    // file, and disappears with it after the test.
    await database().query(
      'INSERT',
      `CREATE TRIGGER full BEFORE INSERT ON ApplianceProgram WHEN new.name = 'PROGRAMS.TD.WOOL'
        BEGIN SELECT RAISE(ABORT, 'disk full'); END`,
    );
    await expect(store(WASHER, 'TD')).rejects.toThrow('disk full');
    // The old program is back, so the deletion was rolled back together with the new rows.
    expect(await getApplianceCommandsByMacAddress(WASHER)).toMatchObject({ startProgram: { [COTTON]: {} } });
  });
});

test('a statement waits for the current transaction', async () => {
  const insert = "INSERT INTO searchedPrograms VALUES ('a', '[]')";
  // Not awaited here, so that the read below is queued while the transaction is still open.
  const failed = database().transaction(async (query) => {
    await query('INSERT', insert);
    // Leaves time for the read to run too early, if it didn't wait for its turn.
    await new Promise((resolve) => setTimeout(resolve, 10));
    throw new Error('changed my mind');
  });
  const read = database().query('READ', 'SELECT * FROM searchedPrograms');
  await expect(failed).rejects.toThrow('changed my mind');
  // The inserted row would show up if the read ran inside the transaction, or if the rollback were
  // missing.
  expect(await read).toEqual([]);
});

test('values are bound in each form in which they can be passed', async () => {
  // Would end the statement and drop the table if it were pasted into the SQL instead of bound.
  const text = "'; DROP TABLE searchedPrograms; --";
  await database().query('INSERT', "INSERT INTO searchedPrograms VALUES (?, '[]')", text);
  const sql = 'SELECT macAddress AS name FROM searchedPrograms WHERE macAddress = ';
  const answers = [
    await database().query('READ', `${sql}?`, text),
    await database().query('READ', `${sql}?`, [text]),
    await database().query('READ', `${sql}$name`, { $name: text }),
  ];
  expect(answers).toEqual(answers.map(() => [{ name: text }]));
});

describe('a damaged database', () => {
  const breakInside = () => {
    const opened = openSync(file, 'r+');
    // The first 4096 bytes stay as they are, so the file still begins like a database and the
    // damage lies behind its header.
    writeSync(opened, Buffer.alloc(80_000, 7), 0, undefined, 4096);
    closeSync(opened);
  };

  test.each([
    ['cut short', () => writeFileSync(file, 'SQLite format 3')],
    ['no database at all', () => writeFileSync(file, 'x'.repeat(8192))],
    ['broken inside', breakInside],
  ])('that is %s is created again', async (_, damage) => {
    await store(WASHER, 'WD');
    // Without a new instance, the next query would use the connection that is already open.
    restart();
    damage();
    // The query succeeds on the new, empty file: the damage costs the stored data but doesn't
    // reach the caller.
    expect(await getApplianceCommandsByMacAddress(WASHER)).toBeUndefined();
    await store(WASHER, 'WD');
    expect(await getApplianceCommandsByMacAddress(WASHER)).toMatchObject({ startProgram: { [COTTON]: {} } });
  });
});

test('a database that another tab has locked is not used, and not tried again at once', async () => {
  await store(WASHER, 'WD');
  restart();
  const remove = vi.spyOn(databaseFile, 'remove');
  // This message doesn't match the pattern for damage, so the service must treat the database as
  // unavailable and keep the file.
  const open = vi.spyOn(databaseFile, 'open').mockRejectedValue(new Error('Another tab holds the database'));
  await expect(getApplianceCommandsByMacAddress(WASHER)).rejects.toThrow('Another tab');
  await expect(getApplianceCommandsByMacAddress(WASHER)).rejects.toThrow();
  // The second query fell within the pause of 30 seconds and was rejected with the remembered
  // error, without another attempt.
  expect(open).toHaveBeenCalledOnce();
  expect(remove).not.toHaveBeenCalled();

  vi.restoreAllMocks();
  // A minute later the pause is over, and the next query opens the file, which still has its data.
  vi.setSystemTime(Date.now() + 60_000);
  expect(await getApplianceCommandsByMacAddress(WASHER)).toMatchObject({ startProgram: { [COTTON]: {} } });
  vi.useRealTimers();
});

test('the last five searches are remembered, each once', async () => {
  // The searches start together, without waiting for one another, so their order relies on the
  // queue of the service.
  const search = (...texts: string[]) =>
    Promise.all(texts.map((programKey) => updateSearchedProgramsList({ macAddress: WASHER, programKey })));
  expect(await getSearchedProgramsList(WASHER)).toEqual([]);
  // The second "wool" changes nothing, and the second "jeans" moves behind "silk". That makes five
  // texts with "wool" as the oldest, which "quick" then pushes out.
  await search('wool', 'wool', 'jeans', 'eco', 'mixed', 'silk', 'jeans', 'quick');
  const labels = ['eco', 'mixed', 'silk', 'jeans', 'quick'].map((label) => ({ label }));
  expect(await getSearchedProgramsList(WASHER)).toEqual(labels);
  // Each appliance has its own list, so the fridge has none of these.
  expect(await getSearchedProgramsList(FRIDGE)).toEqual([]);
});
