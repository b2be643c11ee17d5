import type { ComponentType } from 'react';
import { defineLazyPoint } from '@/app/core/defineLazyPoint';

/** Replaces the whole `ScheduleProgram` page, for types of appliance that schedule more than a delayed start. */
export const ownScheduleScreens = defineLazyPoint<ComponentType>('ownScheduleScreens', { withLogic: true });
