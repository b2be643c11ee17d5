import type { PayloadAction } from '@reduxjs/toolkit';
import { defineSlice, request, settersOf } from '@/app/core/defineSlice';
import type { Article } from '../model/Article';
import type {
  CardOrPromo,
  ContentRecord,
  PetEncyclopediaCategory,
  PromoPartner,
  TopicFilter,
} from '../model/contentRecords';
import { emptyFeed, mergedById, withPage, withTopicsOf, type Feed } from '../model/Feed';

/** What a screen waits for. */
export type Errand =
  | 'article'
  | 'articles'
  | 'filtered'
  | 'favourite'
  | 'favourites'
  | 'partners'
  | 'providerCards'
  | 'eStore'
  | 'encyclopedia';
export type Progress = 'loading' | 'ready' | 'failed';

export interface CardRequest {
  /** A card's id; with `featureNotAvailable` the status of the cards. */
  card: string | number;
  featureNotAvailable?: boolean;
  /** Whose card it is. It isn't stored once another provider has been asked about. */
  providerName?: string;
}

interface BlogState {
  loading: boolean;
  progress: Partial<Record<Errand, Progress>>;
  articleDetail: Article | null;
  informational: Feed;
  /** Those of the chosen topics. */
  filtered: Feed;
  behavioral: Feed;
  discovery: Feed;
  smartGrid: Feed;
  howTos: readonly Article[];
  favoriteIds: readonly string[];
  topicsFilters: readonly TopicFilter[];
  showOnlyFavoriteArticles: boolean;
  onlyWCHistoryDisplay: boolean;
  providerName: string | null;
  energyProviderCards: readonly CardOrPromo[];
  energyProviderDescription: readonly Article[];
  directLinks: readonly ContentRecord[];
  customDropdowns: readonly ContentRecord[];
  partnerList: readonly ContentRecord[];
  eStore: readonly ContentRecord[];
  eStoreAdditionalSection: readonly ContentRecord[];
  promoPartners: readonly PromoPartner[];
  encyclopediaCategories: readonly PetEncyclopediaCategory[];
  encyclopediaCategory: PetEncyclopediaCategory | null;
  encyclopediaArticles: readonly Article[];
  encyclopediaTopics: readonly TopicFilter[];
  /** The chosen topics or, while none is, all of the category's. */
  encyclopediaActiveTopics: readonly TopicFilter[];
}

const initialState: BlogState = {
  loading: false,
  progress: {},
  articleDetail: null,
  informational: emptyFeed,
  filtered: emptyFeed,
  behavioral: emptyFeed,
  discovery: emptyFeed,
  smartGrid: emptyFeed,
  howTos: [],
  favoriteIds: [],
  topicsFilters: [],
  showOnlyFavoriteArticles: false,
  onlyWCHistoryDisplay: false,
  providerName: null,
  energyProviderCards: [],
  energyProviderDescription: [],
  directLinks: [],
  customDropdowns: [],
  partnerList: [],
  eStore: [],
  eStoreAdditionalSection: [],
  promoPartners: [],
  encyclopediaCategories: [],
  encyclopediaCategory: null,
  encyclopediaArticles: [],
  encyclopediaTopics: [],
  encyclopediaActiveTopics: [],
};

const to = settersOf<BlogState>();

/** A request that counts as under way at once, also while its epic is still being loaded. */
const awaiting =
  <Given = void>(name: Errand) =>
  (state: BlogState, _action: PayloadAction<Given>) => {
    state.progress[name] = 'loading';
  };

const unchosen = (topics: readonly TopicFilter[]) => topics.map((topic) => ({ ...topic, value: false }));

function setEncyclopediaTopics(state: BlogState, topics: readonly TopicFilter[]) {
  const chosen = topics.filter(({ value }) => value);
  state.encyclopediaTopics = topics;
  state.encyclopediaActiveTopics = chosen.length > 0 ? chosen : topics;
}

type Batch<Name extends string> = Record<`${Name}CurrentPage` | `${Name}TotalPages`, number> & {
  contents: readonly Article[];
  loading: boolean;
};

/** What the content management system has given, and which of its articles the person wants to see. */
export const blogSlice = defineSlice({
  name: 'blog',
  initialState,
  oddTypes: {
    fetchEnergyProviderPromos: 'blog/FETCH_ENERGY_PROVIDER_PROMO',
    retrieveMultipleToMultiAccount: 'blog/RETRIEVE_MULTIPLE_HOW_TO_MULTI_ACCOUNT',
  },
  reducers: {
    setLoading: to('loading'),
    setProgress(state, { payload }: PayloadAction<BlogState['progress']>) {
      Object.assign(state.progress, payload);
    },

    retrieveArticle: awaiting<number>('article'),
    setArticleDetail: to('articleDetail'),

    retrieveInformationalBlogContent: awaiting<{ page: number }>('articles'),
    storeInformationalContent(state, { payload }: PayloadAction<Feed>) {
      state.informational = withPage(state.informational, payload);
      state.topicsFilters = withTopicsOf(payload.contents, state.topicsFilters);
    },
    retrieveFilteredInformationalBlogContent(
      state,
      { payload }: PayloadAction<{ topics: readonly number[]; page: number }>,
    ) {
      state.progress.filtered = 'loading';
      if (payload.page === 1) state.filtered = emptyFeed;
    },
    storeFilteredInformationalContent(state, { payload }: PayloadAction<Feed>) {
      state.filtered = withPage(state.filtered, payload);
    },
    retrieveBehavioralBlogContent: request<{ page: number }>(),
    storeBehavioralContent(state, { payload }: PayloadAction<Feed>) {
      state.behavioral = withPage(state.behavioral, payload);
    },

    updateArticlesTopicsFilters: to('topicsFilters'),
    resetArticlesTopicsFilters(state) {
      state.topicsFilters = unchosen(state.topicsFilters);
    },
    /** The articles are to be about something else, which has other topics. */
    resetArticlesTopics(state) {
      Object.assign(state, { topicsFilters: [], informational: emptyFeed, filtered: emptyFeed, behavioral: emptyFeed });
    },
    setShowOnlyFavoriteArticles: to('showOnlyFavoriteArticles'),
    setOnlyWCHistoryDisplay: to('onlyWCHistoryDisplay'),

    fetchFavoriteBlogArticles: awaiting('favourites'),
    saveFavoriteBlogArticle: awaiting<Pick<Article, 'id'>>('favourite'),
    removeFavoriteBlogArticle: awaiting<Pick<Article, 'id'>>('favourite'),
    storeFavoriteBlogArticles: to('favoriteIds'),

    retrieveDiscoveryContent: request<number | undefined>(),
    storeDiscoveryContentBatch(state, { payload }: PayloadAction<Batch<'discovery'>>) {
      const { contents, discoveryCurrentPage: page, discoveryTotalPages: lastPage, loading } = payload;
      Object.assign(state, { discovery: { contents, page, lastPage }, loading });
    },
    retrieveSmartgridDetailContent: request<number | undefined>(),
    retrieveEnergyProviderDetailContent: request(),
    storeSmartGridBatch(state, { payload }: PayloadAction<Batch<'smartGrid'>>) {
      const { contents, smartGridCurrentPage: page, smartGridTotalPages: lastPage, loading } = payload;
      Object.assign(state, { smartGrid: { contents, page, lastPage }, loading });
    },
    storeSmartGridCurrentPage(state, { payload }: PayloadAction<number>) {
      state.smartGrid.page = payload;
    },
    storeSmartGridTotalPages(state, { payload }: PayloadAction<number>) {
      state.smartGrid.lastPage = payload;
    },

    fetchEnergyProviderPromos(state, { payload }: PayloadAction<string>) {
      Object.assign(state, { providerName: payload, energyProviderCards: [] });
      state.progress.providerCards = 'loading';
    },
    fetchEnergyProviderCards: awaiting<CardRequest>('providerCards'),
    storeEnergyProviderCards(state, { payload }: PayloadAction<readonly CardOrPromo[]>) {
      state.energyProviderCards = mergedById(state.energyProviderCards, payload);
    },
    clearEnergyProviderCards(state) {
      Object.assign(state, { providerName: null, energyProviderCards: [] });
    },
    fetchEnergyProviderDescription: request<number | undefined>(),
    storeEnergyProviderDescription: to('energyProviderDescription'),

    retrieveMultipleToMultiAccount: request(),
    retrieveSingleHowToMultiAccount: request<number>(),
    storeAllHowToMultiAccountContent: to('howTos'),

    retrieveEcommerceDirectLinkContent: request(),
    storeECommerceDirectLinkContent: to('directLinks'),
    retrieveEcommerceCustomDropdownContent: request(),
    storeECommerceCustomDropdownContent: to('customDropdowns'),
    retrieveEcommercePartnerListContent: request(),
    storeECommercePartnerListContent: to('partnerList'),
    retrieveEStoreData: awaiting('eStore'),
    storeEStoreData: to('eStore'),
    retrieveEStoreAdditionalSection: request(),
    storeEStoreAdditionalSection: to('eStoreAdditionalSection'),
    retrievePromoPartners: awaiting('partners'),
    storePromoPartners: to('promoPartners'),

    retrievePetEncyclopediaCategories: request(),
    storePetEncyclopediaCategories: to('encyclopediaCategories'),
    selectEncyclopediaCategory(state, { payload }: PayloadAction<PetEncyclopediaCategory>) {
      Object.assign(state, { encyclopediaCategory: payload, encyclopediaArticles: [] });
      setEncyclopediaTopics(state, withTopicsOf([payload]));
    },
    retrievePetEncyclopediaArticles: awaiting<{ topicId?: readonly number[]; page?: number }>('encyclopedia'),
    storeEncyclopediaArticles: to('encyclopediaArticles'),
    updateEncyclopediaTopicsFilters: (state, { payload }: PayloadAction<readonly TopicFilter[]>) =>
      setEncyclopediaTopics(state, payload),
    resetEncyclopediaTopicsFilters: (state) => setEncyclopediaTopics(state, unchosen(state.encyclopediaTopics)),
  },
  selectors: {
    getIsLoading: (state) => state.loading,
    getProgress: (state, name: Errand) => state.progress[name],
    getArticleDetail: (state) => state.articleDetail,
    /** The article, if any list holds it. */
    findArticle(state, id: string) {
      const { articleDetail, informational, filtered, behavioral, discovery, smartGrid } = state;
      const feeds = [informational, filtered, behavioral, discovery, smartGrid].map(({ contents }) => contents);
      const lists = [...feeds, state.howTos, state.encyclopediaArticles, state.energyProviderDescription];
      return [articleDetail, ...lists.flat()].find((article) => article?.id === id) ?? undefined;
    },
    getInformationalContent: (state) => state.informational,
    getFilteredInformationalContent: (state) => state.filtered,
    getBehavioralContent: (state) => state.behavioral,
    getDiscoveryContent: (state) => state.discovery,
    getSmartGridContent: (state) => state.smartGrid,
    getTopicsFilters: (state) => state.topicsFilters,
    getShowOnlyFavoriteArticles: (state) => state.showOnlyFavoriteArticles,
    getWCOnlyHistoryDisplay: (state) => state.onlyWCHistoryDisplay,
    getFavoriteBlogArticles: (state) => state.favoriteIds,
    getAskedProviderName: (state) => state.providerName,
    getEnergyProviderCards: (state) => state.energyProviderCards,
    getEnergyProviderDescription: (state) => state.energyProviderDescription,
    getMultiAccountHowToContent: (state) => state.howTos,
    getECommerceDirectLinkContent: (state) => state.directLinks,
    getECommerceCustomDropdownContent: (state) => state.customDropdowns,
    getECommercePartnerListContent: (state) => state.partnerList,
    getEStoreData: (state) => state.eStore,
    getEStoreAdditionalSection: (state) => state.eStoreAdditionalSection,
    getPromoPartners: (state) => state.promoPartners,
    getPetEncyclopediaCategories: (state) => state.encyclopediaCategories,
    getSelectedEncyclopediaCategory: (state) => state.encyclopediaCategory,
    getSelectedEncyclopediaArticles: (state) => state.encyclopediaArticles,
    getEncyclopediaCategoryTopicsFilters: (state) => state.encyclopediaTopics,
    getEncyclopediaActiveTopicsFilters: (state) => state.encyclopediaActiveTopics,
  },
});
