/*
 * Answers the slice's request for partners with a call to the wine cellar service and turns the
 * result into slice actions.
 */
import { requestEpic } from '@/app/frame/requestEpic';
import { getECommerceContent } from '@/screens/content/articles/contentMappers';
import { toldInWords } from '@/services/clients/contentTexts';
import { httpClients } from '@/services/httpClients';
import { requestLanguage } from '@/services/requestLanguage';
import { wineShopSlice } from './state/wineShopSlice';

const { actions } = wineShopSlice;

export const wineShopEpics = [
  requestEpic('retrieveWinePartners', {
    on: actions.retrieveWinePartners,
    call: () => toldInWords(httpClients.winecellarMicroservice.retrieveEStoreData(requestLanguage('cms', undefined))),
    // Clears an earlier failure along with storing the new list.
    store: (page) => [actions.setWinePartnersFailed(false), actions.storeWinePartners(getECommerceContent(page, true))],
    // Sets just the flag; partners that were stored before remain.
    onFailure: () => [actions.setWinePartnersFailed(true)],
  }),
];
