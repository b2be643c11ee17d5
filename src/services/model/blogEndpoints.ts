import type { CmsPage, StructuredContent } from './records/CmsPage';
import { cmsContentShape, ofContents } from './records/cmsShape';
import { structureId } from './records/cmsStructures';
import { env } from '@/app/core/rootConfig';
import { endpoints } from './endpoint';
import { get, inDemo, keptFor, notInDemo, post, remove, type Done } from './rows';

type Languages = readonly string[];

/** The widget that has articles of its own; all other widgets share the general ones. */
const PET = 'PET';

const cms = { language: 'cms' } as const;
const cached = { ...cms, ...ofContents, ...keptFor(env.KUV_ENV === 'prd' ? 60 : 0) } as const;
const CONTENTS = 'o/headless-delivery/v1.0/content-structures/:structure/structured-contents';
const NEWEST = 'sort=datePublished%3Adesc&lang=:lang';
const PAGE = `${CONTENTS}?page=:page&pageSize=7&${NEWEST}`;

/** Escapes quotes by doubling them, so that a value can't change the filter expression. */
const equals = (field: string, value: string) => `${field} eq '${value.replaceAll("'", "''")}'`;

/** A filter for contents with any of the topics. Only integers are inserted into it. */
const createInformationalContentQueryString = (topics: readonly (string | number)[]) =>
  topics
    .map(Number)
    .filter(Number.isSafeInteger)
    .map((id) => `taxonomyCategoryIds/any(t:t eq ${id})`)
    .join(' or ') || undefined;

const of = (name: string) => () => ({ path: { structure: structureId(name) } });
const pageOf = (name: string) => (page?: number) => ({ path: { structure: structureId(name), page: page ?? 1 } });
const articlesOf = (name: string) => (widget: string, page?: number, languages?: Languages) => ({
  path: { structure: structureId(widget === PET ? `pet-${name}` : name), page: page ?? 1 },
  languages,
});

/**
 * Articles and other editorial content, from the content management system. The utility service stores the favourites.
 */
export const blogEndpoints = endpoints({
  retrieveInformationalContent: get<(widget: string, page?: number, languages?: Languages) => CmsPage>(
    PAGE,
    cached,
    inDemo,
    { request: articlesOf('informational') },
  ),
  retrieveBehavioralContent: get<(widget: string, page?: number, languages?: Languages) => CmsPage>(
    PAGE,
    cached,
    inDemo,
    { request: articlesOf('behavioral') },
  ),
  retrieveInformationalContentFilteredByTopic: get<
    (widget: string, topics: readonly (string | number)[], page?: number, languages?: Languages) => CmsPage
  >(PAGE, cached, {
    request: (widget, topics, page, languages) => ({
      ...articlesOf('informational')(widget, page, languages),
      params: { filter: createInformationalContentQueryString(topics) },
    }),
  }),
  retrieveArticle: get<(id: number) => StructuredContent>('o/headless-delivery/v1.0/structured-contents/:id', {
    ...cached,
    ...inDemo,
    holds: cmsContentShape,
    request: (id) => ({ path: { id } }),
  }),
  retrieveDiscoveryArticles: get<(page: number) => CmsPage>(`${CONTENTS}?page=:page`, cached, {
    request: pageOf('discovery'),
  }),
  retrieveTDPurchaseProposalDetail: get<(brand: string) => CmsPage>(CONTENTS, cached, {
    request: (brand) => ({
      path: { structure: structureId('td-purchase-proposal') },
      params: { filter: equals('contentFields/brand', brand) },
    }),
  }),
  retrieveSmartGridDetail: get<(page: number) => CmsPage>(`${CONTENTS}?page=:page&${NEWEST}`, cached, {
    request: pageOf('smart-grid'),
  }),
  retrieveSmartTariffDetail: get<(page: number) => CmsPage>(`${CONTENTS}?page=:page&${NEWEST}`, cached, {
    request: pageOf('smart-tariff'),
  }),
  fetchPromoPartners: get<() => CmsPage>(CONTENTS, cached, { request: of('promo-partners') }),
  retrieveHowToMultiAccount: get<(id?: number) => CmsPage>(CONTENTS, cached, {
    request: (id) => ({ ...of('family-sharing')(), params: { filter: id === undefined ? id : `id eq ${id}` } }),
  }),

  fetchEnergyProviderPromos: get<(providerName: string) => CmsPage>(CONTENTS, cached, inDemo, {
    request: (providerName) => ({
      ...of('energy-provider-promo')(),
      params: { filter: equals('contentFields/providerName', providerName) },
      headers: { 'Accept-Language': 'en-YY' },
    }),
  }),
  fetchEnergyProviderCard: get<(of: { card: string; featureNotAvailable?: boolean }) => CmsPage>(
    CONTENTS,
    cached,
    inDemo,
    {
      request: ({ card, featureNotAvailable }) => ({
        ...of('energy-provider-card')(),
        params: { filter: equals(featureNotAvailable ? 'contentFields/status' : 'id', card) },
        ...(featureNotAvailable && { headers: { 'Accept-Language': 'en-YY' } }),
      }),
    },
  ),
  fetchEnergyProviderDetails: get<() => CmsPage>(CONTENTS, cached, { request: of('energy-provider-detail') }),
  fetchEnergyProviderDescription: get<(page: number) => CmsPage>(`${CONTENTS}?page=:page&${NEWEST}`, cached, {
    request: pageOf('energy-provider-description'),
  }),

  getECommerceContent: get<
    (of: { structureId: string; page?: number; availableStructureLanguages?: Languages }) => CmsPage
  >(`${CONTENTS}?page=:page`, cms, ofContents, notInDemo, {
    request: ({ structureId: structure, page = 1, availableStructureLanguages: languages }) => ({
      path: { structure, page },
      languages,
      headers: { 'Cache-Control': 'no-cache', Pragma: 'no-cache' },
    }),
  }),
  retrieveEStoreData: get<(locale: string) => CmsPage>(`${CONTENTS}?lang=:lang`, cached, inDemo, {
    request: (locale) => ({ ...of('e-store')(), headers: { 'Accept-Language': locale } }),
  }),
  retrieveEStoreAdditionalSection: get<(locale: string) => CmsPage>(`${CONTENTS}?lang=:lang`, cached, {
    request: (locale) => ({ ...of('e-store-additional')(), headers: { 'Accept-Language': locale } }),
  }),

  retrievePetEncyclopediaCategories: get<(languages?: Languages) => CmsPage>(`${CONTENTS}?${NEWEST}`, cached, inDemo, {
    request: (languages) => ({ ...of('pet-encyclopedia-categories')(), languages }),
  }),
  retrievePetEncyclopediaArticles: get<
    (page?: number, topics?: readonly (string | number)[], languages?: Languages, pageSize?: number) => CmsPage
  >(`${CONTENTS}?${NEWEST}&page=:page&pageSize=:pageSize`, cms, ofContents, inDemo, {
    request: (page = 1, topics = [], languages = [], pageSize = 100) => ({
      path: { structure: structureId('pet-encyclopedia-articles'), page, pageSize },
      params: { filter: createInformationalContentQueryString(topics) },
      languages,
    }),
  }),

  fetchFavoriteBlogArticles: get<() => { Items: { id: string | number }[] } | never[]>('liferay/favourite', {
    service: 'utils',
    ...inDemo,
  }),
  saveFavoriteBlogArticle: post<(article: object) => Done>('liferay/favourite', {
    service: 'utils',
    ...inDemo,
  }),
  removeFavoriteBlogArticle: remove<(article: { id: string | number }) => Done>('liferay/favourite/:id', {
    service: 'utils',
    ...inDemo,
  }),
});
