import { endpoints } from './endpoint';
import { get, post, type Done } from './rows';
import { maybe, text } from './shape';

/** Millilitres; the date is "YYYY-MM-DD". */
export interface WaterTrackingDay {
  date: string;
  goal: number;
  amount: number;
}

/** All three are required: the next drink is added to this amount, and the sum overwrites the stored day. */
const aDay = { date: text, goal: Number.isFinite, amount: Number.isFinite };

/** How much water the person drinks. */
export const widgetEndpoints = endpoints({
  storeWaterTrackingData: post<(water: { goal: number } | { quantity: number }) => Done>('water-tracking/drink-water', {
    drops: 'water-tracking',
    sets: true,
    demo: 'atOnce',
  }),
  retrieveWaterTrackingReport: get<
    (of: { view: string; startDate: string; endDate: string }) => {
      result?: WaterTrackingDay[];
      existPreviousData: boolean;
    }
  >('water-tracking', { demo: 'atOnce', holds: { result: maybe([aDay]) } }),
});
