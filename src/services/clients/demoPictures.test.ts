/*
 * Collects picture and film addresses from serialised demo answers and compares them with the
 * table of packaged pictures. Searching the JSON text finds an address at any depth, so the tests
 * don't depend on how the answers are nested.
 */
import { expect, test } from 'vitest';
import { packaged } from '@/generated/pictures/packaged';
import { packagedName } from '@/media/pictures/model/contentPicture';
import { cameraDemoAnswers } from './camera/cameraDemoAnswers';
import { configDemoAnswers } from './ConfigDemoAnswers';
import { hintsTipsDemoAnswers } from './HintsTipsDemoAnswers';
import { receiptSamples } from './receiptSamples';
import { cookbook } from './recipes/cookbook';

test('every picture that the demo’s hints and recipes name comes with the app', () => {
  const { retrieveHints, retrieveHintsCategory } = hintsTipsDemoAnswers;
  const answers = ['AC', 'OV', 'MW'].flatMap((applianceType) => [
    retrieveHints?.({ applianceType }),
    retrieveHintsCategory?.({ applianceType }),
  ]);
  const addresses = JSON.stringify([answers, cookbook]).match(/images\/[^"]+/g) ?? [];

  // An answer that is missing contributes no addresses and no error, so this minimum is what
  // notices when the search comes back nearly empty.
  expect(addresses.length).toBeGreaterThan(10);
  expect(addresses.filter((address) => !packaged[packagedName(address) ?? ''])).toEqual([]);
});

test('the demo’s receipts and timelapses come with the app, as there may be no network', () => {
  const receipts = receiptSamples().map(({ uuid }) => configDemoAnswers.getSingleReceiptWallet?.(uuid!));
  const answers = JSON.stringify([cameraDemoAnswers.retrieveTimelapses?.({ macAddress: 'oven' }), receipts]);
  const addresses = [...answers.matchAll(/"(?:url|thumbnail_src|video_src)":"([^"]+)"/g)].map(
    ([, address]) => address!,
  );
  expect(addresses.length).toBeGreaterThan(6);
  // Films are recognised by the start of their address alone; anything else has to have an entry
  // in the picture table.
  const isPackaged = (address: string) => address.startsWith('films/') || !!packaged[packagedName(address) ?? ''];
  expect(addresses.filter((address) => !isPackaged(address))).toEqual([]);
});
