/*
 * Declares everything the inverter adds to the app as one `Subsystem`: its own screens, and its
 * menus, settings, dashboard body and card lines, which are registered for the family 'IN'. Each
 * loader uses a dynamic `import()`, so a module is only evaluated once its loader is called. A
 * static import of one of these modules here would undo that.
 */
import { Screen } from '@/app/core/Screen';
import type { Subsystem } from '@/app/core/Subsystem';
import { cardLines } from '@/screens/home/cards/model/cardLines';
import { menusFor } from '../../menus/model/applianceMenus';
import { dashboardBodies } from '../../model/dashboardBodies';
import { settingsFor } from '../../settings/model/settingsOfFamilies';

const subject = { activeAppliance: true } as const;
/**
 * This only declares the parameter as a string. Whether it names a known dongle is checked by the
 * slide screen with `isDongleType`.
 */
const ofDongle = { params: { dongleType: 'string' } } as const;

export const inverters: Subsystem = {
  name: 'inverters',
  screens: {
    InverterDetail: {
      load: async () => (await import('./detail/InverterDetailScreen')).InverterDetailScreen,
      subject: { ...subject, params: { inverterTypeIcon: 'string' } },
      header: async () => (await import('./inverterHeaders')).inverterDetail,
    },
    InverterResetCredentials: {
      load: async () => (await import('./reset/InverterResetCredentialsScreen')).InverterResetCredentialsScreen,
    },
    InverterResetCredentialsProviderSelection: {
      load: async () =>
        (await import('./reset/InverterResetCredentialsProviderSelectionScreen'))
          .InverterResetCredentialsProviderSelectionScreen,
      subject: ofDongle,
    },
    [Screen.InverterResetCredentialsSlide]: {
      load: async () =>
        (await import('./reset/InverterResetCredentialsSlideScreen')).InverterResetCredentialsSlideScreen,
      subject: ofDongle,
    },
  },
  brings: [
    ...menusFor(['IN'], async () => (await import('./inverterMenus')).menus),
    ...settingsFor(['IN'], async () => (await import('./inverterSettings')).settings),
    dashboardBodies.with({ for: ['IN'], load: async () => (await import('./InverterDashboard')).InverterDashboard }),
    cardLines.with({ for: ['IN'], load: async () => (await import('./ActivityInfoIN')).ActivityInfoIN }),
  ],
};
