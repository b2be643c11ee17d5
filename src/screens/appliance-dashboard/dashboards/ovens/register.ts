import type { Subsystem } from '@/app/core/Subsystem';
import { COOKING_TYPES } from '@/appliances/modules/model/typeGroups';
import { dashboardModules } from '@/appliances/modules/modulePoints';
import { cardLines } from '@/screens/home/cards/model/cardLines';
import { maintenanceSections } from '@/screens/support/maintenance/model/maintenanceSections';
import { noticeSlots } from '@/notifications/noticeSlots';
import { activeAccessory } from '../../frame/model/activeAccessory';
import { menusFor } from '../../menus/model/applianceMenus';
import { settingsFor } from '../../settings/model/settingsOfFamilies';
import { probeEpics } from './probeEpics';
import { probeSlice } from './state/probeSlice';

export const ovens: Subsystem = {
  name: 'ovens',
  // Probes stand on the home among the appliances.
  slices: [probeSlice],
  epics: probeEpics,
  logic: { slices: ['ovenFeatures'], load: async () => (await import('./logic')).logic },
  brings: [
    ...menusFor(['OV', 'MW', 'SP'], async () => (await import('./ovenMenus')).menus),
    ...settingsFor(['OV', 'MW', 'SP'], async () => (await import('./ovenSettings')).settings),
    activeAccessory.with({
      of(state) {
        const id = probeSlice.selectors.getActiveProbeId(state);
        return id === undefined ? undefined : { id, applianceTypeName: 'SP' };
      },
    }),

    noticeSlots.with({
      getActiveProbe(state) {
        const id = probeSlice.selectors.getActiveProbeId(state);
        return id ? { id, applianceTypeName: 'SP' } : undefined;
      },
    }),

    maintenanceSections.with({ for: ['OV', 'MW'], load: async () => (await import('./upkeep')).upkeep }),
    cardLines.with({ for: ['OV'], load: async () => (await import('./ActivityInfoOV')).ActivityInfoOV }),
    cardLines.with({ for: ['SP'], load: async () => (await import('./ActivityInfoSP')).ActivityInfoSP }),
    dashboardModules.with({
      for: COOKING_TYPES.filter((type) => type !== 'IH'),
      load: async () => (await import('./dashboardRows')).dashboardRows,
    }),
  ],
};
