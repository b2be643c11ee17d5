import type { NoParams } from '@/app/core/Routes';

declare module '@/app/core/Routes' {
  interface Routes {
    /** `open` shows the explanation. */
    QBreviaReminder: { open?: boolean };
    SanitisingReminderList: NoParams;
    ApplianceCommandPage: NoParams;
    /** `open` shows the explanation. */
    COAlert: { open?: boolean };
    ApplianceMultiError: NoParams;
    MaintenanceAP: NoParams;
  }
}
