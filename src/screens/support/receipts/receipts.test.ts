/*
 * Runs the receipts' logic against a test cloud, from the dispatched action to the state that
 * follows. It covers both the wallet's own receipts and the one kept with an appliance. Most steps
 * dispatch an action and then poll the store, as answers arrive later; checks without polling are
 * about what must hold at that very moment. Errors are ordered from the test cloud before the
 * action that is to meet them.
 */
import type { Action } from '@reduxjs/toolkit';
import { map } from 'rxjs';
import { expect, onTestFinished, test, vi } from 'vitest';
import { holdBack } from '../../../../cloud/test/holdBack';
import { withCloud } from '../../../../cloud/test/withCloud';
import { sendChange } from '@/app/frame/sendChange';
import { FileSystemService } from '@/app/frame/files/FileSystemService';
import { loadersSlice } from '@/app/frame/state/loadersSlice';
import { widgetsSlice } from '@/app/frame/widgets/state/widgetsSlice';
import { valueOnce } from '@/app/shell/test/drawOnce';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { outside } from '@/platform/files/outside';
import { UtilityMicroservice } from '@/services/clients/UtilityMicroservice';
import { ServiceName } from '@/services/model/storedFile';
import { PHOTO } from '@/services/test/operations';
import { useReceiptSources } from './files/useReceiptSources';
import { receiptsSlice } from './state/receiptsSlice';
import { isUsualCategory } from './wallet/categoryName';

vi.mock('expo-file-system', () => import('@/platform/files/test/phoneLibrary'));
vi.mock('@/platform/files/files', () => vi.importActual('@/platform/files/files.native'));
vi.mock('@/platform/files/transfers', () => vi.importActual('@/platform/files/transfers.native'));

const world = withCloud();
const { actions } = receiptsSlice;
const wallet = () => receiptsSlice.select(world.store.getState());
const send = (...all: Action[]) => all.forEach((action) => world.store.dispatch(action));
/**
 * Unlike `send`, this can be awaited: it gives true if the change went through and false if it
 * failed.
 */
const change = (action: Action) => world.store.dispatch(sendChange(action));
const soon = <Value>(read: () => Value) => expect.poll(read);
/**
 * Has to be awaited before the action is dispatched, or the request could overtake the order for
 * its failure.
 */
const failNext = (path: string, status = 400) => world.control('faults', { path, status });
const named = (name: string) => wallet().allReceipts?.find(({ receiptName }) => receiptName === name);

const receipt = { receiptName: 'Lawn mower', category: 'Garden' };
/**
 * One document and one photo, so that both kinds of content are uploaded.
 */
const mower = { receipt, files: [{ file: PHOTO, isPdf: true }, { file: PHOTO }] };

test('a receipt is saved with its files, changed, and outlives its category', async () => {
  expect(await change(actions.addReceiptInWallet(mower))).toBe(true);
  await soon(() => named('Lawn mower')?.imgs).toHaveLength(2);
  // The progress has to be cleared after the upload, or the wallet would seem to be still sending.
  expect(wallet().sentShare).toBeUndefined();
  // "Garden" isn't among the usual categories, so it can only have come with the new receipt.
  expect(wallet().allCategories.filter((category) => !isUsualCategory(category))).toEqual(['Garden']);
  const { uuid, imgs = [] } = named('Lawn mower')!;

  send(...imgs.map(({ key }) => appliancesSlice.actions.downloadGenericFiles({ key })));
  await soon(() => wallet().downloadedFileUrls).toHaveLength(2);

  // The first file has a key and is passed on as it is; the second has to be uploaded. The first
  // of the old files is left out and so dropped.
  const files = [imgs[1]!, { file: PHOTO }];
  send(actions.updateSingleReceiptWallet({ uuid, receiptName: 'Mower', files }));
  await soon(() => named('Mower')).toBeDefined();
  await soon(() => wallet().selectedReceipt).toMatchObject({ uuid, receiptName: 'Mower', category: 'Garden' });
  const [kept, added] = wallet().selectedReceipt!.imgs!;
  // The kept file has its former key, while the added one has a key that wasn't there before.
  expect(kept).toEqual(imgs[1]);
  expect(imgs).not.toContainEqual(added);

  // The former receipt is gone, so that no further change starts from it.
  expect(await change(actions.updateSingleReceiptWallet({ uuid, receiptName: 'Mower' }))).toBe(true);
  // Read without polling, since the reload that follows the change fills it again.
  expect(wallet().selectedReceipt).toBeUndefined();

  send(actions.deleteCategoryWallet('Garden'));
  await soon(() => named('Mower')?.category).toBe('Other');
  expect(wallet().allCategories).not.toContain('Garden');
  // Also if its confirmation is lost.
  await world.control('faults', { path: uuid, isChange: true, answer: 'cut' });
  send(actions.deleteSingleReceiptWallet({ uuid }));
  // Passes only if the list is brought up to date even though no answer to the deletion came.
  await soon(() => named('Mower')).toBeUndefined();
  send(appliancesSlice.actions.setHttpError(false));
});

test('when a file is refused no receipt is saved, and the draft stays', async () => {
  await failNext('file-upload');
  send(actions.updateTmpReceipt(receipt));
  expect(await change(actions.addReceiptInWallet(mower))).toBe(false);
  // Asks the cloud anew, so that a receipt saved in spite of the refused file would show up here.
  send(actions.getReceiptsInWallet());
  await soon(() => wallet().isListLoading).toBe(false);
  expect(named('Lawn mower')).toBeUndefined();
  expect(wallet().tmpReceipt).toEqual(receipt);

  // The page tells that itself. A deletion has no page left to do so.
  const isToastDue = () => appliancesSlice.selectors.getHttpError(world.store.getState());
  // Adding a receipt has no `onFailure` of its own, whereas deleting one sets this flag through
  // `tellFailure`.
  expect(isToastDue()).toBe(false);
  await failNext('configuration/receipt');
  send(actions.deleteSingleReceiptWallet({ uuid: 'washer-dryer' }));
  await soon(isToastDue).toBe(true);
});

// The second row has 900 spaces before the PDF's mark, which must be found all the same.
test.each([
  ['a PDF', '%PDF-1.4 …', true],
  ['one with bytes before it', `${' '.repeat(900)}%PDF-1.4`, true],
  ['an empty file', '', false],
  ['a renamed picture', '\xFF\xD8\xFF', false],
])('of documents only a PDF is taken as a receipt: %s', async (_, content, isTaken) => {
  const { appDirs, writeFile } = FileSystemService.getInstance();
  const uri = `${appDirs.CacheDir}picked/receipt.pdf`;
  await writeFile(uri, content);
  // Name, type and size are the same for each row, so the content alone can make the difference.
  vi.spyOn(outside, 'pick').mockResolvedValueOnce({ uri, name: 'receipt.pdf', mimeType: 'application/pdf', size: 9 });
  send(appliancesSlice.actions.setHttpError(false));
  expect(!!(await valueOnce(world.store, useReceiptSources).pickDocument())).toBe(isTaken);
  // A refused document has to be told, and an accepted one must not be. That is why the flag was
  // cleared before.
  expect(appliancesSlice.selectors.getHttpError(world.store.getState())).toBe(!isTaken);
});

test('of two changes in a row each gets its own answer, and a receipt may lack nearly all', async () => {
  // A category left blank comes back as "Other", and a date that is no day comes back as
  // undefined.
  const odd = { receiptName: 'Odd', category: '', purchaseDate: 'soon' };
  await failNext('file-upload');
  // Both are dispatched before either is awaited. The first has no files and so doesn't meet the
  // upload's error; the second does, which gives true and false in this order.
  const changes = [{ receipt: odd, files: [] }, mower].map((added) => change(actions.addReceiptInWallet(added)));
  expect(await Promise.all(changes)).toEqual([true, false]);
  await soon(() => named('Odd')).toMatchObject({ category: 'Other', purchaseDate: undefined, imgs: [] });
});

test('a failed load turns its loader off and leaves the wallet as it was', async () => {
  // A load left over from before would otherwise be part of the state that is compared below.
  await soon(() => wallet().isListLoading).toBe(false);
  const before = wallet();
  await failNext('configuration/receipt');
  send(actions.getReceiptsInWallet());
  // The comparison includes the loader, which is on after the dispatch, so it holds once the load
  // has ended without changing the rest.
  await soon(wallet).toEqual(before);
  send(actions.getSingleReceiptInWallet('none'));
  // The loader has to be on as soon as the action is dispatched, before any answer.
  expect(wallet().isSingleLoading).toBe(true);
  await soon(wallet).toEqual(before);
});

test('of two receipts opened quickly the second one shows', async () => {
  // Both go out in the same turn, so the first is still under way when the second starts. Its
  // answer must not end up as the selected receipt.
  send(actions.getSingleReceiptInWallet('headphones'), actions.getSingleReceiptInWallet('coffee-grinder'));
  await soon(() => wallet().isSingleLoading).toBe(false);
  expect(wallet().selectedReceipt?.uuid).toBe('coffee-grinder');
});

/**
 * Looks the appliance up at each call, so that polling sees its latest state.
 */
const hob = () => world.applianceOf('HO');
/**
 * Undefined while no file is known for the appliance, and null once it is known to have none.
 */
const fileOf = (mac: string) => widgetsSlice.selectors.getVirtualWallet(world.store.getState())[mac];

test('an appliance keeps its receipt only when the cloud has taken it', async () => {
  const { macAddress } = hob();
  const upload = { macAddress, serviceName: ServiceName.RECEIPTS, file: PHOTO };
  await failNext('file-upload');
  expect(await change(appliancesSlice.actions.uploadFile(upload))).toBe(false);
  // An appliance's receipt tells a failed upload through this flag, unlike a new receipt in the
  // wallet.
  expect(appliancesSlice.selectors.getHttpError(world.store.getState())).toBe(true);
  expect(hob().receiptPhotoFilename).toBeUndefined();

  // Where the file lies is asked for afterwards, as the answer may not tell.
  const { updloadGenericFile } = UtilityMicroservice;
  // The real upload still runs, as the function was taken before it was replaced. Its answer is
  // then swapped for one without a key, so the file has to be looked up.
  vi.spyOn(UtilityMicroservice, 'updloadGenericFile').mockImplementationOnce((file) =>
    updloadGenericFile(file).pipe(map((answer) => answer && ({ isStored: true } as never))),
  );
  send(appliancesSlice.actions.uploadFile(upload));
  await soon(() => fileOf(macAddress)?.file).toMatch(/^JVBERi/);
  await soon(() => hob().receiptPhotoFilename).toMatch(/^\d\d-\d\d-\d{4}_\S+\.JPEG$/);

  // Built only now, as the key is known once the file has arrived in the store.
  const deletion = widgetsSlice.actions.deleteVirtualWalletFile({ macAddress, key: fileOf(macAddress)!.key });
  // It may be there all the same.
  await failNext('files', 404);
  // A 404 counts as deleted, so the change succeeds. The wallet is read again afterwards, and the
  // file that the cloud still has reappears.
  expect(await change(deletion)).toBe(true);
  await soon(() => fileOf(macAddress)?.file).toMatch(/^JVBERi/);
  send(deletion);
  await soon(() => fileOf(macAddress)).toBeNull();
  // The appliance's file name has to go too, as it marks that there is a receipt.
  await soon(() => hob().receiptPhotoFilename).toBe('');
});

test('an appliance’s receipt that the cloud doesn’t have can be added again; any other failure is told', async () => {
  const { macAddress } = hob();
  const hasFailed = () => widgetsSlice.selectors.hasWalletFailed(world.store.getState(), macAddress);
  const ask = widgetsSlice.actions.retrieveApplianceReceipts(macAddress);
  send(appliancesSlice.actions.updateAppliance({ macAddress, receiptPhotoFilename: 'Hood.JPEG' }));
  await failNext('file-download', 500);
  // Begins with an older file in the store, to show that a failed request doesn't leave it there
  // as if it were current.
  send(widgetsSlice.actions.storeApplianceVirtualWallet({ macAddress, key: 'replaced', file: '' }), ask);
  await soon(hasFailed).toBe(true);
  expect(fileOf(macAddress)).toBeUndefined();
  // Here 404 means that there is no receipt: the file name is emptied and no failure is told, so
  // one can be added again.
  await failNext('file-download', 404);
  send(ask);
  // Asking again clears the former failure at once, before the answer.
  expect(hasFailed()).toBe(false);
  await soon(() => hob().receiptPhotoFilename).toBe('');
  expect(hasFailed()).toBe(false);
});

test('an appliance’s receipt is read also without its envelope, and a failure isn’t taken for no receipt', async () => {
  const { macAddress } = hob();
  const { fetch: request } = globalThis;
  const ask = (body: object) => {
    // Replaces the answer to the file's download alone; other requests go to the `fetch` that was
    // taken before.
    vi.spyOn(globalThis, 'fetch').mockImplementation(async (address, options) =>
      typeof address === 'string' && address.includes('file-download')
        ? Response.json(body)
        : request(address, options),
    );
    send(widgetsSlice.actions.retrieveApplianceReceipts(macAddress));
  };
  onTestFinished(() => void vi.restoreAllMocks());
  send(appliancesSlice.actions.updateAppliance({ macAddress, receiptPhotoFilename: 'Hood.JPEG' }));
  // Both answers arrive with status 200 but without a file's content. The file name must stay, or
  // a receipt that exists would seem to be missing.
  for (const body of [{ message: 'Busy' }, { payload: { url: 'https://a.b/c' } }]) {
    ask(body);
    await soon(() => widgetsSlice.selectors.hasWalletFailed(world.store.getState(), macAddress)).toBe(true);
    expect(hob().receiptPhotoFilename).toBe('Hood.JPEG');
  }
  // The bytes 255 and 0 are `/wA=` in Base64, so the content is converted from a list of numbers.
  ask({ Key: 'hood', Body: { data: [255, 0] } });
  await soon(() => fileOf(macAddress)).toEqual({ key: 'hood', file: '/wA=' });
});

test('the warranty and the day of purchase stay as they were changed while the appliances were being read', async () => {
  const { macAddress, extendedWarranty = 0 } = hob();
  const isReading = () => loadersSlice.selectors.getLoader(world.store.getState(), 'retrieveAppliances');
  const { answered, release } = holdBack('GET commands/appliance');
  send(appliancesSlice.actions.retrieveAppliances());
  // By now the cloud has answered with the old values, but the answer is held back, so the change
  // below is newer than the list.
  await vi.waitFor(() => expect(answered).toHaveBeenCalledOnce());
  // One year more than before, so that the chosen warranty surely differs from the one in the held
  // answer.
  const chosen = { extendedWarranty: extendedWarranty + 1, purchaseDate: '2026-01-02' };
  send(appliancesSlice.actions.updateApplianceParameters({ macAddress, ...chosen }));
  await soon(hob).toMatchObject(chosen);
  release();
  await soon(isReading).toBe(false);
  // The late list must not overwrite what was changed while it was on its way.
  expect(hob()).toMatchObject(chosen);
});
