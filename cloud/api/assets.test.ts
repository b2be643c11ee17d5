/*
 * Checks that an address taken from the asset catalogue can be fetched and parsed as an animation,
 * and that addresses leading out of the folders, or to no file, are refused.
 */
import { expect, test } from 'vitest';
import type { Assets } from '@/services/configuration/model/Configuration';
import { assetTree, serveAssets } from './assets';

const serve = (address: string) => serveAssets({ address, headers: {} } as Parameters<typeof serveAssets>[0]);

test('the catalogue names animations that are there', async () => {
  const { DS } = assetTree('http://cloud') as { DS: { ICON_WORKING_APPLIANCE: Record<string, Assets> } };
  const address = DS.ICON_WORKING_APPLIANCE.WM!.assetPath!.replace('http://cloud/', '');
  const { body } = (await serve(address)) as { body: Buffer };
  expect(JSON.parse(body.toString())).toHaveProperty('layers');
});

// The first two climb out of the asset folders. The call is wrapped because the refusal is thrown
// at once, not through a promise.
test.each(['assets/../../package.json', 'assets/../../tsconfig.json', 'assets/nothing.json'])(
  '%s is refused',
  (address) => {
    expect(() => serve(address)).toThrow('404');
  },
);
