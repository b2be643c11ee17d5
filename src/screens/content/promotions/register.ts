/*
 * Describes the promotions to the app without importing their screens, popup or logic, which come
 * through dynamic imports once their loaders are called.
 */
import { lazyPart } from '@/_shared/design-system/components/lazyPart';
import type { Subsystem } from '@/app/core/Subsystem';
import { promoLinkOpened } from '@/session/deep-links/promoDeepLinks';
import { mainViewSlots } from '@/session/delayed/slots';

/**
 * 'promo' must equal the slice's `PROMO_STATE_KEY`. Importing that constant would pull in the
 * slice itself.
 */
export const promotions: Subsystem = {
  name: 'promotions',
  logic: { slices: ['promo'], on: [promoLinkOpened], load: async () => (await import('./logic')).logic },
  brings: [mainViewSlots.with({ Promo: lazyPart('Promo', async () => (await import('./components/Promo')).Promo) })],
  screens: {
    Journey: { load: async () => (await import('./JourneyScreen')).JourneyScreen },
    ScanCodePromo: { load: async () => (await import('../discover/ScanCodePromoScreen')).ScanCodePromoScreen },
  },
};
