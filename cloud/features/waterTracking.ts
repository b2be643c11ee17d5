/*
 * Stores how much water a person has drunk, one record per day, and reports on a span of days. The
 * sample module works out both the changed day and the report; this code only loads and saves.
 */
import { changedToday, sampleWater, waterReport } from '@/services/clients/sampleWater';
import { widgetEndpoints, type WaterTrackingDay } from '@/services/model/widgetEndpoints';
import type { Person } from '../accounts/Person';
import { serve } from '../api/Client';
import type { Handlers } from '../api/Handlers';
import type { Feature } from '../Feature';

const DAYS = 'api/widget/water-tracking';

const daysOf = ({ records }: Person) => records.list(DAYS) as WaterTrackingDay[];
/**
 * The date is part of the address, so saving a day again replaces it instead of adding a second
 * one.
 */
const keep = ({ records }: Person, day: WaterTrackingDay) => records.replace(`${DAYS}/${day.date}`, day);

const handlers: Handlers<typeof widgetEndpoints> = {
  storeWaterTrackingData: ({ person, body }) => ({ payload: keep(person, changedToday(daysOf(person), body)) }),
  retrieveWaterTrackingReport: ({ person, query: { startDate = '', endDate = '' } }) =>
    waterReport(daysOf(person), startDate, endDate),
};

export const feature: Feature = () => ({
  clients: [serve('widget', widgetEndpoints, handlers)],
  furnishHome({ person, isLivedIn }) {
    if (isLivedIn) for (const day of sampleWater()) keep(person, day);
  },
});
