/*
 * Holds the state of articles, stories, how-tos, energy provider cards, shop contents and the pet
 * encyclopedia. Most data takes a pair of actions: a request action, which may mark its errand as
 * loading in `progress`, and a store action that puts the mapped result into the state. Paged
 * articles are gathered in three separate feeds, from which the topic filters are partly derived.
 * Storing a result doesn't end its errand; that takes a separate `setProgress`.
 */
import type { PayloadAction } from '@reduxjs/toolkit';
import type { Progress } from '@/_shared/blocks/page-status/model/Progress';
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

/** A pending request that a screen waits for. */
export type Errand =
  | 'article'
  | 'articles'
  | 'habits'
  | 'filtered'
  | 'favourite'
  | 'favourites'
  | 'partners'
  | 'providerCards'
  | 'eStore'
  | 'encyclopedia';
/** A subject that some articles explain. They are shown with it, and aren't in the lists of articles. */
export type StorySubject = 'discovery' | 'energyPlan' | 'energyProviders';

export interface CardRequest {
  /** A card's id; with `featureNotAvailable` the status of the cards. */
  card: string | number;
  featureNotAvailable?: boolean;
  /** The card's provider. The response is ignored if another provider has been requested meanwhile. */
  providerName?: string;
}

/**
 * `progress` and `stories` start without keys, so a missing key means that nothing has been
 * requested or stored under it yet.
 */
const initialState = {
  loading: false,
  progress: {} as Partial<Record<Errand, Progress>>,
  articleDetail: null as Article | null,
  informational: emptyFeed,
  /** Those of the chosen topics. */
  filtered: emptyFeed,
  behavioral: emptyFeed,
  stories: {} as Partial<Record<StorySubject, readonly Article[]>>,
  howTos: [] as readonly Article[],
  favoriteIds: [] as readonly string[],
  topicsFilters: [] as readonly TopicFilter[],
  showOnlyFavoriteArticles: false,
  onlyWCHistoryDisplay: false,
  providerName: null as string | null,
  energyProviderCards: [] as readonly CardOrPromo[],
  eStore: [] as readonly ContentRecord[],
  eStoreAdditionalSection: [] as readonly ContentRecord[],
  promoPartners: [] as readonly PromoPartner[],
  encyclopediaCategories: [] as readonly PetEncyclopediaCategory[],
  encyclopediaCategory: null as PetEncyclopediaCategory | null,
  encyclopediaArticles: [] as readonly Article[],
  encyclopediaTopics: [] as readonly TopicFilter[],
  /** The chosen topics or, while none is, all of the category's. */
  encyclopediaActiveTopics: [] as readonly TopicFilter[],
};

type BlogState = typeof initialState;

const to = settersOf<BlogState>();

/** A request action whose reducer marks it as pending at once, even before its epic is loaded. */
const awaiting =
  <Given = void>(name: Errand) =>
  (state: BlogState, _action: PayloadAction<Given>) => {
    // Within this slice only `setProgress` can move the entry on from 'loading'.
    state.progress[name] = 'loading';
  };

/**
 * Copies the topics with their ids and names, so only the choice is lost.
 */
const unchosen = (topics: readonly TopicFilter[]) => topics.map((topic) => ({ ...topic, value: false }));

/**
 * Sets both lists together, because the active one follows from the other. If topic 1 of 1, 2 and
 * 3 is chosen, the active list is just topic 1; if none is chosen, it is all three. Changing
 * `encyclopediaTopics` elsewhere would let the two drift apart.
 */
function setEncyclopediaTopics(state: BlogState, topics: readonly TopicFilter[]) {
  const chosen = topics.filter(({ value }) => value);
  state.encyclopediaTopics = topics;
  state.encyclopediaActiveTopics = chosen.length > 0 ? chosen : topics;
}

/** Contents from the content management system, and the filters for articles. */
export const blogSlice = defineSlice({
  name: 'blog',
  initialState,
  oddTypes: {
    fetchEnergyProviderPromos: 'blog/FETCH_ENERGY_PROVIDER_PROMO',
    retrieveMultipleToMultiAccount: 'blog/RETRIEVE_MULTIPLE_HOW_TO_MULTI_ACCOUNT',
  },
  reducers: {
    setLoading: to('loading'),
    // Merges by errand, so reporting one request leaves the other pending ones as they were.
    setProgress(state, { payload }: PayloadAction<BlogState['progress']>) {
      Object.assign(state.progress, payload);
    },

    retrieveArticle: awaiting<number>('article'),
    setArticleDetail: to('articleDetail'),

    retrieveInformationalBlogContent: awaiting<{ page: number }>('articles'),
    // The topics to filter by come out of the loaded articles, so each stored page updates them as
    // well, starting from the present filters.
    storeInformationalContent(state, { payload }: PayloadAction<Feed>) {
      state.informational = withPage(state.informational, payload);
      state.topicsFilters = withTopicsOf(payload.contents, state.topicsFilters);
    },
    retrieveFilteredInformationalBlogContent(
      state,
      { payload }: PayloadAction<{ topics: readonly number[]; page: number }>,
    ) {
      state.progress.filtered = 'loading';
      // Page 1 begins a new choice of topics, so the articles of the former choice go before the
      // response arrives. For page 2 and later the feed stays, as the next page is to join it.
      if (payload.page === 1) state.filtered = emptyFeed;
    },
    storeFilteredInformationalContent(state, { payload }: PayloadAction<Feed>) {
      state.filtered = withPage(state.filtered, payload);
    },
    retrieveBehavioralBlogContent: awaiting<{ page: number }>('habits'),
    storeBehavioralContent(state, { payload }: PayloadAction<Feed>) {
      state.behavioral = withPage(state.behavioral, payload);
    },

    retrieveStories: request<StorySubject>(),
    // Merges by subject: storing the stories for 'energyPlan' keeps those for 'discovery'.
    storeStories(state, { payload }: PayloadAction<BlogState['stories']>) {
      Object.assign(state.stories, payload);
    },

    updateArticlesTopicsFilters: to('topicsFilters'),
    // Keeps the topics and the loaded feeds and only undoes the choice, unlike
    // `resetArticlesTopics`, which empties both.
    resetArticlesTopicsFilters(state) {
      state.topicsFilters = unchosen(state.topicsFilters);
    },
    /** Clears the topics, as the articles' category has changed. */
    resetArticlesTopics(state) {
      // Favourites, stories, how-tos and the progress of requests are left untouched.
      Object.assign(state, { topicsFilters: [], informational: emptyFeed, filtered: emptyFeed, behavioral: emptyFeed });
    },
    setShowOnlyFavoriteArticles: to('showOnlyFavoriteArticles'),
    setOnlyWCHistoryDisplay: to('onlyWCHistoryDisplay'),

    fetchFavoriteBlogArticles: awaiting('favourites'),
    saveFavoriteBlogArticle: awaiting<Pick<Article, 'id'>>('favourite'),
    removeFavoriteBlogArticle: awaiting<Pick<Article, 'id'>>('favourite'),
    storeFavoriteBlogArticles: to('favoriteIds'),

    // Empties the cards at once, so those of the former provider are neither shown for the new one
    // nor merged with its cards. The name is kept so that a late response can be compared with the
    // provider asked for last, through `getAskedProviderName`.
    fetchEnergyProviderPromos(state, { payload }: PayloadAction<string>) {
      Object.assign(state, { providerName: payload, energyProviderCards: [] });
      state.progress.providerCards = 'loading';
    },
    fetchEnergyProviderCards: awaiting<CardRequest>('providerCards'),
    // Adds to the cards that are already there instead of replacing them. The list starts over
    // only with `fetchEnergyProviderPromos` or `clearEnergyProviderCards`.
    storeEnergyProviderCards(state, { payload }: PayloadAction<readonly CardOrPromo[]>) {
      state.energyProviderCards = mergedById(state.energyProviderCards, payload);
    },
    // Forgets the provider along with its cards; a name left behind would still count as the one
    // asked for.
    clearEnergyProviderCards(state) {
      Object.assign(state, { providerName: null, energyProviderCards: [] });
    },

    retrieveMultipleToMultiAccount: request(),
    retrieveSingleHowToMultiAccount: request<number>(),
    storeAllHowToMultiAccountContent: to('howTos'),

    retrieveEStoreData: awaiting('eStore'),
    storeEStoreData: to('eStore'),
    retrieveEStoreAdditionalSection: request(),
    storeEStoreAdditionalSection: to('eStoreAdditionalSection'),
    retrievePromoPartners: awaiting('partners'),
    storePromoPartners: to('promoPartners'),

    retrievePetEncyclopediaCategories: request(),
    storePetEncyclopediaCategories: to('encyclopediaCategories'),
    // Drops the former category's articles before new ones are requested. The category is passed
    // to `withTopicsOf` as a list of one and without earlier filters, so a choice made in another
    // category doesn't carry over.
    selectEncyclopediaCategory(state, { payload }: PayloadAction<PetEncyclopediaCategory>) {
      Object.assign(state, { encyclopediaCategory: payload, encyclopediaArticles: [] });
      setEncyclopediaTopics(state, withTopicsOf([payload]));
    },
    retrievePetEncyclopediaArticles: awaiting<{ topicId?: readonly number[]; page?: number }>('encyclopedia'),
    storeEncyclopediaArticles: to('encyclopediaArticles'),
    updateEncyclopediaTopicsFilters: (state, { payload }: PayloadAction<readonly TopicFilter[]>) =>
      setEncyclopediaTopics(state, payload),
    // With no topic chosen any more, the active topics become all of the category's.
    resetEncyclopediaTopicsFilters: (state) => setEncyclopediaTopics(state, unchosen(state.encyclopediaTopics)),
  },
  selectors: {
    // Undefined as long as the errand has been neither requested nor reported.
    getProgress: (state, name: Errand) => state.progress[name],
    /** The article, if any list holds it. */
    findArticle(state, id: string) {
      // The detail article is searched first, so it wins over a copy of the same article in a
      // list. Ids are compared strictly as strings, so the numeric `idArticle` of the route has to
      // be converted before it is passed in. Shop records and provider cards aren't searched.
      const { articleDetail, informational, filtered, behavioral } = state;
      const feeds = [informational, filtered, behavioral].map(({ contents }) => contents);
      const lists = [...feeds, ...Object.values(state.stories), state.howTos, state.encyclopediaArticles];
      return [articleDetail, ...lists.flat()].find((article) => article?.id === id) ?? undefined;
    },
    getInformationalContent: (state) => state.informational,
    getFilteredInformationalContent: (state) => state.filtered,
    getBehavioralContent: (state) => state.behavioral,
    getStories: (state, subject: StorySubject) => state.stories[subject],
    getTopicsFilters: (state) => state.topicsFilters,
    getShowOnlyFavoriteArticles: (state) => state.showOnlyFavoriteArticles,
    getWCOnlyHistoryDisplay: (state) => state.onlyWCHistoryDisplay,
    getFavoriteBlogArticles: (state) => state.favoriteIds,
    // Null before the first request and after the cards have been cleared.
    getAskedProviderName: (state) => state.providerName,
    getEnergyProviderCards: (state) => state.energyProviderCards,
    getMultiAccountHowToContent: (state) => state.howTos,
    getEStoreData: (state) => state.eStore,
    getEStoreAdditionalSection: (state) => state.eStoreAdditionalSection,
    getPromoPartners: (state) => state.promoPartners,
    getPetEncyclopediaCategories: (state) => state.encyclopediaCategories,
    getSelectedEncyclopediaCategory: (state) => state.encyclopediaCategory,
    getSelectedEncyclopediaArticles: (state) => state.encyclopediaArticles,
    getEncyclopediaCategoryTopicsFilters: (state) => state.encyclopediaTopics,
    // Not empty while the category has topics, since choosing none counts as choosing all.
    getEncyclopediaActiveTopicsFilters: (state) => state.encyclopediaActiveTopics,
  },
});
