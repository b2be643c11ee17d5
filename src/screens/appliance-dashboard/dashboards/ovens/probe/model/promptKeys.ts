/** The names under which the register of hidden popups knows the probe's prompts. */
export const HIDE_INSERT_PROBE_STEP = 'HideInsertProbeStep';
export const HIDE_PROBE_REMINDER = 'ClosePopupProbeTemperatureSelected';
