/*
 * Answers three request actions of the blog slice by calling the content client, mapping the
 * returned page and storing the result. The shop's main data and the promotion partners also
 * report their progress, with `arrived` on success and `failing` on failure. The additional
 * section has no progress entry, so it just stores its records.
 */
import { requestEpic } from '@/app/frame/requestEpic';
import { toldInWords } from '@/services/clients/contentTexts';
import { httpClients } from '@/services/httpClients';
import type { CmsPage } from '@/services/model/records/CmsPage';
import { requestLanguage } from '@/services/requestLanguage';
import { getECommerceContent, getPromoPartnersFromResponse } from './contentMappers';
import { arrived, failing } from './contentRequests';
import { newestFirst } from './model/newestFirst';
import { blogSlice } from './state/blogSlice';

const { actions } = blogSlice;
const { blogMicroservice: client } = httpClients;

/**
 * Both shop requests share this mapping, so their records reach the state newest first.
 */
const recordsOf = (page: CmsPage) => newestFirst(getECommerceContent(page, true));
/**
 * A function, so the language is asked for at each request and not once when the module loads.
 */
const locale = () => requestLanguage('cms', undefined);

export const shopEpics = [
  requestEpic('retrieveEStoreDataEpic', {
    on: actions.retrieveEStoreData,
    call: () => toldInWords(client.retrieveEStoreData(locale())),
    // The errand has to be the one that `retrieveEStoreData` marks as loading; under another name
    // that entry would stay pending.
    store: (page) => [actions.storeEStoreData(recordsOf(page)), arrived('eStore')],
    onFailure: failing('eStore'),
  }),
  requestEpic('retrieveEStoreAdditionalSectionEpic', {
    on: actions.retrieveEStoreAdditionalSection,
    call: () => toldInWords(client.retrieveEStoreAdditionalSection(locale())),
    store: (page) => actions.storeEStoreAdditionalSection(recordsOf(page)),
  }),
  requestEpic('fetchPromoPartnersEpic', {
    on: actions.retrievePromoPartners,
    order: 'inTurn',
    call: () => toldInWords(client.fetchPromoPartners()),
    store: (page) => [actions.storePromoPartners(getPromoPartnersFromResponse(page)), arrived('partners')],
    failureText: '[fetchPromoPartnersEpic] error',
    onFailure: failing('partners'),
  }),
];
