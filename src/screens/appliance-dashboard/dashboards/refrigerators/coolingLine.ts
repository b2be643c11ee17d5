import { translate } from '@/app/core/translate';
import { temperatureText, type Reading } from '@/app/core/units';
import type { Appliance } from '@/appliances/model/Appliance';
import { reported, says, type Activity } from '@/screens/home/cards/model/Activity';
import { isDoorOpen } from './model/isDoorOpen';

/**
 * The set temperature; with two zones that of the lower one, and `above` it the other. Neither an open door nor a holiday
 * keeps food at it.
 */
export function coolingLine(appliance: Appliance, celsius: Reading, above?: Reading): Activity {
  if (isDoorOpen(appliance)) return says('REF.HEADER.DOOR_OPEN');
  if (reported(appliance, 'holidayMode') === '1') return says('REF.CARD.HOLIDAY');
  const temperature = temperatureText(celsius);
  if (above === undefined) return { text: translate('REF.CARD.SET_TO', { temperature }) };
  return { text: translate('REF.CARD.SET_TO_ZONES', { lower: temperature, upper: temperatureText(above) }) };
}
