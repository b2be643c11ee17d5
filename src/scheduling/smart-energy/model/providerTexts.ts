/*
 * Picks the title and description of a provider's plans from a table, with the solar texts as the
 * default.
 */
import { translate } from '@/app/core/translate';
import { isProvider, ProviderType } from '@/services/configuration/model/configEnums';

const solar = { title: 'AC.PROGRAM_SCHEDULE.SMART_SOLAR', description: 'SMART_SOLAR.SCHEDULE.DESCRIPTION' };

const ownTexts: readonly (readonly [provider: string, texts: typeof solar])[] = [
  [
    ProviderType.VELTRANO,
    { title: 'AC.PROGRAM_SCHEDULE.FLEXIBILITY', description: 'FLEXIBILITY_SCHEDULING.DESCRIPTION' },
  ],
  [ProviderType.EDF, { title: 'SMART_ENERGY_START.SCHEDULING', description: 'SMART_ENERGY_START.DESCRIPTION' }],
  [
    ProviderType.IBERDROLA,
    {
      title: 'WASHING_CMD&CTRL.SMART_TARIFF.SCHEDULE_TITLE',
      description: 'WM_WD.SMART_TARIFF.SCHEDULE_SELECT_TIMES_SUBTITLE',
    },
  ],
];

/** What a provider calls its plans, and how it explains them. */
export function providerTexts(providerName: string | undefined) {
  // The first match wins, and a provider without an entry gets the solar keys.
  const keys = ownTexts.find(([provider]) => isProvider(providerName, provider))?.[1] ?? solar;
  // Each text falls back by itself, so a missing description doesn't cost a provider its own
  // title.
  return {
    title: translate(keys.title) || translate(solar.title),
    description: translate(keys.description) || translate(solar.description),
  };
}
