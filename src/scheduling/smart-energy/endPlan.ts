import type { AppThunk } from '@/app/core/storeHandle';
import { isFailure, sendChange } from '@/app/frame/sendChange';
import type { SmartGridOptions } from '@/services/configuration/model/Configuration';
import { configSlice } from '@/services/configuration/state/configSlice';
import { endedPlan } from './model/setSmartGridOptionsFunction';

const { actions } = configSlice;

/**
 * Ends an energy plan. No page waits for it: if it fails, the appliance's dashboard shows that. With `followsCommand`
 * it's sent with a delay, so that the appliance can process the command first.
 */
export const endPlan =
  (plan: SmartGridOptions, followsCommand = false): AppThunk =>
  (dispatch) => {
    const { macAddress } = plan;
    const options = endedPlan(plan);
    const change = followsCommand ? actions.setSmartGridOptions(options) : actions.sendSmartGridOptions(options);
    void dispatch(sendChange(change)).then((isAccepted) => {
      // After a lost answer the plan is read again, and only one that is still on is shown as such.
      if (isFailure(isAccepted)) dispatch(actions.setSmartGridRefused({ macAddress, isRefused: true }));
    });
  };
