/*
 * Serves sample air data, outdoors by date and indoors by appliance, and stores allergy profiles
 * and dust levels. The replaced date and the set of appliances with a history live in the closure,
 * so they last as long as this feature and are shared by its requests.
 */
import { sampleIndoorHistory, sampleOutdoorAir } from '@/services/clients/sampleAir';
import { airPurifierEndpoints } from '@/services/model/airPurifierEndpoints';
import { configEndpoints } from '@/services/model/configEndpoints';
import { utilityEndpoints } from '@/services/model/utilityEndpoints';
import { kept, saved } from '../api/answers';
import { serve } from '../api/Client';
import type { Feature } from '../Feature';
import { Refusal } from '../http/Refusal';

export const feature: Feature = () => {
  /** Replaces the current date, so that tests can show pollen out of season. */
  let season: Date | undefined;
  // Filled when a lived-in home is furnished. Other appliances answer with an empty history.
  const withHistory = new Set<string>();
  return {
    clients: [
      serve('airPurifier', airPurifierEndpoints, {
        getAirQuality: () => ({ payload: sampleOutdoorAir(season ?? new Date()) }),
        getMonthlyIndoorHistory: ({ path: { macAddress = '' } }) => ({
          payload: withHistory.has(macAddress) ? sampleIndoorHistory(macAddress) : [],
        }),
      }),
      serve('endpoint', configEndpoints, {
        retrieveAllergicProfile: saved('payload', { allergic: false, pollens: [] }),
        setAllergicProfile: kept(),
      }),
      serve('commands', utilityEndpoints, { setDustLevel: kept() }),
    ],
    furnishAppliance({ macAddress }, { isLivedIn }) {
      if (isLivedIn) withHistory.add(macAddress);
    },
    controls: {
      'POST season'({ body: { month } }) {
        // Negating the whole range also refuses a missing month, since comparisons with undefined
        // are false.
        if (!(month >= 1 && month <= 12)) throw new Refusal(400, { message: 'A month is 1 to 12' });
        // Months count from 0 here, so 4 becomes April 15 of the current year.
        season = new Date(new Date().getFullYear(), month - 1, 15);
        return { month };
      },
    },
  };
};
