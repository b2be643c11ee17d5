/*
 * Answers the smartgrid service's calls in the demo with fixed options, two providers and a price
 * for each hour of the day.
 */
import type { TariffHour } from '../configuration/model/Configuration';
import { EnergyProviderCategory, ProviderType, ToggleFeature } from '../configuration/model/configEnums';
import type { DemoAnswers } from '../model/endpoint';
import type { smartgridEndpoints } from '../model/smartgridEndpoints';

/** The price levels of energy, which is cheapest around noon and at night. */
const levels = [
  { cluster: 1, color: '#3E9B5F', colorLabel: 'green', PUN: '0.09' },
  { cluster: 2, color: '#E3A11B', colorLabel: 'yellow', PUN: '0.14' },
  { cluster: 3, color: '#C8452F', colorLabel: 'red', PUN: '0.21' },
] as const;
/**
 * One digit per hour from 0 to 23, which gives the cluster. Hour 7 has the digit 3, so it takes
 * levels[2], red at 0.21. The digits must stay between 1 and 3, and the string 24 long.
 */
export const demoTariff = Array.from('111112333211111223333211', (level, hour): TariffHour => ({
  hour,
  ...levels[Number(level) - 1]!,
}));

export const smartgridDemoAnswers: DemoAnswers<typeof smartgridEndpoints> = {
  retrieveSmartGridOptions: ({ macAddress, provider }) => ({
    payload: {
      macAddress,
      provider,
      toggleFeature: ToggleFeature.DISABLE,
      startAfter: '00:00',
      startBefore: '23:59',
    },
  }),
  // The count is written by hand and must match the number of providers.
  retrieveSmartSolar: () => ({
    payload: {
      count: 2,
      providers: [
        { name: ProviderType.EDISON, category: EnergyProviderCategory.SMARTSOLAR },
        { name: ProviderType.OCTOPUS, category: EnergyProviderCategory.SMARTTARIFF },
      ],
    },
  }),
  retrieveEnergyTariff: () => ({ payload: demoTariff }),
};
