/*
 * Fills the dashboard's hero with the scanner's state, air quality, temperature and humidity.
 * Hooks read each value from the appliance, and texts stand in for what is missing, so the hero
 * can be drawn before any reading exists.
 */
import { translate } from '@/app/core/translate';
import { NO_VALUE, temperatureText, withUnit } from '@/app/core/units';
import { ApplianceHero } from '@/appliances/components/hero/ApplianceHero';
import { portraitOf } from '@/appliances/components/hero/model/portraitOf';
import { useFromAppliance } from '@/appliances/hooks/useFromAppliance';
import { useParameter } from '@/appliances/hooks/useParameter';
import { getErrorCode, isError } from '@/appliances/model/applianceErrors';
import { usePresentMinute } from '@/app/core/usePresentMinute';
import { useReach } from '../../../../components/useReach';
import { airQualityKey } from '../../model/airQuality';

/**
 * Indexed directly by the state, so each state that portraitOf can return needs a text here.
 */
const statusTexts = {
  offline: 'MY_APPLIANCES.DASHBOARD.OFFLINE',
  faulty: 'AP.ROOM_AQI.ERROR',
  idle: 'AP.ROOM_AQI.INDOOR_AQI',
  working: 'AP.ROOM_AQI.INDOOR_AQI',
};

/** The room's air quality in one word. */
export function ScannerHero() {
  const minute = usePresentMinute();
  // An error code makes portraitOf work with 'ERROR'. Without an appliance the callback gives
  // undefined, and the hero falls back to 'offline'.
  const state =
    useFromAppliance(
      (appliance) => appliance && portraitOf(appliance, isError(getErrorCode(appliance)) ? 'ERROR' : undefined).state,
    ) ?? 'offline';
  const air = useFromAppliance((appliance) => appliance && airQualityKey(appliance, minute));
  // Even if airQualityKey finds a word, NO_VALUE is shown as long as the airQuality parameter is
  // missing.
  const isMeasured = useParameter('airQuality') !== undefined;
  const temperature = temperatureText(useParameter('tempIndoor'));
  const humidity = withUnit(useParameter('humidityIndoor'), '%', 0);
  const isStale = useReach() === 'STALE';
  return (
    <ApplianceHero
      type="AS"
      state={state}
      status={translate(statusTexts[state])}
      figure={isMeasured && air ? translate(air) : NO_VALUE}
      caption={translate('AS.DASHBOARD.ROOM_CLIMATE', { temperature, humidity })}
      isStale={isStale}
    />
  );
}
