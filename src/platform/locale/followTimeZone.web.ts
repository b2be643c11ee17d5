/** Browsers follow the device's time zone themselves. */
export function followTimeZone() {}
