import { LAUNDRY_TYPES } from '@/appliances/modules/model/typeGroups';

/** The appliances that start programs by a schedule. Air conditioners have schedules of their own kind. */
export const SCHEDULED_TYPES = [...LAUNDRY_TYPES, 'NC', 'WH', 'HW', 'AP', 'RVC'] as const;
