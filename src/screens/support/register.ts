/*
 * Registers the support pages and their logic with the app without loading them. Each screen, one
 * header and the logic are given as functions with a dynamic import, so their code is fetched when
 * the function is first called. What stands here directly, such as the action under which the
 * logic is listed, is loaded together with this registration and should stay small.
 */
import type { Subsystem } from '@/app/core/Subsystem';
import { configSlice } from '@/services/configuration/state/configSlice';

/**
 * Shared by several screens. SupportGuideSteps spreads it into an object of its own, so its query
 * parameter does not reach the others.
 */
const subject = { activeAppliance: true } as const;

export const support: Subsystem = {
  name: 'support',
  logic: {
    slices: ['support', 'chatbot', 'installers'],
    on: [configSlice.actions.updateInstallerAuthorizationRemoteMonitoring],
    // The slices are listed by name, since importing them here would load the logic right away.
    load: async () => (await import('./logic')).logic,
  },
  screens: {
    Support: {
      load: async () => (await import('./SupportScreen')).SupportScreen,
      header: async () => (await import('./supportHeaders')).support,
      subject,
    },
    ConnectionsManagement: {
      load: async () => (await import('./ConnectionsManagementScreen')).ConnectionsManagementScreen,
      subject,
    },
    SupportGuideSteps: {
      load: async () => (await import('./SupportGuideStepsScreen')).SupportGuideStepsScreen,
      subject: { ...subject, params: { query: 'object' } },
    },
    SupportTutorialList: { load: async () => (await import('./SupportTutorialListScreen')).SupportTutorialListScreen },
    VideoTutorials: { load: async () => (await import('./VideoTutorialsScreen')).VideoTutorialsScreen, subject },
    ApplianceHelp: {
      load: async () => (await import('./appliance-help/ApplianceHelpScreen')).ApplianceHelpScreen,
      subject,
    },
    ProblemAnalysis: {
      load: async () => (await import('./problem-analysis/ProblemAnalysisScreen')).ProblemAnalysisScreen,
    },
    RemoteMonitoring: {
      load: async () => (await import('./remote-monitoring/RemoteMonitoringScreen')).RemoteMonitoringScreen,
    },
    AddInstaller: { load: async () => (await import('./remote-monitoring/AddInstallerScreen')).AddInstallerScreen },
  },
};
