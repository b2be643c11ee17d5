import { takeUntil } from 'rxjs';
import { patience } from '@/app/core/patience';
import type { AppThunk } from '@/app/core/storeHandle';
import { untilSessionEnds } from '@/app/core/untilSessionEnds';
import { whenState } from '@/app/core/whenState';
import { liveSlice } from '@/appliances/live/state/liveSlice';
import { tvKeys } from '@/appliances/model/tvKeys';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { demoSlice } from '@/appliances/state/demoSlice';
import { NotificationIds } from '@/notifications/model/NotificationIds';
import type { MenuFacts } from '../../menus/model/ApplianceMenu';
import { sendMenuCommand } from '../../menus/power';
import { isTvWorking, TvStatus, tvStatusOf } from './model/TvStatus';
import { sendManualCommandTv } from './sendManualCommandTv';

const { getAppliance } = appliancesSlice.selectors;

/** How long a TV may take to report that it has switched. */
const ANSWER_MS = 30_000;

/** A TV that is offline can't be switched on by the app, so a toast explains that. */
export const toggleTv =
  (macAddress: string, toast: MenuFacts['toast']): AppThunk =>
  (dispatch, getState) => {
    const tv = getAppliance(getState(), macAddress);
    if (tvStatusOf(tv) === TvStatus.OFF) {
      toast(NotificationIds.TV_ID.OFFLINE_ACTION_BUTTON, 'TV.NOTIFICATION.OFFLINE_ACTION_BUTTON', 'exclamation-circle');
    } else if (demoSlice.selectors.getIsDemoMode(getState())) {
      // The demo has no broker, so it changes the status directly.
      dispatch(sendMenuCommand(macAddress, { onOffStatus: isTvWorking(tv) ? '0' : '1' }));
    } else if (!liveSlice.selectors.isLive(getState())) {
      // Buttons are only sent by MQTT, and aren't queued while it's disconnected.
      toast(NotificationIds.TV_ID.OFFLINE_ACTION_BUTTON, 'DASHBOARD_FRAME.OUT_OF_REACH', 'exclamation-circle');
    } else {
      sendManualCommandTv(macAddress, tvKeys.power());
      // A key gets no answer: only the TV's next status tells whether it has worked.
      const hasSwitched = whenState((state) => isTvWorking(getAppliance(state, macAddress)) !== isTvWorking(tv));
      untilSessionEnds(patience(ANSWER_MS).pipe(takeUntil(hasSwitched))).subscribe(() =>
        toast(NotificationIds.GENERAL_ID.SOMETHING_WENT_WRONG, 'DASHBOARD_FRAME.NOT_SWITCHED', 'exclamation-circle'),
      );
    }
  };
