/*
 * Chooses the text keys for an energy plan: one function serves its card, the other the message
 * about a start that isn't possible. Both take the provider into account and return keys without
 * translating them, so the caller has to do that. Neither reads nor keeps any state.
 */
import type { Phase } from '@/appliances/model/phases/Phase';
import { isProvider, ProviderType } from '@/services/configuration/model/configEnums';
import type { ErrorTypesEnum } from './vocabulary';

const titles: readonly (readonly [provider: string, title: string])[] = [
  [ProviderType.EDISON, 'AC.DASHBOARD.SMART_GRID_CARD_TITLE'],
  [ProviderType.TATE, 'AC.DASHBOARD.SMART_GRID_CARD_TITLE'],
  [ProviderType.EDF, 'SMART_ENERGY_START.PLANNING'],
  [ProviderType.IBERDROLA, 'WASHING_CMD&CTRL.SMART_TARIFF_PLUS.SCHEDULE_TITLE'],
];

/**
 * `undefined` is in the element type only so that `has` accepts a missing phase; it isn't a
 * member, so a missing phase never counts as working.
 */
const working = new Set<Phase | undefined>([
  ...(['SCHEDULED', 'WASHING', 'DRYING'] as const),
  ...(['HEATING', 'COOLING', 'NIGHT_MODE', 'PURIFYING', 'TEN_DEGREE_HEATING', 'WORKING'] as const),
]);

/** The text keys for the card of an energy plan; undefined if the plan has no effect in this phase. */
export function cardSmartGridSchedule(phase: Phase | undefined, provider: string | undefined, isActive: boolean) {
  // A provider without a row gives an empty array, so the default title applies.
  const [, title = 'AC.DASHBOARD.FLEXIBILITY_CARD_TITLE'] = titles.find(([known]) => isProvider(provider, known)) ?? [];
  if (working.has(phase) && isActive)
    return { title, status: 'AC.DASHBOARD.SMART_GRID_CARD_SUBTITLE_ACTIVE', color: 'green' } as const;
  // A working phase gets here only when the plan isn't active.
  if (working.has(phase) || phase === 'ERROR' || phase === 'NOT_CONNECTED')
    return { title, status: 'AC.DASHBOARD.SMART_GRID_CARD_SUBTITLE_NOT_ACTIVE', color: 'orangeRed' } as const;
  return undefined;
}

/** The text keys of why a planned start isn't possible. */
export function errorModalText(error: ErrorTypesEnum, provider: string | undefined, applianceType: string) {
  if (error === 'ERROR') {
    // Except for 'DW', title and subtitle are the same key. The popup in dashboardPopups compares
    // them and then leaves out the description.
    const fault = 'SMART_SOLAR.WASHING_MODAL_ERROR_TITLE';
    return { textTitle: applianceType === 'DW' ? 'AC.DASHBOARD.SOMETHING_WENT_WRONG' : fault, textSubtitle: fault };
  }
  return {
    textTitle:
      error === 'RC_OFF' ? 'SMART_SOLAR.WASHING_MODAL_RC_OFF_TITLE' : 'SMART_SOLAR.WASHING_MODAL_LOST_CONNECTION_TITLE',
    textSubtitle: isProvider(provider, ProviderType.EDISON)
      ? 'SMART_SOLAR.WASHING_MODAL_RC_OFF_DESCRIPTION'
      : 'SMART_ENERGY_START.WASHING_MODAL_RC_OFF_DESCRIPTION',
  };
}
