/** Something to do for a pet. Default tasks come from the service, with text keys for their names. */
export interface PetTask {
  id: string;
  taskName: string;
  description?: string;
  isDefault?: boolean;
  /** Of a default task: it's switched on. */
  isActive?: boolean;
  isDone?: boolean;
  category: string;
  /** Empty when it happens once. */
  frequencyType?: string;
  startDate?: string;
  taskTime?: string;
  endsAt?: string | null;
  remindOnPreviousDay?: boolean;
  /** "YYYY-MM-DD". */
  nextNotificationDate?: string;
  taskDates?: readonly string[];
  timezone?: string;
  notificationDate?: string;
  /** What only tasks of its category have. */
  [detail: string]: unknown;
}
