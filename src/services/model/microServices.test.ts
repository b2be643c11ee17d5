/*
 * Checks which address a service gets from the environment. The settings are read once, while
 * `microServices` loads, so a test has to stub them first and import the module afterwards.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { env } from '@/app/core/rootConfig';

const served = async (services: object) => {
  vi.stubEnv('EXPO_PUBLIC_SERVICES', JSON.stringify(services));
  const { addressOf } = await import('./microServices');
  return addressOf;
};

// Without this, an import would return the module that still holds the services of the test
// before.
beforeEach(() => vi.resetModules());

test('services lie where the build says, and all others below the API’s address', async () => {
  const addressOf = await served({
    blog: 'https://cms.example',
    'pet/v3': 'pets/3/',
    utils: 'tools',
    commandsCached: 'https://cache.example/commands/',
  });
  // "pet/v3" is configured as a whole, so its version isn't appended again. For `utils` there is
  // just the name, so "tools" and "v2" give "tools/v2/". The entry for "commandsCached" doesn't
  // count unless `cached` is set.
  expect([
    addressOf({ service: 'blog' }),
    addressOf({ service: 'pet', version: 'v3' }),
    addressOf({ service: 'utils', version: 'v2' }),
    addressOf({ service: 'commands' }),
    addressOf({ service: 'commands', cached: true }),
    addressOf({ service: 'config', version: 'v1' }),
  ]).toEqual([
    'https://cms.example/',
    `${env.API_URL}pets/3/`,
    `${env.API_URL}tools/v2/`,
    `${env.API_URL}commands/`,
    'https://cache.example/commands/',
    `${env.API_URL}config/v1/`,
  ]);
});

test('a setting that a build server gives empty is a missing one, and an address may end with a slash', async () => {
  // `JSON.parse` would throw on an empty text, so empty services have to be read as "{}".
  for (const name of ['CLOUD_URL', 'MQTT_URL', 'SERVICES']) vi.stubEnv(`EXPO_PUBLIC_${name}`, '');
  vi.stubEnv('EXPO_PUBLIC_LINK_URL', 'https://links.example/');
  const { addressOf } = await import('./microServices');
  const { DeepLinkBaseUrl } = await import('@/app/frame/navigation/model/DeepLinkBaseUrl');

  expect(addressOf({ service: 'pet' })).toBe('http://127.0.0.1:4010/api/pet/');
  expect((await import('@/app/core/rootConfig')).env.MQTT_URL).toBe('ws://127.0.0.1:4010/mqtt');
  expect(DeepLinkBaseUrl.Web).toBe('https://links.example/');
});

test('pages on the hosts of the maker’s services get the person’s token, but not the search for places', async () => {
  // The result isn't needed: the call sets the services before `isOwnPage` is loaded.
  await served({ 'pet/v3': 'https://pets.example/v3', utils: 'tools', places: 'https://places.example' });
  const { isOwnPage } = await import('@/services/configuration/model/isOwnPage');
  // The path differs from the configured "/v3", as the host decides.
  expect(isOwnPage('https://pets.example/photos/1.jpg')).toBe(true);
  expect(isOwnPage('https://places.example/search')).toBe(false);
});
