/*
 * Draws pages of recipes in two columns and turns the state of their request into skeletons, a
 * retry note or an empty state. The recipes come from `pages`, the state from the store by the
 * name in `request`, so a screen must pass two that belong together. The grid never requests the
 * first page by itself: scrolling to the end loads more just when there are recipes, a next page
 * and no status.
 */
import type { ReactElement } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { Box } from '@/_shared/design-system/components/Box';
import { EditorialSkeleton } from '@/_shared/design-system/components/cards/EditorialSkeleton';
import type { EmptyStateProps } from '@/_shared/design-system/components/page/EmptyState';
import { PageStatus } from '@/_shared/design-system/components/page/PageStatus';
import type { Recipe } from '@/services/model/records/Recipe';
import { NotLoadedNote } from '../../../../contents-only/components/NotLoadedNote';
import { RecipeTile } from '../../cards/RecipeTile';
import type { RecipePages } from '../../model/RecipePages';
import type { CookingRequest } from '../../state/cookingRequestsSlice';
import { useRequestStatus } from '../useRequestStatus';

interface RecipeGridProps {
  pages: RecipePages;
  /** The request whose state is shown. */
  request: CookingRequest;
  /** Requests the page at this offset: the next one, or a retry. The first page is requested by the screen. */
  loadPage: (offset: number) => void;
  onPress: (recipe: Recipe) => void;
  header?: ReactElement;
  emptyState: EmptyStateProps;
  fromSaC?: boolean;
}

/**
 * Shared by tiles and skeletons, so that the columns keep their place when the recipes arrive.
 */
const GAP = 8;

const SkeletonPair = () => (
  <Box flexDirection="row" gap={GAP} marginBottom={GAP}>
    {['left', 'right'].map((side) => (
      <Box key={side} flex={1}>
        <EditorialSkeleton width="100%" image title />
      </Box>
    ))}
  </Box>
);

/**
 * Built once for all grids: three rows of two placeholders.
 */
const skeleton = ['first', 'second', 'third'].map((row) => <SkeletonPair key={row} />);

/** A paginated two-column list of recipes, with its own scrolling. */
export function RecipeGrid({ pages, request, loadPage, onPress, header, emptyState, fromSaC }: RecipeGridProps) {
  // Undefined means that the request is neither running nor failed. With no recipes this is shown
  // as the empty state.
  const status = useRequestStatus(request);
  const { data, next } = pages;
  // The offset is the number of recipes loaded: 20 after a first page of 20. For an empty list
  // it's 0, so the same function retries the first page.
  const loadMore = () => loadPage(data.length);
  // Appears below recipes that are already loaded, so a failed later page doesn't hide them. As a
  // status also blocks loading on scroll, a failed page is requested again through this note.
  const below =
    status === 'loading' ? <SkeletonPair /> : <NotLoadedNote title="CONTENTS.NO_RECIPES" onRetry={loadMore} />;

  return (
    <FlatList
      data={data}
      numColumns={2}
      keyExtractor={({ idRef }) => idRef}
      renderItem={({ item, index }) => (
        <View style={[styles.cell, index % 2 === 0 && styles.left]}>
          <RecipeTile recipe={item} onPress={onPress} fromSaC={fromSaC} />
        </View>
      )}
      initialNumToRender={4}
      onEndReached={() => next && data.length > 0 && !status && loadMore()}
      ListHeaderComponent={header}
      ListHeaderComponentStyle={styles.header}
      ListEmptyComponent={
        <PageStatus status={status ?? 'empty'} skeleton={skeleton} emptyState={emptyState} onRetry={loadMore} />
      }
      ListFooterComponent={status && data.length > 0 ? below : undefined}
      keyboardShouldPersistTaps="handled"
      showsVerticalScrollIndicator={false}
      contentContainerStyle={styles.content}
      testID="recipe-grid"
    />
  );
}

/**
 * `flexGrow` lets the empty state use the full height of the list.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1, paddingBottom: 32 },
  header: { marginBottom: 12 },
  // Keeps a single recipe in the last row as narrow as the others.
  cell: { flex: 1, maxWidth: '49%', marginBottom: GAP },
  left: { marginEnd: GAP },
});
