/*
 * Gathers help on family sharing from built-in texts, how-tos of the cloud configuration and
 * articles that a hook supplies. They all go through the same search and topic filter, and what's
 * left shows in two lists, one for the how-tos and one for the articles. Only the person's input
 * is kept as state, and the results are worked out from it on each render. If both lists are
 * empty, an empty state takes their place.
 */
import { useEffect, useState } from 'react';
import { Box } from '@/_shared/design-system/components/Box';
import { IconButton } from '@/_shared/design-system/components/button/IconButton';
import { Cards } from '@/_shared/design-system/components/cards/Cards';
import { Chips } from '@/_shared/design-system/components/input/Chips';
import { SearchBar } from '@/_shared/design-system/components/input/SearchBar';
import { List } from '@/_shared/design-system/components/items/List';
import { EmptyState } from '@/_shared/design-system/components/page/EmptyState';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { PageSection } from '@/_shared/design-system/components/page/PageSection';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { openAddress } from '@/app/core/openAddress';
import { translate } from '@/app/core/translate';
import { configSlice } from '@/services/configuration/state/configSlice';
import { HowToArticleList } from './components/HowToArticleList';
import { HowToItem } from './components/HowToItem';
import { useHowToArticles } from './useHowToArticles';
import { cloudHowTos, findHowTos, HowToTopic, ownHowTos } from './model/howTos';

const { actions, selectors } = configSlice;
/**
 * Each value ends a text key below 'MULTI_ACCOUNT.HOW_TO_TOPIC', so a new topic needs a text there
 * for its chip.
 */
const topics = Object.values(HowToTopic);

/** Answers to what people ask about family sharing. */
export function FaqAndHowToFamilySharingScreen() {
  const dispatch = useAppDispatch();
  // Turned into a boolean before it decides on the card, since React Native can't render a bare
  // string outside a text, not even an empty one.
  const faqUrl = useAppSelector(selectors.getFaqUrl);
  const fromCloud = useAppSelector(selectors.getMultiAccountHowTo);
  const [search, setSearch] = useState('');
  // Shows the chips and puts the chosen topics into effect. Closing the filter doesn't clear them:
  // they just don't apply, and are back when it's opened again.
  const [isFiltering, setIsFiltering] = useState(false);
  const [chosen, setChosen] = useState<readonly HowToTopic[]>([]);
  // The id of the one how-to that's unfolded, so opening another folds it up. It isn't reset by a
  // search: a how-to that was filtered out is still open when it's found again.
  const [open, setOpen] = useState<string>();

  // Asks for the addresses and the cloud's how-tos when the page opens. The page doesn't wait for
  // them: it starts with the built-in texts and whatever the store holds, and the selectors bring
  // in the rest.
  useEffect(() => {
    dispatch(actions.retrieveAppUrls());
    dispatch(actions.retrieveAllHowToMultiAccount());
  }, [dispatch]);

  // Makes a new array each time, because React compares the state by identity and would skip a
  // render for a changed old one. With A and B chosen, a press on A leaves B, and another press
  // gives B, A.
  const toggle = (topic: HowToTopic) =>
    setChosen(chosen.includes(topic) ? chosen.filter((other) => other !== topic) : [...chosen, topic]);
  // The built-in how-tos come before those from the cloud. Their ids have to differ across both
  // sources, as they serve as list keys and tell which one is open. While the filter is closed, an
  // empty list is passed in place of the chosen topics.
  const found = findHowTos([...ownHowTos(translate), ...cloudHowTos(fromCloud)], search, isFiltering ? chosen : []);
  const { articles, openArticle } = useHowToArticles();
  // Takes the same search and topics as the how-tos above, so a change to one call belongs in the
  // other too.
  const foundArticles = findHowTos(articles, search, isFiltering ? chosen : []);
  // Looks at both lists, as a search may find just an article. With 0 how-tos and 2 articles the
  // sum is 2, so neither the search bar nor the page reports that nothing was found.
  const hasNothing = found.length + foundArticles.length === 0;
  return (
    <PageFrame title={translate('MULTI_ACCOUNT.HOW_TO_TITLE')} subtitle={translate('MULTI_ACCOUNT.HOW_TO_SUBTITLE')}>
      <Box gap={12}>
        <Box flexDirection="row" alignItems="center" gap={8}>
          <Box flex={1}>
            <SearchBar
              value={search}
              onChange={setSearch}
              placeholder={translate('MULTI_ACCOUNT.HOW_TO_SEARCH')}
              findsNothing={hasNothing}
            />
          </Box>
          <IconButton
            iconMonochromeName="icon.cross.filter"
            accessibilityLabel={translate('MULTI_ACCOUNT.HOW_TO_FILTER')}
            variant={isFiltering ? 'primaryBrand' : 'secondary'}
            onPress={() => setIsFiltering(!isFiltering)}
          />
        </Box>
        {isFiltering && (
          <Box flexDirection="row" flexWrap="wrap" gap={8}>
            {topics.map((topic) => (
              <Chips
                key={topic}
                label={translate(`MULTI_ACCOUNT.HOW_TO_TOPIC.${topic}`)}
                isSelected={chosen.includes(topic)}
                onPress={() => toggle(topic)}
              />
            ))}
          </Box>
        )}
      </Box>
      {found.length > 0 && (
        <PageSection title={translate('MULTI_ACCOUNT.HOW_TO_LIST')}>
          <List.Item>
            {found.map((howTo) => (
              <HowToItem
                key={howTo.id}
                {...howTo}
                isOpen={open === howTo.id}
                onPress={() => setOpen(open === howTo.id ? undefined : howTo.id)}
              />
            ))}
          </List.Item>
        </PageSection>
      )}
      {foundArticles.length > 0 && <HowToArticleList articles={foundArticles} onPress={openArticle} />}
      {hasNothing && (
        <EmptyState
          illustrationName="SEARCH"
          title={translate('MULTI_ACCOUNT.HOW_TO_NOTHING_TITLE')}
          description={translate('MULTI_ACCOUNT.HOW_TO_NOTHING_DESCRIPTION')}
        />
      )}
      {!!faqUrl && (
        <Cards.Feature
          title={translate('MULTI_ACCOUNT.FAQ_TITLE')}
          description={translate('MULTI_ACCOUNT.FAQ_DESCRIPTION')}
          button={{
            variant: 'secondary',
            label: translate('MULTI_ACCOUNT.FAQ_OPEN'),
            onPress: () => void openAddress(faqUrl),
          }}
        />
      )}
    </PageFrame>
  );
}
