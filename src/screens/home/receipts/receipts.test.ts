/*
 * Runs the receipts slice and its epics against a test cloud, by dispatching to the real store and
 * polling the wallet. The tests cover a receipt's whole life, a refused upload and failed reads.
 * They share one store, so the last one compares with a snapshot instead of the initial state.
 */
import type { Action } from '@reduxjs/toolkit';
import { expect, test, vi } from 'vitest';
import { withCloud } from '../../../../cloud/test/withCloud';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { PHOTO } from '@/services/test/operations';
import { receiptsSlice } from './state/receiptsSlice';

// Hoisted by Vitest above the imports, so that uploads read through the native file modules.
vi.mock('expo-file-system', () => import('@/platform/files/test/phoneLibrary'));
vi.mock('@/platform/files/files', () => vi.importActual('@/platform/files/files.native'));
vi.mock('@/platform/files/transfers', () => vi.importActual('@/platform/files/transfers.native'));

const world = withCloud();
const { actions } = receiptsSlice;
const wallet = () => receiptsSlice.select(world.store.getState());
const send = (...all: Action[]) => all.forEach((action) => world.store.dispatch(action));
const soon = <Value>(read: () => Value) => expect.poll(read, { timeout: 5000 });
const failNext = (path: string) =>
  fetch(`${world.cloud.url}/control/faults`, { method: 'POST', body: JSON.stringify({ path, status: 400 }) });
const named = (name: string) => wallet().allReceipts.find(({ receiptName }) => receiptName === name);

const receipt = { receiptName: 'Lawn mower', category: 'Garden' };
/**
 * One document and one photo, hence the two `imgs` expected below.
 */
const mower = { receipt, files: [{ file: PHOTO, isPdf: true }, { file: PHOTO }] };

test('a receipt is saved with its files, renamed, and goes with its category', { timeout: 20_000 }, async () => {
  send(actions.updateTmpReceipt(receipt), actions.addReceiptInWallet(mower));
  await soon(() => named('Lawn mower')?.imgs).toHaveLength(2);
  expect(wallet().allCategories).toContain('Garden');
  expect(wallet().tmpReceipt).toBeUndefined();
  const { uuid, imgs = [] } = named('Lawn mower')!;

  // Sent back to back, to show that neither download displaces the other.
  send(...imgs.map(({ key }) => appliancesSlice.actions.downloadGenericFiles({ key })));
  await soon(() => wallet().downloadedFileUrls).toHaveLength(2);

  send(actions.updateSingleReceiptWallet({ uuid, receiptName: 'Mower' }));
  await soon(() => named('Mower')).toBeDefined();
  // Only the name was sent, yet the category is still there.
  expect(wallet().selectedReceipt).toMatchObject({ uuid, receiptName: 'Mower', category: 'Garden' });

  send(actions.deleteCategoryWallet('Garden'));
  await soon(() => named('Mower')).toBeUndefined();
  expect(wallet().allCategories).not.toContain('Garden');
});

test('when a file is refused no receipt is saved, and the draft stays', async () => {
  // The fault hits the upload, which comes before the saving of the receipt.
  await failNext('file-upload');
  send(actions.updateTmpReceipt(receipt), actions.addReceiptInWallet(mower));
  await soon(() => wallet().isSingleLoading).toBe(false);
  // Reads the list again, to show that the service has no such receipt either.
  send(actions.getReceiptsInWallet());
  await soon(() => wallet().isListLoading).toBe(false);
  expect(named('Lawn mower')).toBeUndefined();
  expect(wallet().tmpReceipt).toEqual(receipt);
});

test('a failed load turns its loader off and leaves the wallet as it was', async () => {
  const before = wallet();
  await failNext('configuration/receipt');
  send(actions.getReceiptsInWallet());
  // The snapshot includes the loader flags, so the two are equal only once the loader is off.
  await soon(wallet).toEqual(before);
  send(actions.getSingleReceiptInWallet('none'));
  // Proves that the loader was on, or the comparison below could pass before anything happened.
  expect(wallet().isSingleLoading).toBe(true);
  await soon(wallet).toEqual(before);
});
