import type { ComponentType } from 'react';
import { defineLazyPoint } from '@/app/core/defineLazyPoint';
import type { Appliance } from '@/appliances/model/Appliance';
import type { ScheduleFormParams } from './routes';

export type ScheduleFormProps = ScheduleFormParams & { appliance: Omit<Appliance, 'lastShadow'> };

/** The form in `AddProgramSchedule` for types of appliance whose schedules have more than a program and a time. */
export const scheduleForms = defineLazyPoint<ComponentType<ScheduleFormProps>>('scheduleForms', { withLogic: true });
