import { useState } from 'react';
import { useStore } from 'react-redux';
import { firstValueFrom, race } from 'rxjs';
import { failureText } from '@/_shared/blocks/change/failureText';
import { useChange } from '@/_shared/blocks/change/useChange';
import type { AppState } from '@/app/core/AppState';
import { held } from '@/app/core/held';
import type { AppThunk } from '@/app/core/storeHandle';
import { sendChange, type ChangeAnswer } from '@/app/frame/sendChange';
import { useNotification } from '@/notifications/useNotification';
import { isProvider, ToggleFeature } from '@/services/configuration/model/configEnums';
import type { SmartGridOptions } from '@/services/configuration/model/Configuration';
import { configSlice } from '@/services/configuration/state/configSlice';
import { endedPlan, smartGridOptionsOf } from './model/setSmartGridOptionsFunction';

const { actions } = configSlice;

const PATIENCE_MS = 5000;

/** The service takes the options of a new plan only after its command. */
const create =
  (options: SmartGridOptions): AppThunk<Promise<ChangeAnswer>> =>
  async (dispatch) => {
    const { macAddress, applianceType, provider, scheduledCommand: payload } = options;
    const command = actions.setScheduleCommand({ macAddress, applianceType, provider, payload });
    return (await dispatch(sendChange(command))) && dispatch(sendChange(actions.setSmartGridOptions(options)));
  };

/** The appliance would follow the plans of both providers, so the former one ends first. */
const replace =
  (former: SmartGridOptions, options: SmartGridOptions): AppThunk<Promise<ChangeAnswer>> =>
  async (dispatch) => {
    const isEnded = await dispatch(sendChange(actions.sendSmartGridOptions(endedPlan(former))));
    if (!isEnded) return isEnded;
    const isCreated = await dispatch(create(options));
    // The former plan is gone, so nobody may say that nothing has changed.
    return isCreated === false ? null : isCreated;
  };

/**
 * What a switch makes of the plan as the service has it by now: another phone may have changed it. Undefined if there is
 * nothing to switch on any more, or if nobody knows.
 */
const switchedAnew =
  (wanted: SmartGridOptions): AppThunk<Promise<SmartGridOptions | undefined>> =>
  async (dispatch, getState) => {
    const { macAddress, applianceType: applianceTypeName = '', provider = '', toggleFeature } = wanted;
    const isOn = toggleFeature === ToggleFeature.ENABLE;
    const reading = dispatch(sendChange(actions.retrieveSmartGridOptions({ macAddress, provider })));
    // A plan mustn't stay on only because it can't be read in time.
    const isRead = await (isOn ? reading : firstValueFrom(race(reading, held(PATIENCE_MS))));
    const latest = configSlice.selectors.getAllSmartGridOptions(getState())?.[macAddress];
    if (isOn && !(isRead && latest?.scheduledCommand)) return undefined;
    return smartGridOptionsOf({ macAddress, applianceTypeName }, latest, {}, latest?.provider ?? provider, isOn);
  };

/**
 * A change to an energy plan. If it fails after the page was closed, the dashboard tells that the former plan is still
 * on. Without one, a toast tells that the new one wasn't saved.
 *
 * With `tellsReplaced` the page names the program whose plan this one replaces. If another phone has made that plan since,
 * nothing is saved before the person has seen it, and presses again. With `onlySwitches` what another phone has changed in
 * the plan stays.
 */
export function usePlanChange({ tellsReplaced = false, onlySwitches = false } = {}) {
  const { getState, dispatch } = useStore<AppState>();
  const { toastMessageV2 } = useNotification();
  const { submit, ...progress } = useChange({ isOnlyShownInDemo: true });
  const [awaitsPress, setAwaitsPress] = useState(false);
  return {
    ...progress,
    // The page tells the other plan instead.
    ...(awaitsPress && { hasFailed: false, outcome: undefined }),
    /** `next` is for what belongs to the plan: it's also called if the page has been closed. */
    submit(wanted: SmartGridOptions, onSaved?: () => void, next?: () => void) {
      const { macAddress, provider = '' } = wanted;
      const present = () => configSlice.selectors.getSmartGridPlan(getState(), macAddress);
      const plan = present();
      const isEdited = isProvider(plan?.provider, provider);
      const save: AppThunk<Promise<ChangeAnswer>> = async (send) => {
        if (tellsReplaced) await send(sendChange(actions.retrieveSmartGridOptions({ macAddress, provider })));
        const options = onlySwitches ? await send(switchedAnew(wanted)) : wanted;
        if (!options) return false;
        const former = present();
        const isUntold = tellsReplaced && !!former?.programName && former.programName !== plan?.programName;
        setAwaitsPress(isUntold);
        if (isUntold) return false;
        // Another phone has switched it off.
        if (!former && options.toggleFeature === ToggleFeature.DISABLE) return true;
        if (isProvider(former?.provider, options.provider ?? ''))
          return send(sendChange(actions.sendSmartGridOptions(options)));
        return send(former ? replace(former, options) : create(options));
      };
      submit(save, onSaved, (isAccepted, isOpen) => {
        if (isAccepted) next?.();
        if (isAccepted || isOpen) return;
        // A refusal leaves the former plan on.
        if (isEdited || (plan && isAccepted === false))
          dispatch(actions.setSmartGridRefused({ macAddress, isRefused: true }));
        else toastMessageV2('', { text: failureText(isAccepted, 'SMART_ENERGY.PLAN.NOT_SAVED') });
      });
    },
  };
}
