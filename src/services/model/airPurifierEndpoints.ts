import { endpoints, type Body } from './endpoint';
import type { AirQuality, IndoorEntry } from './records/air';
import { aList, aRecord, get, inDemo } from './rows';

/** The air outside and inside. */
export const airPurifierEndpoints = endpoints({
  getAirQuality: get<(macAddress: string) => Body<AirQuality>>('air-quality/:macAddress', aRecord, inDemo),
  getMonthlyIndoorHistory: get<(macAddress: string) => Body<IndoorEntry[]>>(
    'indoor-history/:macAddress',
    aList,
    inDemo,
  ),
});
