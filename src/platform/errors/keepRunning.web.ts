/** Browsers go on after an error by themselves. */
export function keepRunning() {}
