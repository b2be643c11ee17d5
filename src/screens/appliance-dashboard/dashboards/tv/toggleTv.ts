import type { AppThunk } from '@/app/core/storeHandle';
import { liveSlice } from '@/appliances/live/state/liveSlice';
import { tvKeys } from '@/appliances/model/tvKeys';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { demoSlice } from '@/appliances/state/demoSlice';
import { NotificationIds } from '@/notifications/model/NotificationIds';
import type { MenuFacts } from '../../menus/model/ApplianceMenu';
import { sendMenuCommand } from '../../menus/power';
import { isTvWorking, TvStatus, tvStatusOf } from './model/TvStatus';
import { sendManualCommandTv } from './sendManualCommandTv';

/** A TV that is offline can't be switched on by the app, so a toast explains that. */
export const toggleTv =
  (macAddress: string, toast: MenuFacts['toast']): AppThunk =>
  (dispatch, getState) => {
    const tv = appliancesSlice.selectors.getAppliance(getState(), macAddress);
    if (tvStatusOf(tv) === TvStatus.OFF) {
      toast(NotificationIds.TV_ID.OFFLINE_ACTION_BUTTON, 'TV.NOTIFICATION.OFFLINE_ACTION_BUTTON', 'exclamation-circle');
    } else if (demoSlice.selectors.getIsDemoMode(getState())) {
      // The demo has no broker, so it changes the status directly.
      dispatch(sendMenuCommand(macAddress, { onOffStatus: isTvWorking(tv) ? '0' : '1' }));
    } else if (!liveSlice.selectors.isLive(getState())) {
      // Buttons are only sent by MQTT, and aren't queued while it's disconnected.
      toast(NotificationIds.TV_ID.OFFLINE_ACTION_BUTTON, 'DASHBOARD_FRAME.OUT_OF_REACH', 'exclamation-circle');
    } else sendManualCommandTv(macAddress, tvKeys.power());
  };
