import type { ComponentType } from 'react';
import { defineLazyPoint } from '@/app/core/defineLazyPoint';
import type { Appliance } from '@/appliances/model/Appliance';
import type { ScheduleFormParams } from './routes';

export type ScheduleFormProps = ScheduleFormParams & { appliance: Omit<Appliance, 'lastShadow'> };

/** What `AddProgramSchedule` shows for a type whose schedules hold more than a program and a time. */
export const scheduleForms = defineLazyPoint<ComponentType<ScheduleFormProps>>('scheduleForms', { withLogic: true });
