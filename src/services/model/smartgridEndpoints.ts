/*
 * Reads and stores an appliance's smart-grid options, sends schedule commands, and links or
 * unlinks an energy provider. The options may come back as an empty record, but not as null.
 * Providers without a non-empty `name` are left out of their list, and a list in which none has a
 * name doesn't fit.
 */
import type { SmartGridOptions, SmartSolar, TariffHour } from '../configuration/model/Configuration';
import type { ScheduleCommandRequest, SmartGridRequest } from '../configuration/model/requests';
import { endpoints, type Body } from './endpoint';
import { aList, aRecord, get, inDemo, post, put, remove, type Done } from './rows';
import { text } from './shape';

/** Energy providers, and appliances that start when energy is cheap or home-made. */
export const smartgridEndpoints = endpoints({
  retrieveSmartGridOptions: get<(of: SmartGridRequest) => Body<SmartGridOptions>>(
    'options/:macAddress',
    aRecord,
    inDemo,
  ),
  setScheduleCommandOptions: put<(options: SmartGridOptions) => Done>('options/:macAddress', inDemo, {
    // The default request would take `macAddress` out of the body to fill the path; here the body
    // keeps it too.
    request: (options) => ({ path: { macAddress: options.macAddress }, body: options }),
  }),
  setScheduleCommand: post<(command: ScheduleCommandRequest) => Done>('schedule', inDemo),

  retrieveSmartSolar: get<() => Body<SmartSolar>>('providers', inDemo, {
    holds: { payload: { providers: [{ name: text }] } },
  }),
  saveLinkedEnergyProvider: post<(providerName: string) => Done>('providers/:providerName'),
  unlinkEnergyProvider: remove('providers', inDemo),
  retrieveEnergyProviderLinkLogin: get<(providerName: string) => { result?: { link: string } }>(
    'providers/:providerName/login',
  ),
  retrieveEnergyProviderUserContracts: get<(providerName: string) => { result?: { data: unknown[] } }>(
    'providers/:providerName/contracts',
  ),
  retrieveEnergyTariff: get<() => Body<TariffHour[]>>('tariff', inDemo, aList),
});
