import { widgetEndpoints, type WaterTrackingDay } from '@/services/model/widgetEndpoints';
import { above } from '../api/answers';
import { serve } from '../api/Client';
import type { Handlers } from '../api/Handlers';
import type { Feature } from '../Feature';

const today = () => new Date().toISOString().slice(0, 10);

const handlers: Handlers<typeof widgetEndpoints> = {
  storeWaterTrackingData({ person, address, body }) {
    const day = `${above(address)}/${today()}`;
    const { goal = 2000, amount = 0 } = (person.records.read(day) ?? {}) as Partial<WaterTrackingDay>;
    const changed = { goal: body.goal ?? goal, amount: body.quantity ?? amount, date: today() };
    return { payload: person.records.replace(day, changed) };
  },
  retrieveWaterTrackingReport({ person, address, query: { startDate = '', endDate = '' } }) {
    const days = person.records.list(address) as WaterTrackingDay[];
    return {
      result: days.filter(({ date }) => date >= startDate && date <= endDate),
      existPreviousData: days.some(({ date }) => date < startDate),
    };
  },
};

export const feature: Feature = () => ({ clients: [serve('widget', widgetEndpoints, handlers)] });
