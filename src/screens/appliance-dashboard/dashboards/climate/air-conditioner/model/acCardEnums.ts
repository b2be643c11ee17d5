/*
 * Names the settings that a card can show, and links each dashboard tab to its number in both
 * directions.
 */
import { members } from '@/appliances/model/phases/members';

export const CardItems = members(
  'TEMPERATURE',
  'WIND_SPEED',
  'HORIZONTAL_SWING',
  'VERTICAL_SWING',
  'SILENT',
  'NIGHT_MODE',
  'RAPID_MODE',
  'CAC_BLADES',
  'ECO_MODE',
  'PRECISE_DEHUMIDIFICATION',
  'RAC_CASSETTE_FAN_DIRECTION',
);
export type CardItems = keyof typeof CardItems;

/** The tabs of the dashboard. */
export const DashboardContents = {
  indoor: 0,
  outdoor: 1,
  holiday: 2,
  0: 'indoor',
  1: 'outdoor',
  2: 'holiday',
} as const;
/**
 * Keeps the number keys alone, so the type is 0, 1 or 2.
 */
export type DashboardContents = Extract<keyof typeof DashboardContents, number>;
