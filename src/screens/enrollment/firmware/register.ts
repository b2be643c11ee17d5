import type { Subsystem } from '@/app/core/Subsystem';
import { homeModules } from '@/appliances/modules/modulePoints';
import { noticeSlots } from '@/notifications/noticeSlots';
import { openToNotices } from '@/notifications/openToNotices';
import { dashboardBannerOta } from '@/screens/appliance-dashboard/frame/model/framePoints';
import { otaSlice } from '../state/otaSlice';

/** Updates sent by the cloud. Separate from the enrollment, as every home needs them and few people add appliances. */
export const firmware: Subsystem = {
  name: 'firmware',
  subject: { activeAppliance: true },
  logic: { slices: ['ota'], load: async () => (await import('./logic')).logic },
  brings: [
    noticeSlots.with({
      getOtaUpdateCompletedToast: otaSlice.selectors.getOtaUpdateCompletedToast,
      setUpdateCompletedToast: otaSlice.actions.setUpdateCompletedToast,
    }),
    openToNotices.with(otaSlice.actions.setOtaExecutionStatus.type),
    homeModules.with({ load: async () => (await import('../homeRows')).homeRows }),
    dashboardBannerOta.with({ load: async () => (await import('./campaigns/DashboardBannerOta')).DashboardBannerOta }),
  ],
  screens: {
    NewOtaCampaignCheck: {
      load: async () => (await import('./campaigns/NewOtaCampaignCheckScreen')).NewOtaCampaignCheckScreen,
    },
    OtaUpdateNow: { load: async () => (await import('./campaigns/OtaUpdateNowScreen')).OtaUpdateNowScreen },
  },
};
