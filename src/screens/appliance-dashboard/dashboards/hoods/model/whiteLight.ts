/*
 * Links the light temperatures that a hood reports to their labels and icon colours, and chooses
 * the text that describes the light.
 */
import { translate } from '@/app/core/translate';

export const LightTemperature = { COLD: '6500', NATURAL: '4000', WARM: '3000', DEFAULT: '0' } as const;
const { COLD, NATURAL, WARM, DEFAULT } = LightTemperature;

export const LightTemperatures = [
  { name: 'Cold', label: 'HO.LIGHT_SETTINGS.COLD', whiteLightTemp: COLD, iconColor: 'iceT' },
  { name: 'Natural', label: 'HO.LIGHT_SETTINGS.NATURAL', whiteLightTemp: NATURAL, iconColor: 'chinaIvory' },
  { name: 'Warm', label: 'HO.LIGHT_SETTINGS.WARM', whiteLightTemp: WARM, iconColor: 'andalusianGolden' },
] as const;

/** If no temperature was ever set, the hood reports a default value, which is the natural one. */
export const temperatureOf = (reported: string | undefined) =>
  LightTemperatures.find(({ whiteLightTemp }) => whiteLightTemp === (reported === DEFAULT ? NATURAL : reported));

/**
 * The keys are the `name` values of `LightTemperatures`, so a new temperature needs an entry here
 * too.
 */
const descriptions = {
  Cold: 'HO.LIGHT_SETTINGS.LIGHT_INTENSITY_COLD',
  Natural: 'HO.LIGHT_SETTINGS.LIGHT_INTENSITY_NATURAL',
  Warm: 'HO.LIGHT_SETTINGS.LIGHT_INTENSITY_WARM',
};

export function getLightStatusTextHood(
  whiteLightTemp: string | undefined,
  lightStatus: string | undefined,
  hasTemperatures: boolean,
) {
  // Stays falsy if the light is off or the temperature isn't in the list, which leads to the
  // general subtitle. A light that is on and reports '0' is described as Natural.
  const temperature = lightStatus === '1' && hasTemperatures && temperatureOf(whiteLightTemp);
  return translate(temperature ? descriptions[temperature.name] : 'HO.LIGHT_SETTINGS.SUBTITLE');
}
