/*
 * Runs the upload against a local cloud, from the dispatched action to the stored file and the
 * message that the person sees. The first test also sends files by itself, to show which folder
 * and keys the storage accepts; the second makes the upload fail.
 */
import { throwError } from 'rxjs';
import { expect, test, vi } from 'vitest';
import { withCloud } from '../../cloud/test/withCloud';
import { DeveloperCredentialsProvider } from '@/account/session/DeveloperCredentialsProvider';
import { env } from '@/app/core/rootConfig';
import { logger } from '@/app/core/logger';
import { notificationsSlice } from '@/notifications/state/notificationsSlice';
import { UtilityMicroservice } from './clients/UtilityMicroservice';
import { exchange } from './exchange';
import { signRequest, type StorageKeys } from './signRequest';
import { utilsSlice } from './state/utilsSlice';

const world = withCloud();
const files = async () => Object.entries(await world.control<Record<string, string>>('files'));

const lastToast = () => notificationsSlice.select(world.store.getState()).notices.at(-1)?.message;

/**
 * Signs and sends a small file with the given path and keys, bypassing sendLogFile, which has no
 * parameter for either.
 */
const put = async (path: string, keys: StorageKeys) => {
  const url = new URL(`${env.LOGS_URL}/${path}`);
  const headers = await signRequest({ method: 'PUT', url, headers: {}, body: 'x', region: 'local', keys });
  return exchange({ method: 'PUT', baseURL: url.href, url: '', headers, data: 'x', timeout: 1000 });
};

test('a log is uploaded to the person’s own folder, and nobody can write into another', async () => {
  logger.log('Where it went wrong: über Nacht', { token: 'secret-1' });
  world.store.dispatch(utilsSlice.actions.sendLogsFile(false));
  await vi.waitFor(async () => expect(await files()).toHaveLength(1));
  await vi.waitFor(() => expect(lastToast()).toBe('PROFILE.LOG_SENT'));
  const [[name, text]] = (await files()) as [[string, string]];
  // The \1 repeats the folder's name, so the file's name must contain the same id as the folder it
  // is in.
  expect(name).toMatch(/\/logs\/(\w+)\/kuv-\1-\w+\.log$/);
  expect(text).toContain('Where it went wrong: über Nacht');
  expect(text).not.toContain('secret-1');

  const { credentials } = (await DeveloperCredentialsProvider.getInstance().getCredentialsAndIdentityId())!;
  // For a name such as '/store/logs/p7/kuv-p7-x.log', parts 2 and 3 are 'logs' and 'p7', which
  // gives 'logs/p7'.
  const own = name.split('/').slice(2, 4).join('/');
  await put(`${own}/second.log`, credentials);
  await expect(put('logs/somebody/x.log', credentials)).rejects.toMatchObject({ response: { status: 403 } });
  await expect(put(`${own}/x.log`, { ...credentials, secretAccessKey: 'guessed' })).rejects.toMatchObject({
    response: { status: 403 },
  });
  // The log and second.log; the two refused uploads have left nothing behind.
  expect(await files()).toHaveLength(2);
});

test('a log that stays here is not called sent', async () => {
  // Fails one call only, so the action still runs through its real error handling.
  vi.spyOn(UtilityMicroservice, 'sendLogFile').mockReturnValueOnce(throwError(() => new Error('Offline')));
  world.store.dispatch(utilsSlice.actions.sendLogsFile(false));
  await vi.waitFor(() => expect(lastToast()).toBe('NOTICES.CENTRE.NOT_CHANGED'));
});
