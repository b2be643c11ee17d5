/*
 * Declares the help pages of the enrollment, with their headers, for the app to load. Screens and
 * header components are given as functions with dynamic imports, so their modules are requested
 * only when a loader is called. The failure pages are wrapped in `step`, while the two pages on an
 * offline appliance name the active appliance as their subject.
 */
import type { Subsystem } from '@/app/core/Subsystem';
import { ownHeaders } from '@/app/frame/headers/ownHeaders';
import { step } from '../register';
import type * as headers from './helpHeaders';

/**
 * The type-only import lets the compiler check the name against the exports of `helpHeaders`
 * without loading that module early.
 */
const header = (name: keyof typeof headers) => async () => (await import('./helpHeaders'))[name];
/**
 * Two screens live in this module, so both of their loaders go through this one import.
 */
const errorInfo = () => import('./failures/ApplianceConnectionStatusErrorInfoScreen');
const subject = { activeAppliance: true } as const;

export const enrollmentHelp: Subsystem = {
  name: 'enrollmentHelp',
  brings: [
    ownHeaders.with({
      for: ['EnrollmentHeader'],
      load: async () => (await import('./headers/EnrollmentHeader')).EnrollmentHeader,
    }),
    ownHeaders.with({
      for: ['AssistanceHeader'],
      load: async () => (await import('./headers/AssistanceHeader')).AssistanceHeader,
    }),
  ],
  screens: {
    ApplianceConnectionStatusErrorInfo: {
      load: step(async () => (await errorInfo()).ApplianceConnectionStatusErrorInfoScreen),
      header: header('connectionError'),
    },
    ApplianceConnectionStatusUserErrorView: {
      load: step(async () => (await errorInfo()).ApplianceConnectionStatusUserErrorScreen),
      header: header('connectionError'),
    },
    AddApplianceErrorInfo: {
      load: step(async () => (await import('./failures/AddApplianceErrorInfoScreen')).AddApplianceErrorInfoScreen),
      header: header('serialNumberError'),
    },
    ApplianceTimerError: {
      load: step(async () => (await import('./failures/ApplianceTimerErrorScreen')).ApplianceTimerErrorScreen),
      header: header('timeoutError'),
    },
    ApplianceCertificateIssuesView: {
      load: step(
        async () => (await import('./failures/ApplianceCertificateIssuesScreen')).ApplianceCertificateIssuesScreen,
      ),
      // This header belongs to the enrollment's general headers, which `header()` can't reach, as
      // it looks only in `helpHeaders`.
      header: async () => (await import('../enrollmentHeaders')).troubleshooting,
    },
    NotConnectedApplianceTroubleshooting: {
      load: async () =>
        (await import('./offline/NotConnectedApplianceTroubleshootingScreen'))
          .NotConnectedApplianceTroubleshootingScreen,
      subject,
    },
    ApplianceConnected: {
      load: async () => (await import('./offline/ApplianceConnectedScreen')).ApplianceConnectedScreen,
      subject,
    },
    Contacts: { load: async () => (await import('./contact/ContactsScreen')).ContactsScreen },
    ReportEnrollmentIssueForm: {
      load: async () => (await import('./contact/ReportEnrollmentIssueFormScreen')).ReportEnrollmentIssueFormScreen,
    },
  },
};
