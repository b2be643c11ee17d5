/*
 * Loads an energy provider's cards in two steps. The first request finds the newest promo and asks
 * for each of its cards, or for a single "not available" content if there are none. The second
 * stores what arrives and marks the errand as ready. Both ignore answers for a provider that is no
 * longer the one asked for.
 */
import type { AppState } from '@/app/core/AppState';
import { requestEpic } from '@/app/frame/requestEpic';
import { toldInWords } from '@/services/clients/contentTexts';
import { httpClients } from '@/services/httpClients';
import { getMappedCardsAndPromos } from './contentMappers';
import { arrived, failing, queued } from './contentRequests';
import { PROMO_STATUS } from './model/contentEnums';
import { newestFirst } from './model/newestFirst';
import { blogSlice } from './state/blogSlice';

const { actions, selectors } = blogSlice;
const { blogMicroservice: client } = httpClients;

/**
 * A request that names no provider is never outdated.
 */
const isOutdated = (state: AppState, providerName?: string) =>
  providerName !== undefined && providerName !== selectors.getAskedProviderName(state);

export const energyEpics = [
  requestEpic('fetchEnergyProviderPromoContentEpic', {
    ...queued,
    on: actions.fetchEnergyProviderPromos,
    call: (providerName) => client.fetchEnergyProviderPromos(providerName),
    // Only the newest promo counts; having no promo is treated like a promo without cards.
    store(page, providerName, state) {
      if (isOutdated(state, providerName)) return undefined;
      const cards = newestFirst(getMappedCardsAndPromos(page))[0]?.cards ?? [];
      return cards.length > 0
        ? cards.map((card) => actions.fetchEnergyProviderCards({ card, providerName }))
        : actions.fetchEnergyProviderCards({
            card: PROMO_STATUS.NOT_AVAILABLE,
            featureNotAvailable: true,
            providerName,
          });
    },
    onFailure: failing('providerCards'),
  }),
  requestEpic('fetchEnergyProviderCardEpic', {
    ...queued,
    on: actions.fetchEnergyProviderCards,
    // The card is either the id of a linked content or a PROMO_STATUS text, hence the conversion.
    call: ({ card, featureNotAvailable }) =>
      toldInWords(client.fetchEnergyProviderCard({ card: String(card), featureNotAvailable })),
    // The provider may have changed since the first step, so its name travels with the request and
    // is compared again.
    store: (page, { providerName }, state) =>
      isOutdated(state, providerName)
        ? undefined
        : [actions.storeEnergyProviderCards(newestFirst(getMappedCardsAndPromos(page))), arrived('providerCards')],
    onFailure: failing('providerCards'),
  }),
];
