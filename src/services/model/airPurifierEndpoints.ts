import { endpoints, type Body } from './endpoint';
import type { AirQuality, IndoorEntry } from './records/air';
import { get, inDemo } from './rows';

/** The air outside and inside. */
export const airPurifierEndpoints = endpoints({
  getAirQuality: get<(macAddress: string) => Body<AirQuality>>('air-quality/:macAddress', inDemo),
  getMonthlyIndoorHistory: get<(macAddress: string) => Body<IndoorEntry[]>>('indoor-history/:macAddress', inDemo),
});
