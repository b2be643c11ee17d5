import { useStore } from 'react-redux';
import { useChange } from '@/_shared/blocks/change/useChange';
import type { AppState } from '@/app/core/AppState';
import type { AppThunk } from '@/app/core/storeHandle';
import { translate } from '@/app/core/translate';
import { sendChange, type ChangeAnswer } from '@/app/frame/sendChange';
import { useNotification } from '@/notifications/useNotification';
import { getSmartGridPlan } from '@/screens/appliance-dashboard/dashboards/laundry/state/dashboardFacts';
import type { SmartGridOptions } from '@/services/configuration/model/Configuration';
import { configSlice } from '@/services/configuration/state/configSlice';

const { actions } = configSlice;

/** The service takes the options of a new plan only after its command. */
const create =
  (options: SmartGridOptions): AppThunk<Promise<ChangeAnswer>> =>
  async (dispatch) => {
    const { macAddress, applianceType, provider, scheduledCommand: payload } = options;
    const command = actions.setScheduleCommand({ macAddress, applianceType, provider, payload });
    return (await dispatch(sendChange(command))) && dispatch(sendChange(actions.setSmartGridOptions(options)));
  };

/**
 * A change to an energy plan. If it fails after the page was closed, a toast (new plan) or the dashboard (existing plan)
 * tells so.
 */
export function usePlanChange() {
  const { getState, dispatch } = useStore<AppState>();
  const { toastMessageV2 } = useNotification();
  const { submit, ...progress } = useChange({ isOnlyShownInDemo: true });
  return {
    ...progress,
    /** `next` is for what belongs to the plan: it's also called if the page has been closed. */
    submit(options: SmartGridOptions, onSaved?: () => void, next?: () => void) {
      const { macAddress } = options;
      const isNew = !getSmartGridPlan(getState(), macAddress);
      submit(isNew ? create(options) : actions.sendSmartGridOptions(options), onSaved, (isAccepted, isOpen) => {
        if (isAccepted) next?.();
        if (isAccepted || isOpen) return;
        if (isNew) toastMessageV2('', { text: translate('SMART_ENERGY.PLAN.NOT_SAVED') });
        else dispatch(actions.setSmartGridRefused({ macAddress, isRefused: true }));
      });
    },
  };
}
