/*
 * Chooses the line that an appliance's card shows. Being offline comes first, then sanitising with
 * its warning to keep out, and last the air quality, in a different wording while aroma is
 * diffused.
 */
import { translate } from '@/app/core/translate';
import type { Appliance } from '@/appliances/model/Appliance';
import { says, reported } from '@/screens/home/cards/model/Activity';
import type { CardLineProps } from '@/screens/home/cards/model/cardLines';
import { RuleLine } from '@/screens/home/cards/RuleLine';
import { usePresentMinute } from '@/app/core/usePresentMinute';
import { SANITISING_LEVEL } from './air-purifier/model/diffuserLevels';
import { airQualityKey } from './model/airQuality';

/** The air quality measured by purifiers and scanners. */
export function ActivityInfoAP(card: CardLineProps) {
  // Passed on to `airQualityKey`, so the air quality shown depends on the present time as well as
  // on the report.
  const minute = usePresentMinute();
  function rule(appliance: Appliance, online: boolean) {
    if (!online) return says('MY_APPLIANCES.DASHBOARD.OFFLINE');
    const aroma = reported(appliance, 'aromaStatus');
    // Also for those in the household who didn't start it.
    if (aroma === SANITISING_LEVEL.value) return says(SANITISING_LEVEL.title, translate('AP.DASHBOARD.KEEP_OUT'));
    const air = translate(airQualityKey(appliance, minute));
    // A missing status becomes NaN, which isn't above 0, so the plain air quality is shown, as it
    // is for '0'.
    const isDiffusing = Number(aroma) > 0;
    return says('AP.ROOM_AQI.INDOOR_AQI', isDiffusing ? translate('AP.DASHBOARD.AROMA_LINE', { air }) : air);
  }
  return <RuleLine {...card} rule={rule} />;
}
