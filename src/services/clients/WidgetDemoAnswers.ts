/*
 * Answers the demo's requests for water tracking. Both share the days in `DemoWater`, so a stored
 * drink shows up in the next report. The instance is fetched on each call, because it doesn't
 * outlive the demo.
 */
import { Service } from '@/app/core/Service';
import type { DemoAnswers } from '../model/endpoint';
import type { widgetEndpoints } from '../model/widgetEndpoints';
import { changedToday, sampleWater, waterReport } from './sampleWater';

/** The drinks of the demo, which are deleted at its end. */
class DemoWater extends Service {
  days = sampleWater();
}

export const widgetDemoAnswers: DemoAnswers<typeof widgetEndpoints> = {
  storeWaterTrackingData(change) {
    const water = DemoWater.getInstance();
    const today = changedToday(water.days, change);
    // Replaces today's entry, if there is one, so that each date occurs once.
    water.days = [...water.days.filter(({ date }) => date !== today.date), today];
    return { payload: today };
  },
  retrieveWaterTrackingReport: ({ startDate, endDate }) =>
    waterReport(DemoWater.getInstance().days, startDate, endDate),
};
