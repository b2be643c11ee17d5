/*
 * Turns a reported temperature into a labelled text for a card.
 */
import { translate } from '@/app/core/translate';
import { numberOf, temperatureText } from '@/app/core/units';
import type { Appliance } from '@/appliances/model/Appliance';
import type { ParameterName } from '@/appliances/model/ParameterName';
import { reported } from './Activity';

const places = { room: 'HUBS.CARD.ROOM', water: 'HUBS.CARD.WATER' } as const;

/** "Room 22 °C"; undefined if the appliance doesn't report the value. */
export function measured(
  appliance: Appliance,
  place: keyof typeof places,
  name: ParameterName,
  textOf: (celsius: number) => string = temperatureText,
) {
  // Compared with undefined rather than tested for truth, so that a reading of 0 degrees is still
  // shown. `textOf` runs only on a real number.
  const celsius = numberOf(reported(appliance, name));
  return celsius === undefined ? undefined : translate(places[place], { temperature: textOf(celsius) });
}
