import type { airPurifierEndpoints } from '../model/airPurifierEndpoints';
import type { DemoAnswers } from '../model/endpoint';
import { sampleIndoorHistory, sampleOutdoorAir } from './sampleAir';

/** The demo uses a date in May, so that there is pollen to show. */
const IN_MAY = new Date(2026, 4, 8);

export const airPurifierDemoAnswers: DemoAnswers<typeof airPurifierEndpoints> = {
  getAirQuality: () => ({ payload: sampleOutdoorAir(IN_MAY) }),
  getMonthlyIndoorHistory: (macAddress) => ({ payload: sampleIndoorHistory(macAddress) }),
};
