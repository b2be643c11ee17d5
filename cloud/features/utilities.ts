/*
 * Answers the utility commands from the person's records, with the demo's answers handed to the
 * server besides.
 */
import { utilityDemoAnswers } from '@/services/clients/UtilityDemoAnswers';
import { utilityEndpoints } from '@/services/model/utilityEndpoints';
import { kept, saved } from '../api/answers';
import { serve } from '../api/Client';
import type { Handlers } from '../api/Handlers';
import type { Feature } from '../Feature';

const handlers: Handlers<typeof utilityEndpoints> = {
  retrieveFamilyRef: saved(''),
  setFamilySizeRef: kept(),
  // Profiles are kept per appliance: the address from the query is appended to that of the call.
  // An unknown one gives an empty object.
  retrieveProfileRef: ({ person, address, query }) =>
    (person.records.read(`${address}/${query.macAddress}`) ?? {}) as object,
  // Both modes are undefined until something is stored under weather.
  retrieveProactiveTemperatureModes({ person, address }) {
    const { weather = {} } = (person.records.read(address) ?? {}) as { weather?: Record<string, boolean> };
    return { weatherEnabled: weather.enabled, weatherManual: weather.manual };
  },
  saveProactiveTemperatureWeatherMode: ({ person, address, body }) => ({
    payload: person.records.replace(address, body.proactiveModes),
  }),
};

export const feature: Feature = () => ({
  clients: [serve('commands', utilityEndpoints, handlers, utilityDemoAnswers)],
});
