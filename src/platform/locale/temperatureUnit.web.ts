/** A browser has no such setting, and its language doesn't tell: many people outside the United States use that one. */
export const localeGetTemperatureUnit = (): 'celsius' | 'fahrenheit' => 'celsius';
