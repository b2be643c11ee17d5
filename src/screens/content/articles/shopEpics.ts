import type { Action } from '@reduxjs/toolkit';
import type { ActionCreator } from '@/app/core/defineSlice';
import { requestEpic } from '@/app/frame/requestEpic';
import { httpClients } from '@/services/httpClients';
import type { CmsPage } from '@/services/model/records/CmsPage';
import { structureId } from '@/services/model/records/cmsStructures';
import { requestLanguage } from '@/services/requestLanguage';
import { getECommerceContent, getPromoPartnersFromResponse } from './contentMappers';
import { arrived, failing } from './contentRequests';
import type { ContentRecord } from './model/contentRecords';
import { newestFirst } from './model/newestFirst';
import { blogSlice } from './state/blogSlice';

const { actions } = blogSlice;
const { blogMicroservice: client } = httpClients;

const recordsOf = (page: CmsPage) => newestFirst(getECommerceContent(page, true));
const locale = () => requestLanguage('cms', undefined);

const eCommerceEpic = (
  name: string,
  structure: string,
  on: ActionCreator<void>,
  store: (records: ContentRecord[]) => Action,
) =>
  requestEpic(name, {
    on,
    order: 'inTurn',
    call: () => client.getECommerceContent({ structureId: structureId(structure) }),
    store: (page) => store(recordsOf(page)),
    failureText: `[${name}] error`,
  });

export const shopEpics = [
  eCommerceEpic(
    'fetchECommerceDirectLinkContentEpic',
    'e-commerce-direct-link',
    actions.retrieveEcommerceDirectLinkContent,
    actions.storeECommerceDirectLinkContent,
  ),
  eCommerceEpic(
    'fetchECommerceCustomDropdownContentEpic',
    'e-commerce-custom-dropdown',
    actions.retrieveEcommerceCustomDropdownContent,
    actions.storeECommerceCustomDropdownContent,
  ),
  eCommerceEpic(
    'fetchECommercePartnerListContentEpic',
    'e-commerce-partner-list',
    actions.retrieveEcommercePartnerListContent,
    actions.storeECommercePartnerListContent,
  ),
  requestEpic('retrieveEStoreDataEpic', {
    on: actions.retrieveEStoreData,
    call: () => client.retrieveEStoreData(locale()),
    store: (page) => [actions.storeEStoreData(recordsOf(page)), arrived('eStore')],
    onFailure: failing('eStore'),
  }),
  requestEpic('retrieveEStoreAdditionalSectionEpic', {
    on: actions.retrieveEStoreAdditionalSection,
    call: () => client.retrieveEStoreAdditionalSection(locale()),
    store: (page) => actions.storeEStoreAdditionalSection(recordsOf(page)),
  }),
  requestEpic('fetchPromoPartnersEpic', {
    on: actions.retrievePromoPartners,
    order: 'inTurn',
    call: () => client.fetchPromoPartners(),
    store: (page) => [actions.storePromoPartners(getPromoPartnersFromResponse(page)), arrived('partners')],
    failureText: '[fetchPromoPartnersEpic] error',
    onFailure: failing('partners'),
  }),
];
