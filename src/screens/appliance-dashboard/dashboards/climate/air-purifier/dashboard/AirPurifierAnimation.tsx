/*
 * Combines power, connection and error code into one state, from which the hero gets its look and
 * status text. The air quality is worked out independently of that state, so a figure can appear
 * in any of them.
 */
import { translate } from '@/app/core/translate';
import { NO_VALUE } from '@/app/core/units';
import { ApplianceHero } from '@/appliances/components/hero/ApplianceHero';
import { useFromAppliance } from '@/appliances/hooks/useFromAppliance';
import { useParameter } from '@/appliances/hooks/useParameter';
import { useSetting } from '@/appliances/hooks/useSetting';
import { getErrorCode } from '@/appliances/model/applianceErrors';
import { usePresentMinute } from '@/app/core/usePresentMinute';
import { useIsStale } from '@/appliances/hooks/useIsStale';
import { useReach } from '../../../../components/useReach';
import { airQualityKey } from '../../model/airQuality';
import { OFF } from '../model/parameters';
import { purifierStateOf } from '../model/purifierState';

const statusTexts = {
  offline: 'MY_APPLIANCES.DASHBOARD.OFFLINE',
  idle: 'AP.DASHBOARD.SWITCHED_OFF',
  working: 'AP.DASHBOARD.PURIFYING',
  faulty: 'AP.ROOM_AQI.ERROR',
};

/** The purifier's state, with the measured air quality. */
export function AirPurifierAnimation() {
  const minute = usePresentMinute();
  const power = useSetting('onOffStatus');
  // Read besides the setting because the two differ while a command is on its way. When switching
  // on, the setting is already on but this is still off, so "off" is shown; when switching off,
  // the setting alone is enough.
  const reportedPower = useParameter('onOffStatus');
  const isConnected = useReach() !== 'OFFLINE';
  const errorCode = useFromAppliance(getErrorCode);
  // Without a reported value no figure is shown, even if `airQualityKey` returns a text.
  const isMeasured = useParameter('airQuality') !== undefined;
  const air = useFromAppliance((appliance) => appliance && airQualityKey(appliance, minute));
  const isStale = useIsStale();

  // Shows "off" as soon as the command is sent, but "on" only after the purifier has reported it.
  const state = purifierStateOf(power.value === OFF ? OFF : reportedPower, isConnected, errorCode);
  // An unknown state borrows the idle look, but its status has no value, so the purifier isn't
  // said to be switched off.
  return (
    <ApplianceHero
      type="AP"
      state={state ?? 'idle'}
      status={state ? translate(statusTexts[state]) : NO_VALUE}
      figure={isMeasured && air ? translate(air) : NO_VALUE}
      caption={translate('AP.ROOM_AQI.INDOOR_AQI')}
      isStale={isStale}
    />
  );
}
