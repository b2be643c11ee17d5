import type { Logic } from '@/app/core/Subsystem';
import { zoneEpics } from './zoneEpics';

export const logic: Logic = { epics: zoneEpics };
