import type { PetProfession } from './Pet';

/** What only tasks of some categories have. */
export interface PetTaskFacts {
  /** The keys of the vaccines' names. */
  vaccineType?: readonly string[];
  professionalType?: PetProfession;
  disease?: string;
  medicineAndDosage?: string;
  /** Dry food, or wet. */
  isDryFood?: boolean;
  foodQuantity?: string;
}

/** When a task happens. Days are "YYYY-MM-DD". */
export interface PetTaskTiming {
  startDate?: string;
  /** DAILY, WEEKLY or MONTHLY. Empty when it happens once. */
  frequencyType?: string;
  /** It comes back after so many days, weeks or months. */
  frequency?: string;
  /** The weekdays of a weekly task, from Sunday "0" to Saturday "6". */
  frequencyDays?: readonly string[];
  /** Its last day. Empty when it goes on. */
  endsAt?: string | null;
}

/** Something to do for a pet. Default tasks come from the service, with text keys for their names. */
export interface PetTask extends PetTaskFacts, PetTaskTiming {
  id: string;
  taskName: string;
  description?: string;
  /** The pets that it's about. */
  petIds?: readonly string[];
  isDefault?: boolean;
  /** Of a default task: it's switched on. */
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
  /** The zone in which its days are counted. */
  timezone?: string;
  /** Of an entry in the history: when it was told. */
  notificationDate?: string;
}
