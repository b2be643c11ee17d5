import type { AppState } from '@/app/core/AppState';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { hiddenNameOf } from '../model/hiddenNotices';
import type { Notice } from '../model/Notice';
import { popupsSlice } from './popupsSlice';

/** Whether the person has hidden this kind of notice from its appliance. */
export const isHidden = (state: AppState, notice: Notice) =>
  popupsSlice.selectors.getPopup(
    state,
    hiddenNameOf(notice, appliancesSlice.selectors.getAppliance(state, notice.macAddress ?? '')),
  );
