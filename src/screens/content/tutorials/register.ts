import { beforeSession } from '@/app/core/session';
import type { Subsystem } from '@/app/core/Subsystem';
import { loadDoneTutorials } from '@/app/frame/tutorials/doneTutorials';
import { walkthroughs } from './model/walkthroughs';

const subject = { activeAppliance: true } as const;
const firstSteps = { title: 'SUPPORT.FIRST_ONBOARDING_TITLE', description: 'WALKTHROUGH.FIRST_STEPS_DESCRIPTION' };
const byInstallation = { CAC: 'CAC_Walkthrough', RAC: 'RAC_Walkthrough' } as const;

export const tutorials: Subsystem = {
  name: 'tutorials',
  brings: [
    beforeSession.with(loadDoneTutorials),
    walkthroughs.with(
      {
        ...firstSteps,
        for: ['AC'],
        route: 'ACWalkthrough',
        atFirstOpening: ({ applianceInstallationType: type }) => type && byInstallation[type],
      },
      { ...firstSteps, for: ['HW'], route: 'HPWHWalkthrough', atFirstOpening: () => 'HPWH_Walkthrough' },
      { ...firstSteps, for: ['WH'], route: 'WHWalkthrough', atFirstOpening: () => 'WH_Walkthrough' },
      { ...firstSteps, for: ['AW'], route: 'ATWWalkthrough', atFirstOpening: () => 'ATW_Walkthrough' },
      { ...firstSteps, for: ['WT'], route: 'WTWalkthrough', atFirstOpening: () => 'WT_Walkthrough' },
      {
        for: ['WM', 'WD', 'TD', 'DW'],
        route: 'EcoDelayWalkthrough',
        title: 'WALKTHROUGH.ECO_DELAY.NAME',
        description: 'WALKTHROUGH.ECO_DELAY.TITLE_STEP_1',
      },
      {
        for: ['WM', 'WD', 'DW'],
        route: 'WalkthroughScreen',
        title: 'SNAP_AND_WASH.TUTORIAL.NAME',
        description: 'SNAP_AND_WASH.TUTORIAL.SUMMARY',
      },
    ),
  ],
  screens: {
    ACWalkthrough: {
      load: async () =>
        (await import('@/screens/appliance-dashboard/dashboards/climate/tutorials/ACWalkthroughScreen'))
          .ACWalkthroughScreen,
      subject,
    },
    HPWHWalkthrough: {
      load: async () =>
        (await import('@/screens/appliance-dashboard/dashboards/water-heaters/tutorials/HPWHWalkthroughScreen'))
          .HPWHWalkthroughScreen,
      subject,
    },
    WHWalkthrough: {
      load: async () =>
        (await import('@/screens/appliance-dashboard/dashboards/water-heaters/tutorials/WHWalkthroughScreen'))
          .WHWalkthroughScreen,
      subject,
    },
    ATWWalkthrough: {
      load: async () =>
        (await import('@/screens/appliance-dashboard/dashboards/heat-pumps/tutorials/ATWWalkthroughScreen'))
          .ATWWalkthroughScreen,
      subject,
    },
    WTWalkthrough: {
      load: async () =>
        (await import('@/screens/appliance-dashboard/dashboards/heat-pumps/tutorials/WTWalkthroughScreen'))
          .WTWalkthroughScreen,
      subject,
    },
    EcoDelayWalkthrough: {
      load: async () =>
        (await import('@/screens/appliance-dashboard/dashboards/laundry/tutorials/EcoDelayWalkthroughScreen'))
          .EcoDelayWalkthroughScreen,
      subject,
    },
    WalkthroughScreen: {
      load: async () =>
        (await import('@/screens/appliance-dashboard/dashboards/laundry/tutorials/WalkthroughScreen'))
          .WalkthroughScreen,
      subject,
    },
    Onboarding: {
      load: async () => (await import('../onboarding/OnboardingScreen')).OnboardingScreen,
      subject: { params: { data: 'object' } },
    },
  },
};
