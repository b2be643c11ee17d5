/*
 * Hands an opened promotion link to `openLinkedPromo`, dispatched on the store, which does the
 * fetching and the navigating.
 */
import { defineEpic, silently } from '@/app/core/defineEpic';
import { getStore } from '@/app/core/storeHandle';
import { promoLinkOpened } from '@/session/deep-links/promoDeepLinks';
import { openLinkedPromo } from './promoFlow';

export const promoLinkEpic = defineEpic('promoLinkEpic', promoLinkOpened, 'inTurn', ({ payload }) =>
  silently(getStore().dispatch(openLinkedPromo(payload))),
);
