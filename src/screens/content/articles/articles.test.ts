/*
 * Runs the article epics and blogSlice against a test cloud and checks what ends up in the store.
 * The tests dispatch actions like a screen would, wait until an errand's progress or a selector
 * shows the result, and then compare ids, titles or dates. They share one world, so tests that
 * change the widget, the appliance or fetch put it back, and faults are ordered just before the
 * request that should meet them.
 */
import { expect, onTestFinished, test, vi } from 'vitest';
import { withCloud } from '../../../../cloud/test/withCloud';
import { addTexts, spokenLanguage } from '@/app/core/translate';
import { widgetsSlice } from '@/app/frame/widgets/state/widgetsSlice';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { HttpService } from '@/services/HttpService';
import { utilsSlice } from '@/services/state/utilsSlice';
import { blogSlice, type Errand, type StorySubject } from './state/blogSlice';

const world = withCloud();
const { actions, selectors } = blogSlice;
const state = () => world.store.getState();
/**
 * Polls until the errand has the given progress. It passes at once if the store already says so,
 * therefore some tests wait for the contents instead.
 */
const ended = (name: Errand, as = 'ready') => vi.waitFor(() => expect(selectors.getProgress(state(), name)).toBe(as));
/**
 * Makes one request fail: the same action succeeds when it is dispatched again afterwards.
 */
const failNext = (path: string) => world.control('faults', { path, status: 500 });
const cards = () => selectors.getEnergyProviderCards(state()).map(({ id }) => id);

test('pages add up newest first, also when one comes twice, and a chosen topic stays chosen', async () => {
  // Page 2 is asked for twice to show that its articles are not added a second time.
  for (const page of [1, 2, 2]) {
    world.store.dispatch(actions.retrieveInformationalBlogContent({ page }));
    await ended('articles');
    // The topic is chosen between the pages, because the following ones bring topics that must not
    // undo the choice.
    if (page === 1) {
      const topics = selectors.getTopicsFilters(state());
      world.store.dispatch(
        actions.updateArticlesTopicsFilters(topics.map((topic) => ({ ...topic, value: topic.name === 'Laundry' }))),
      );
    }
  }
  const dates = selectors.getInformationalContent(state()).contents.map(({ date }) => date);
  // Fourteen is the number of different articles on both pages, so a repeated one would raise it.
  expect(dates).toHaveLength(14);
  expect(dates).toEqual(dates.toSorted().toReversed());
  expect(selectors.getTopicsFilters(state()).filter(({ value }) => value)).toMatchObject([{ name: 'Laundry' }]);
});

test('an appliance that a notice has opened above the pets’ pages has no articles about pets', async () => {
  // Registered before anything is changed, so it also runs when an expectation fails.
  onTestFinished(() => {
    world.store.dispatch(widgetsSlice.actions.setActiveWidget(null));
    world.store.dispatch(appliancesSlice.actions.setActiveApplianceId(null));
  });
  // Clears the feed first; otherwise the titles would include those of the previous round.
  const titlesFor = async (macAddress: string | null) => {
    world.store.dispatch(appliancesSlice.actions.setActiveApplianceId(macAddress));
    world.store.dispatch(actions.resetArticlesTopics());
    world.store.dispatch(actions.retrieveInformationalBlogContent({ page: 1 }));
    await ended('articles');
    return selectors.getInformationalContent(state()).contents.map(({ title }) => title);
  };
  const usual = await titlesFor(null);
  world.store.dispatch(widgetsSlice.actions.setActiveWidget('PET'));
  expect(await titlesFor(null)).not.toEqual(usual);
  // The pets' widget is still active here, but an active appliance takes precedence over it in
  // widgetOf.
  expect(await titlesFor(world.applianceOf('WC').macAddress)).toEqual(usual);
});

test('topics are filtered by the service', async () => {
  world.store.dispatch(actions.retrieveFilteredInformationalBlogContent({ topics: [4, 7], page: 1 }));
  await ended('filtered');
  // Compared in order, so this covers the sorting as well: 112 and 104 come after 121 to 125.
  expect(selectors.getFilteredInformationalContent(state()).contents.map(({ id }) => id)).toEqual([
    '121',
    '122',
    '123',
    '124',
    '125',
    '112',
    '104',
  ]);
});

test('favourites are the cloud’s list, as texts, and a refused change leaves them', async () => {
  const favourites = (ids: string[]) =>
    vi.waitFor(() => expect(selectors.getFavoriteBlogArticles(state())).toEqual(ids));
  // The list isn't asked for here; it arrives because a successful change fetches it.
  world.store.dispatch(actions.saveFavoriteBlogArticle({ id: '101' }));
  await favourites(['101']);
  await failNext('favourite');
  world.store.dispatch(actions.removeFavoriteBlogArticle({ id: '101' }));
  await ended('favourite', 'failed');
  // The failed removal triggers no new reading, so 101 is still the stored favourite.
  await favourites(['101']);
  // The fault is used up, and the same removal now goes through.
  world.store.dispatch(actions.removeFavoriteBlogArticle({ id: '101' }));
  await favourites([]);
});

test('favourites that could not be read are not taken for none', async () => {
  await failNext('favourite');
  world.store.dispatch(actions.fetchFavoriteBlogArticles());
  // ArticlesScreen relies on this: it says there are no favourites only when the progress is
  // 'ready'.
  await vi.waitFor(() => expect(selectors.getProgress(state(), 'favourites')).toBe('failed'));
  world.store.dispatch(actions.fetchFavoriteBlogArticles());
  await ended('favourites');
});

test('an article that was read is not shown again in the former language', async () => {
  world.store.dispatch(actions.retrieveArticle(110));
  await ended('article');
  world.store.dispatch(utilsSlice.actions.storeLocalLanguage({ lang: 'en' }));
  // Both the lists and the opened article have to be cleared, since findArticle looks in all of
  // them.
  await vi.waitFor(() => expect(selectors.findArticle(state(), '110')).toBeUndefined());
  // Waits for the change of language to finish, so it doesn't reach into the next test.
  await vi.waitFor(() => expect(utilsSlice.selectors.isChangingLanguage(state())).toBe(false));
});

// The second name contains an apostrophe and the words of a filter expression. It has to be
// compared as one whole name, which gives card 529 and not 510.
test.each([
  ['OCTOPUS', ['521', '522']],
  ["X' or id eq 510 or id eq '0", ['529']],
])('the provider %s has the cards %s', async (name, ids) => {
  world.store.dispatch(actions.fetchEnergyProviderPromos(name));
  await vi.waitFor(() => expect(cards()).toEqual(ids));
});

test('the cards of one provider are never shown for another', async () => {
  // The second request is sent without waiting for the first, so the answer for OCTOPUS may still
  // be on its way.
  world.store.dispatch(actions.fetchEnergyProviderPromos('OCTOPUS'));
  world.store.dispatch(actions.fetchEnergyProviderPromos('OSTROM'));
  await vi.waitFor(() => expect(cards()).toContain('523'));
  // Waiting for 523 shows that the second answer is there; the exact comparison then rules out 521
  // and 522 beside it.
  expect(cards()).toEqual(['523']);
});

test('a category of the encyclopedia asks for its own topics until some are chosen', async () => {
  world.store.dispatch(actions.retrievePetEncyclopediaCategories());
  // With two categories present, the first one taken below is sure to exist.
  await vi.waitFor(() => expect(selectors.getPetEncyclopediaCategories(state())).toHaveLength(2));
  world.store.dispatch(actions.selectEncyclopediaCategory(selectors.getPetEncyclopediaCategories(state())[0]!));
  // Nothing has been chosen yet, so these are the ids of the category's own topics.
  const topicId = selectors.getEncyclopediaActiveTopicsFilters(state()).map(({ id }) => id);
  world.store.dispatch(actions.retrievePetEncyclopediaArticles({ topicId, page: 1 }));
  await vi.waitFor(() =>
    expect(selectors.getSelectedEncyclopediaArticles(state()).map(({ id }) => id)).toEqual(['311', '313']),
  );
});

test('an article is found by its id alone, in the language of the moment; an unknown one fails', async () => {
  // Set on the service directly and not through the store, so the epic that drops articles of the
  // former language doesn't run.
  HttpService.getInstance().setLocalLanguage('de');
  world.store.dispatch(actions.retrieveArticle(110));
  // The one that was read in the former language may be shown first.
  await vi.waitFor(() => expect(selectors.findArticle(state(), '110')?.title).toBe('Drei Abendessen von einem Blech'));
  world.store.dispatch(actions.retrieveArticle(9));
  await ended('article', 'failed');
});

test('the pets’ shops are told in the language of the moment', async () => {
  // Gives the category a translation in the language now spoken, so the expected text can't come
  // from the service's 'Food'.
  addTexts({ Food: 'Lebensmittel' }, spokenLanguage());
  world.store.dispatch(actions.retrieveEStoreData());
  await ended('eStore');
  expect(selectors.getEStoreData(state())[0]).toMatchObject({ title: 'Paw & Bowl', category: 'Lebensmittel' });
});

test('the articles about a subject can be opened, and stay out of the lists', async () => {
  const storiesOf = (subject: StorySubject) => selectors.getStories(state(), subject)?.map(({ id }) => id);
  world.store.dispatch(actions.retrieveStories('energyPlan'));
  world.store.dispatch(actions.retrieveStories('discovery'));
  // Both subjects are requested at once and must both stay. The {} accepts any discovery list, as
  // long as one has arrived.
  await vi.waitFor(() => expect([storiesOf('energyPlan'), storiesOf('discovery')]).toMatchObject([['501', '502'], {}]));
  // Opening a story needs no request, because findArticle also searches the stories.
  expect(selectors.findArticle(state(), '502')?.title).toBe('One night tariff for car and home');
  expect(selectors.getInformationalContent(state()).contents).toEqual([]);
});

test('a content without fields costs only itself', async () => {
  // The real function is taken before the spy replaces it; the mock would otherwise call itself.
  const { fetch: request } = globalThis;
  const spy = vi.spyOn(globalThis, 'fetch').mockImplementation(async (address, options) => {
    const answer = await request(address, options);
    if (!(address as string).includes('structured-contents')) return answer;
    const { items, ...page } = await answer.json();
    // Every item loses its categories, and the first one its fields as well.
    const [first, ...others] = items.map((item: object) => ({ ...item, taxonomyCategoryBriefs: null }));
    return Response.json({ ...page, items: [{ ...first, contentFields: null }, ...others] });
  });
  onTestFinished(() => spy.mockRestore());
  world.store.dispatch(actions.retrieveStories('energyProviders'));
  // The item without fields is left out, while the one that lacks just its categories is kept.
  await vi.waitFor(() => expect(selectors.getStories(state(), 'energyProviders')).toHaveLength(1));
});
