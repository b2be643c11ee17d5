/*
 * Asks the appliance whether the tank behind the key can dose and, if it can't, opens a popup
 * after a delay. The timer hangs on that answer alone, so it starts again only when the answer
 * changes.
 */
import { useEffect, useEffectEvent } from 'react';
import { translate } from '@/app/core/translate';
import { useFromAppliance } from '@/appliances/hooks/useFromAppliance';
import { useNotification } from '@/notifications/useNotification';
import { detailText } from '../model/detailText';
import { cannotDose, tankBadge } from '../model/levelBadges';

/** After the page's opening animation. */
const ALERT_AFTER_MS = 750;

/** On a tank's page: shows an alert when the tank can't dose. */
export function useTankAlert(key: string, tank: string) {
  const { immersivePopupV2 } = useNotification();
  const isOut = useFromAppliance((appliance) => cannotDose(tankBadge(appliance, key)));

  // As an effect event it reads the latest tank name and popup function, without either of them
  // restarting the timer.
  const showEmptyOrNotInstalledTankAlert = useEffectEvent(() =>
    immersivePopupV2('', {
      contents: [
        { title: detailText('TANK_ALERT_TITLE', { tank }), description: detailText('TANK_ALERT_DESCRIPTION') },
      ],
      primaryButton: { label: translate('GLOBALS.GENERAL.GOT_IT'), variant: 'primaryNeutral', onPress: () => {} },
      onCloseHandler: () => {},
    }),
  );

  useEffect(() => {
    if (!isOut) return;
    const timer = setTimeout(() => showEmptyOrNotInstalledTankAlert(), ALERT_AFTER_MS);
    // Leaving the page within the 750 ms, or a tank that can dose again by then, cancels the
    // pending alert.
    return () => clearTimeout(timer);
  }, [isOut]);
}
