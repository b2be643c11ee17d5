import type { NoParams } from '@/app/core/Routes';
import type { GuideHelpType } from '@/app/frame/headers/model/enrollmentHelp';

interface Failed {
  errorType?: GuideHelpType;
  ownerEmail?: string;
}

declare module '@/app/core/Routes' {
  interface Routes {
    ApplianceConnectionStatusErrorInfo: Failed;
    ApplianceConnectionStatusUserErrorView: Failed;
    AddApplianceErrorInfo: Failed;
    ApplianceTimerError: Failed;
    ApplianceCertificateIssuesView: Failed;

    NotConnectedApplianceTroubleshooting: NoParams;
    ApplianceConnected: NoParams;
    /** With a MAC address, about that appliance of the home; otherwise about the one that is being added. */
    Contacts: { macAddress?: string };
    ReportEnrollmentIssueForm: { macAddress?: string };
  }
}
