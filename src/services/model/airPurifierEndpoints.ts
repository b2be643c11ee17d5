import { endpoints, type Body } from './endpoint';
import { get, inDemo } from './rows';

/** The air outside and inside. */
export const airPurifierEndpoints = endpoints({
  getAirQuality: get<(macAddress: string) => Body<AirQuality>>('air-quality/:macAddress', inDemo),
  getMonthlyIndoorHistory: get<(macAddress: string) => Body<{ day: string; aqi_value: number }[]>>(
    'indoor-history/:macAddress',
    inDemo,
  ),
});

interface AirQuality {
  livePollution: { values: Record<string, { aqi: number }> };
  livePollen: { values: Record<string, { value_gpm: number }> };
}
