import type { PetProfession } from './Pet';

/** Fields that only tasks of some categories have. */
export interface PetTaskFacts {
  /** The keys of the vaccines' names. */
  vaccineType?: readonly string[];
  professionalType?: PetProfession;
  disease?: string;
  medicineAndDosage?: string;
  /** True for dry food, false for wet food. */
  isDryFood?: boolean;
  foodQuantity?: string;
}

/** When a task happens. Days are "YYYY-MM-DD". */
export interface PetTaskTiming {
  startDate?: string;
  /** DAILY, WEEKLY or MONTHLY. Empty when it happens once. */
  frequencyType?: string;
  /** The interval in days, weeks or months. */
  frequency?: string;
  /** The weekdays of a weekly task, from Sunday "0" to Saturday "6". */
  frequencyDays?: readonly string[];
  /** The last day. Empty if the task has no end. */
  endsAt?: string | null;
}

/** Something to do for a pet. Default tasks come from the service, with text keys for their names. */
export interface PetTask extends PetTaskFacts, PetTaskTiming {
  id: string;
  taskName: string;
  description?: string;
  /** The ids of the pets that the task is for. */
  petIds?: readonly string[];
  isDefault?: boolean;
  /** For a default task: whether it's switched on. */
  isActive?: boolean;
  isDone?: boolean;
  category: string;
  /** "HH:mm". */
  taskTime?: string;
  location?: string;
  remindOnPreviousDay?: boolean;
  /** "YYYY-MM-DD". */
  nextNotificationDate?: string;
  taskDates?: readonly string[];
  /** The time zone of its days. */
  timezone?: string;
  /** For an entry in the history: the day of the notification. */
  notificationDate?: string;
}
