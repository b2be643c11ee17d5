/*
 * Takes the unit of the first preferred locale, and Celsius if that names none.
 */
import { getLocales } from 'expo-localization';

export const localeGetTemperatureUnit = (): 'celsius' | 'fahrenheit' => getLocales()[0].temperatureUnit ?? 'celsius';
