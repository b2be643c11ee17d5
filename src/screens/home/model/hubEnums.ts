/*
 * Defines the units and periods of water tracking, as values and as types of the same names.
 */
import { members } from '@/appliances/model/phases/members';

/** The values are also the labels. */
export const WaterTrackingUnit = { MILLILITER: 'ml', CENTILITRE: 'cl', LITER: 'l' } as const;
/**
 * Made of the values, so 'ml' fits and 'MILLILITER' does not.
 */
export type WaterTrackingUnit = (typeof WaterTrackingUnit)[keyof typeof WaterTrackingUnit];

export const WaterTrackingViewType = members('DAILY', 'WEEKLY', 'MONTHLY');
export type WaterTrackingViewType = keyof typeof WaterTrackingViewType;
