/*
 * Defines the two steps as numbers from 0, and where each direction leads, whatever the current
 * step is.
 */
import { members } from '@/appliances/model/phases/members';

export const STEPS = { FOOD_CATEGORY_LIST: 0, BEST_POSITION: 1 } as const;
export type STEPS = (typeof STEPS)[keyof typeof STEPS];

export const DIRECTION = members('BACK', 'NEXT');
export type DIRECTION = keyof typeof DIRECTION;

export const stepAfter: Record<DIRECTION, STEPS> = { BACK: STEPS.FOOD_CATEGORY_LIST, NEXT: STEPS.BEST_POSITION };
