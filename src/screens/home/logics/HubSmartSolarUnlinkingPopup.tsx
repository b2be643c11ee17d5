/*
 * Reports the result of an unlinking in a popup. A flag in the energy slice says that there is
 * something to tell, and the configuration slice has the status. Closing the popup by a button or
 * completing it clears the flag, which ends the cycle.
 */
import { useEffect, useEffectEvent } from 'react';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { NotificationIds } from '@/notifications/model/NotificationIds';
import { useNotification } from '@/notifications/useNotification';
import { responseUnlinking } from '@/screens/appliance-dashboard/dashboards/energy/model/responseUnlinking';
import { energySlice } from '@/screens/appliance-dashboard/dashboards/energy/state/energySlice';
import { configSlice } from '@/services/configuration/state/configSlice';

const { UNLINKING_STATUS_ERROR, UNLINKING_STATUS_SUCCESS } = NotificationIds.GENERAL_ID;

/** Shows once whether unlinking an energy provider has succeeded. */
export function HubSmartSolarUnlinkingPopup() {
  const dispatch = useAppDispatch();
  const isToBeTold = useAppSelector(energySlice.selectors.getCheckUnlinking);
  const status = useAppSelector(configSlice.selectors.getUnlinkingResponseStatus);
  const { immersivePopup, isAlreadyPushed } = useNotification();

  // As an effect event it uses the latest notification functions without making them dependencies,
  // so only the flag and the status start it.
  const tell = useEffectEvent((result: typeof status) => {
    const hasFailed = result === 'error';
    const id = hasFailed ? UNLINKING_STATUS_ERROR : UNLINKING_STATUS_SUCCESS;
    // The effect also runs when the status changes, which could otherwise push the same popup
    // twice.
    if (isAlreadyPushed(id)) return;
    const texts = responseUnlinking(result);
    // While the flag is true, a new mount would tell the result again.
    const done = () => void dispatch(energySlice.actions.setCheckUnlinking(false));
    immersivePopup(id, {
      title: translate(texts.title),
      description: translate(texts.description),
      primaryButtonText: translate(texts.primaryButton),
      secondaryButtonText: translate(texts.secondaryButton),
      isCloseButtonVisible: true,
      isBgRed: hasFailed,
      onPressPrimaryButton() {
        done();
        if (hasFailed) NavigationService.navigate('SmartSolar');
      },
      onPressSecondaryButton: done,
      completeImmersivePopup: done,
    });
  });

  useEffect(() => {
    if (isToBeTold) tell(status);
  }, [isToBeTold, status]);
  return null;
}
