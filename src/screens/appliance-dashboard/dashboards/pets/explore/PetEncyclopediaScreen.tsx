/*
 * Shows the selected category's header, search bar, topic chips and articles. The screen only
 * reads the category from the store and mounts `Category` if there is one. `Category` gets the
 * rest from `useEncyclopediaFilters`, which returns articles that are already filtered by topic
 * and text. Typing and chip presses go back to that hook, and its next result renders the page
 * again.
 */
import { StyleSheet, View } from 'react-native';
import { Box } from '@/_shared/design-system/components/Box';
import { useDesignSystem } from '@/_shared/design-system/components/DesignSystemProvider';
import { DSScrollView } from '@/_shared/design-system/components/DSScrollView';
import { Chips } from '@/_shared/design-system/components/input/Chips';
import { SearchBar } from '@/_shared/design-system/components/input/SearchBar';
import { PageStatus } from '@/_shared/design-system/components/page/PageStatus';
import { Typography } from '@/_shared/design-system/components/Typography';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { ButtonTextPill } from '@/_shared/kuv-ui/components/text-buttons/ButtonTextPill';
import { useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { LeadHome } from '@/app/frame/navigation/withSubject';
import type { PetEncyclopediaCategory } from '@/screens/content/articles/model/contentRecords';
import { openArticle } from '@/screens/content/articles/openArticle';
import { blogSlice } from '@/screens/content/articles/state/blogSlice';
import { EncyclopediaArticleCard } from './EncyclopediaArticleCard';
import { EncyclopediaHeader } from './EncyclopediaHeader';
import { useEncyclopediaFilters } from './useEncyclopediaFilters';

/**
 * Called as a plain function and not rendered as a component, so it can't use hooks of its own.
 */
const getInfoHeader = (tag: string, title: string | undefined) => (
  <Box gap={8} alignItems="flex-start">
    <ButtonTextPill disabled customButtonStyle={styles.tag} customTextStyle={styles.tagText}>
      {tag.toUpperCase()}
    </ButtonTextPill>
    <Typography variant="title_md" headingLevel={1}>
      {title}
    </Typography>
  </Box>
);

/**
 * Separate from the screen so that the filters' hook, which requests articles as soon as it
 * mounts, runs only when a category is selected.
 */
function Category({ category }: { category: PetEncyclopediaCategory }) {
  const background = useDesignSystem().semanticTkn.colors.kuv_sem_color_surface_low;
  const { topics, onTopicPress, keyword, onKeywordSearch, articles, progress, retry } = useEncyclopediaFilters();
  // Progress that isn't set yet counts as loading, so the page doesn't say that nothing was found
  // before the first request has begun. 'ready' becomes 'empty' because the status is shown only
  // when there are no articles; other values pass unchanged.
  const status = progress === 'ready' ? 'empty' : (progress ?? 'loading');
  // The list is checked before the status, so articles that are there stay visible while another
  // request runs or after it fails. `findsNothing` also needs the status 'empty', as a list
  // without articles says nothing about the search during loading.
  return (
    <View style={[styles.page, { backgroundColor: background }]}>
      <EncyclopediaHeader image={category.timelineImages[0]} />
      <DSScrollView style={styles.page} contentContainerStyle={styles.content}>
        {getInfoHeader(translate('PET.ENCYCLOPEDIA.TAG'), category.title)}
        <SearchBar
          value={keyword}
          onChange={onKeywordSearch}
          placeholder={translate('PET.ENCYCLOPEDIA.SEARCH')}
          findsNothing={articles.length === 0 && status === 'empty'}
        />
        <View style={styles.chips}>
          {topics.map((topic) => (
            <Chips key={topic.id} label={topic.name} isSelected={!!topic.value} onPress={() => onTopicPress(topic)} />
          ))}
        </View>
        {articles.length > 0 ? (
          <View>
            {articles.map((article) => (
              <EncyclopediaArticleCard
                key={article.id}
                title={article.title}
                description={article.description}
                image={article.timelineImages[0]}
                onPress={() => openArticle(article)}
              />
            ))}
          </View>
        ) : (
          <PageStatus
            status={status}
            onRetry={retry}
            emptyState={{
              illustrationName: 'SEARCH',
              title: translate('PET.ENCYCLOPEDIA.NOTHING_TITLE'),
              description: translate('PET.ENCYCLOPEDIA.NOTHING'),
            }}
          />
        )}
      </DSScrollView>
    </View>
  );
}

/** The articles of one category in the encyclopedia about dogs and cats. */
export function PetEncyclopediaScreen() {
  // The category comes from the store and not from the route, so opening this screen without
  // selecting one first leads to `LeadHome`.
  const category = useAppSelector(blogSlice.selectors.getSelectedEncyclopediaCategory);
  return category ? <Category category={category} /> : <LeadHome />;
}

/**
 * `maxWidth` and `alignSelf` keep a centred column on wide screens: at a width of 1000, 180 stays
 * free on each side. `flexGrow` stretches short content to the full height, which gives the empty
 * state room.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { width: '100%', maxWidth: 640, alignSelf: 'center', flexGrow: 1, gap: 16, padding: 16, paddingBottom: 48 },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  tag: { borderWidth: 0, backgroundColor: colors.veniceBlu },
  tagText: { color: colors.solidWhite },
});
