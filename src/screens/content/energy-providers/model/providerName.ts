import { translate } from '@/app/core/translate';

/** What people call an energy provider. */
export const providerName = (name: string) =>
  translate(`WASHING_CMD&CTRL.SMART_TARIFF.ENERGY_PROVIDER_${name.toUpperCase()}`, { defaultValue: name });
