/*
 * Joins the appliance and the widget epics into the one object that `register.ts` imports on
 * demand.
 */
import type { Logic } from '@/app/core/Subsystem';
import { applianceEpics } from './applianceEpics';
import { widgetEpics } from './widgetEpics';

export const logic: Logic = { epics: [...applianceEpics, ...widgetEpics] };
