/*
 * Connects the article actions to the content service: each request epic waits for an action,
 * calls the client, maps the answer and stores it, then marks the errand as arrived or failed
 * under its own name. Screens watch those names through getProgress, so one errand's failure
 * doesn't show up as another's. The active widget decides which articles and languages are asked
 * for. Two further epics clear articles that no longer fit the subject or the language.
 */
import type { AppState } from '@/app/core/AppState';
import { defineEpic } from '@/app/core/defineEpic';
import { requestEpic } from '@/app/frame/requestEpic';
import { WidgetTypeName } from '@/app/frame/widgets/model/widgetCatalogue';
import { widgetsSlice } from '@/app/frame/widgets/state/widgetsSlice';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { demoSlice } from '@/appliances/state/demoSlice';
import { articlesSubjectChosen } from '@/appliances/state/selectorActions';
import { toldInWords } from '@/services/clients/contentTexts';
import { configSlice } from '@/services/configuration/state/configSlice';
import { httpClients } from '@/services/httpClients';
import { utilsSlice } from '@/services/state/utilsSlice';
import { getMappedArticles, getMappedPetEncyclopediaCategories } from './contentMappers';
import { arrived, articlesOf, failing, feedOf, queued } from './contentRequests';
import { articleOf } from './model/articleOf';
import { isPetWidgetActive } from './model/isPetWidgetActive';
import { blogSlice } from './state/blogSlice';

const { actions } = blogSlice;
const { blogMicroservice: client } = httpClients;

/** A widget may still be active below an appliance's page. */
const widgetOf = (state: AppState) =>
  (!appliancesSlice.selectors.getActiveApplianceId(state) && widgetsSlice.selectors.getActiveWidget(state)) || '';
/**
 * Used for the encyclopedia whatever widget is active, and for the feeds only through languagesOf.
 */
const petLanguages = (state: AppState) =>
  configSlice.selectors.getAvailableArticlesLanguages(state, WidgetTypeName.PET);
/**
 * Undefined for every widget but the pets', so those requests name no languages of their own.
 */
const languagesOf = (state: AppState) => (isPetWidgetActive(widgetOf(state)) ? petLanguages(state) : undefined);

/**
 * Functions, so that a request starts only when its subject is asked for.
 */
const stories = {
  discovery: () => client.retrieveDiscoveryArticles(1),
  energyPlan: () => client.fetchEnergyProviderDetails(),
  energyProviders: () => client.fetchEnergyProviderDescription(1),
};

/**
 * For another type of appliance the topics themselves are dropped; for the same type only the
 * choice among them is cleared. A change of language also drops the opened article, which makes
 * ArticleDetailScreen find nothing and request it again.
 */
export const articleEpics = [
  defineEpic('followArticlesSubject', articlesSubjectChosen, 'latest', ({ payload }) =>
    payload.isOtherType
      ? [actions.resetArticlesTopics()]
      : [actions.resetArticlesTopicsFilters(), actions.setShowOnlyFavoriteArticles(false)],
  ),

  defineEpic('dropArticlesOfFormerLanguage', utilsSlice.actions.storeLocalLanguage, 'latest', () => [
    actions.resetArticlesTopics(),
    actions.setArticleDetail(null),
  ]),

  requestEpic('retrieveArticleEpic', {
    on: actions.retrieveArticle,
    call: (id) => toldInWords(client.retrieveArticle(id)),
    // The article comes before the mark, so 'ready' isn't set while the article is still absent.
    store: (content) => [actions.setArticleDetail(articleOf(content)), arrived('article')],
    onFailure: failing('article'),
  }),
  requestEpic('retrieveInformationalBlogContentEpic', {
    on: actions.retrieveInformationalBlogContent,
    // Widget and languages are read from the state here and not carried by the action, so callers
    // need only name a page.
    call: ({ page }, state) =>
      toldInWords(client.retrieveInformationalContent(widgetOf(state), page, languagesOf(state))),
    store: (page) => [actions.storeInformationalContent(feedOf(page)), arrived('articles')],
    onFailure: failing('articles'),
  }),
  requestEpic('retrieveFilteredInformationalBlogContentEpic', {
    on: actions.retrieveFilteredInformationalBlogContent,
    // The service does the filtering by topic, so pages are counted among the matching articles.
    call: ({ topics, page }, state) =>
      toldInWords(
        client.retrieveInformationalContentFilteredByTopic(widgetOf(state), topics, page, languagesOf(state)),
      ),
    // Kept apart from the unfiltered feed, with its own contents and its own progress.
    store: (page) => [actions.storeFilteredInformationalContent(feedOf(page)), arrived('filtered')],
    onFailure: failing('filtered'),
  }),
  requestEpic('retrieveBehavioralBlogContentEpic', {
    on: actions.retrieveBehavioralBlogContent,
    call: ({ page }, state) => toldInWords(client.retrieveBehavioralContent(widgetOf(state), page, languagesOf(state))),
    store: (page) => [actions.storeBehavioralContent(feedOf(page)), arrived('habits')],
    onFailure: failing('habits'),
  }),

  requestEpic('retrieveStoriesEpic', {
    on: actions.retrieveStories,
    order: 'sideBySide',
    // The demo has no stories.
    call: (subject, state) => (demoSlice.selectors.getIsDemoMode(state) ? undefined : toldInWords(stories[subject]())),
    // Stored under its subject, so answers arriving side by side don't replace each other.
    store: (page, subject) => actions.storeStories({ [subject]: articlesOf(page) }),
  }),

  requestEpic('fetchFavoriteBlogArticlesEpic', {
    on: actions.fetchFavoriteBlogArticles,
    order: 'inTurn',
    call: () => client.fetchFavoriteBlogArticles(),
    // An answer without Items leaves the stored list as it was, but still counts as read. The ids
    // become texts: an id of 101 is stored as '101'.
    store: (data) => [
      ...('Items' in data ? [actions.storeFavoriteBlogArticles(data.Items.map(({ id }) => String(id)))] : []),
      arrived('favourites'),
    ],
    onFailure: failing('favourites'),
  }),
  requestEpic('saveFavoriteBlogArticleEpic', {
    on: actions.saveFavoriteBlogArticle,
    call: ({ id }) => client.saveFavoriteBlogArticle({ id }),
    // The list isn't changed here but read again from the service. A refused change thus leaves
    // the stored favourites untouched. 'favourite' is the progress of a change, 'favourites' that
    // of reading the list.
    store: () => [arrived('favourite'), actions.fetchFavoriteBlogArticles()],
    onFailure: failing('favourite'),
  }),
  requestEpic('removeFavoriteBlogArticleEpic', {
    on: actions.removeFavoriteBlogArticle,
    call: ({ id }) => client.removeFavoriteBlogArticle({ id }),
    store: () => [arrived('favourite'), actions.fetchFavoriteBlogArticles()],
    onFailure: failing('favourite'),
  }),

  requestEpic('retrieveMultipleHowToMultiAccountEpic', {
    ...queued,
    on: actions.retrieveMultipleToMultiAccount,
    // Without an id the same client method asks for all of them.
    call: () => toldInWords(client.retrieveHowToMultiAccount()),
    store: (page) => actions.storeAllHowToMultiAccountContent(articlesOf(page)),
  }),
  requestEpic('retrieveSingleHowToMultiAccountEpic', {
    on: actions.retrieveSingleHowToMultiAccount,
    call: (id) => toldInWords(client.retrieveHowToMultiAccount(id)),
    // One action for each mapped article; an answer with none stores nothing.
    store: (page) => getMappedArticles(page).map((howTo) => actions.setArticleDetail(howTo)),
    failureText: 'error in retrieveAllHowToMultiAccountEpic',
  }),

  requestEpic('retrievePetEncyclopediaCategoriesEpic', {
    on: actions.retrievePetEncyclopediaCategories,
    call: (_, state) => toldInWords(client.retrievePetEncyclopediaCategories(petLanguages(state))),
    // The mapper needs the pets' languages too, and they are read again when the answer arrives.
    store: (page, _, state) =>
      actions.storePetEncyclopediaCategories(getMappedPetEncyclopediaCategories(page, petLanguages(state))),
    failureText: 'Error in retrievePetEncyclopediaCategories',
    // No categories are stored after a failure, so the loading state is ended here.
    onFailure: () => [actions.setLoading(false)],
  }),
  requestEpic('retrievePetEncyclopediaArticlesEpic', {
    on: actions.retrievePetEncyclopediaArticles,
    call: ({ page, topicId }, state) =>
      toldInWords(client.retrievePetEncyclopediaArticles(page, topicId, petLanguages(state))),
    // The topics were already applied by the request, so the articles are stored as they come.
    store: (page) => [actions.storeEncyclopediaArticles(articlesOf(page)), arrived('encyclopedia')],
    loader: 'retrieveBlogContentLoader',
    onFailure: failing('encyclopedia'),
  }),
];
