/** Filter levels by the remaining lifetime in per cent. */
export const filterLevels = [
  { above: 25, text: 'AC.SELF_CLEAN.FILTER_CLEAN', color: 'kuv_sem_color_state_onSuccessContainer' },
  { above: 0, text: 'AC.SELF_CLEAN.FILTER_SOON', color: 'kuv_sem_color_state_warning' },
  { above: -Infinity, text: 'AC.SELF_CLEAN.FILTER_DUE', color: 'kuv_sem_color_state_error' },
] as const;

/**
 * The bounds descend, so the first one exceeded wins: 25 gives the second level and 0 the third.
 * NaN exceeds none and gets the last level.
 */
export const filterLevelOf = (percentage: number) =>
  filterLevels.find(({ above }) => percentage > above) ?? filterLevels[2];
