import { dateOf } from '@/app/core/dates';
import type { IndoorEntry } from '@/services/model/records/air';

export interface IndoorHistory {
  payload?: readonly IndoorEntry[];
}

export interface HistoryPoint {
  date: string;
  /** The air quality index of its first entry. */
  aqi: number;
  /** The highest value of its entries. */
  max: number;
  /** Seconds. */
  timestamp: number;
}

function pointOf({ day, aqi_value }: IndoorEntry): HistoryPoint {
  const aqi = Number.parseInt(String(aqi_value), 10);
  return { date: day, aqi, max: aqi, timestamp: Math.floor(dateOf(day).getTime() / 1000) };
}

/** For a week, the last seven entries. For a month, consecutive entries of the same day are combined into one point. */
export function historyPoints(history: IndoorHistory | undefined, choosedMonth: boolean): HistoryPoint[] {
  const entries = Array.isArray(history?.payload) ? history.payload.filter(Boolean).map(pointOf) : [];
  if (!choosedMonth) return entries.slice(-7);

  const points: HistoryPoint[] = [];
  for (const entry of entries) {
    const current = points.at(-1);
    if (current && current.date === entry.date) current.max = entry.max > current.max ? entry.max : current.max;
    else points.push(entry);
  }
  return points;
}
