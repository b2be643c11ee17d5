import type { ComponentType } from 'react';
import { defineLazyPoint } from '@/app/core/defineLazyPoint';

/** The whole page of `ScheduleProgram`, for a type that schedules something other than a delayed start. */
export const ownScheduleScreens = defineLazyPoint<ComponentType>('ownScheduleScreens', { withLogic: true });
