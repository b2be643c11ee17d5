/** The keys under which "Don't show this again" is stored for the probe's popups. */
export const HIDE_INSERT_PROBE_STEP = 'HideInsertProbeStep';
export const HIDE_PROBE_REMINDER = 'ClosePopupProbeTemperatureSelected';
