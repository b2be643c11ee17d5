/*
 * Renders a searchable page of programs with one tab per list, and keeps each tab the user has
 * opened mounted behind the current one. The caller supplies the lists and decides what opening
 * and starting a program mean; the search text, the current tab and the visited tabs are held
 * here. The favourites tab is derived from the full list by the lookup of useFavouriteToggle, so a
 * change of the favourites in the store shows up at the next render. One search text filters all
 * tabs and survives a change of tab.
 */
import { useState } from 'react';
import { FlatList, Keyboard, StyleSheet } from 'react-native';
import { useCatalogueStatus } from '../../../../components/useCatalogueStatus';
import { SegmentedControl } from '@/_shared/blocks/segmented-control/SegmentedControl';
import { Box } from '@/_shared/design-system/components/Box';
import { InfoBoxEmbedded } from '@/_shared/design-system/components/charts/InfoBoxEmbedded';
import { SearchBar } from '@/_shared/design-system/components/input/SearchBar';
import { EmptyState } from '@/_shared/design-system/components/page/EmptyState';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { matchesSearch } from '@/app/core/search';
import { translate } from '@/app/core/translate';
import type { CommandDefinition } from '@/appliances/model/ApplianceCommands';
import { ProgramsSkeleton } from '@/programs/list/components/ProgramsSkeleton';
import { SearchEmptyState } from '@/programs/list/components/SearchEmptyState';
import { descriptionOf } from '../../options/model/descriptionOf';
import { sortBySpecial } from '../model/programFamilies';
import type { ProgramLists } from '../state/cookingPrograms';
import { useProgramTitle } from '../useProgramTitle';
import { CookingProgramRow } from './CookingProgramRow';
import { useFavouriteToggle } from './useFavouriteToggle';

/**
 * `value` is also the key into `programs`, and `none` is only a prefix: 'COOKING_LIST.NONE'
 * becomes 'COOKING_LIST.NONE.TITLE' and 'COOKING_LIST.NONE.DESCRIPTION' in the empty state.
 * Without `as const` the type Page would widen to string.
 */
const pages = [
  { value: 'all', label: 'OV.ALL_PROGRAMS_TAB.ALL', none: 'COOKING_LIST.NONE' },
  { value: 'favorite', label: 'OV.ALL_PROGRAMS_TAB.FAVOURITE', none: 'COOKING_LIST.NO_FAVOURITES' },
  { value: 'special', label: 'COOKING_LIST.SPECIAL', none: 'COOKING_LIST.NONE' },
] as const;
type Page = (typeof pages)[number]['value'];

interface CookingProgramListProps {
  lists: ProgramLists;
  isMWProgram?: boolean;
  /**
   * `from` tells which tab the program was opened from. `favoriteId` stays undefined if the
   * program isn't a favourite.
   */
  onOpen: (program: CommandDefinition, from: { page: Page; favoriteId?: string }) => void;
  onStart: (program: CommandDefinition) => void;
}

/** The programs of an oven or a microwave: all, favourites and special ones. Each list keeps its scroll position. */
export function CookingProgramList({ lists, isMWProgram = false, onOpen, onStart }: CookingProgramListProps) {
  const [page, setPage] = useState<Page>('all');
  // Only the first tab is mounted at the start, so the other lists cost no rendering until they're
  // opened. A visited list is hidden rather than unmounted, which is what keeps its scroll
  // position.
  const [visited, setVisited] = useState<readonly Page[]>([page]);
  const [search, setSearch] = useState('');
  const titleOf = useProgramTitle();
  const { favouriteOf, toggle } = useFavouriteToggle();
  const status = useCatalogueStatus();

  const isFound = (program: CommandDefinition) =>
    matchesSearch(`${titleOf(program)} ${descriptionOf(program)}`, search);
  // Favourites are picked from `lists.all`, so one whose program isn't in that list doesn't appear
  // on this page.
  const programs = { all: lists.all, favorite: sortBySpecial(lists.all.filter(favouriteOf)), special: lists.special };

  function turnTo(next: Page) {
    setPage(next);
    // The order of visits has no effect on the screen, because the lists are rendered by filtering
    // `pages`.
    if (!visited.includes(next)) setVisited([...visited, next]);
  }

  // The catalogue's status is passed on only while there are no programs, so it can't replace a
  // list that is already there. The frame doesn't scroll because each FlatList does.
  // `initialNumToRender` covers the whole list, and `|| undefined` turns a count of 0 back into
  // the default of FlatList.
  return (
    <PageFrame
      {...(lists.all.length === 0 && status)}
      title={translate('COOKING_LIST.TITLE')}
      skeleton={<ProgramsSkeleton />}
      isScrollable={false}
    >
      <Box flex={1} gap={12}>
        <SearchBar
          value={search}
          onChange={setSearch}
          placeholder={translate('OV.COMMON.SEARCH_PROGRAM')}
          findsNothing={!programs[page].some(isFound)}
          testID="inputBar"
        />
        <SegmentedControl
          accessibilityLabel={translate('COOKING_LIST.TITLE')}
          segments={pages.map(({ value, label }) => ({ value, label: translate(label) }))}
          value={page}
          onChange={turnTo}
        />
        {lists.isNarrowedByProbe && <InfoBoxEmbedded label={translate('COOKING_LIST.PROBE_ONLY')} />}
        {pages
          .filter(({ value }) => visited.includes(value))
          .map(({ value, none }) => (
            <FlatList
              key={value}
              style={value !== page && styles.hidden}
              contentContainerStyle={styles.rows}
              data={programs[value].filter(isFound)}
              keyExtractor={({ programName = '' }) => programName}
              initialNumToRender={programs[value].length || undefined}
              bounces={false}
              showsVerticalScrollIndicator={false}
              keyboardShouldPersistTaps="handled"
              scrollEventThrottle={100}
              onScrollEndDrag={Keyboard.dismiss}
              onMomentumScrollEnd={Keyboard.dismiss}
              ListEmptyComponent={
                search.trim() ? (
                  <SearchEmptyState />
                ) : (
                  <EmptyState
                    variant="page"
                    illustrationName={value === 'favorite' ? 'FAVOURITE' : 'NO_DATA'}
                    title={translate(`${none}.TITLE`)}
                    description={translate(`${none}.DESCRIPTION`)}
                  />
                )
              }
              renderItem={({ item }) => (
                <CookingProgramRow
                  program={item}
                  title={titleOf(item)}
                  isMWProgram={isMWProgram}
                  isFavorite={!!favouriteOf(item)}
                  onOpen={() => onOpen(item, { page, favoriteId: favouriteOf(item)?.id })}
                  onStart={onStart}
                  onToggleFavorite={toggle}
                />
              )}
            />
          ))}
      </Box>
    </PageFrame>
  );
}

/**
 * `flexGrow` stretches the content to the height of the list, which gives the empty state the
 * whole area to lay itself out in.
 */
const styles = StyleSheet.create({ hidden: { display: 'none' }, rows: { flexGrow: 1, gap: 10, paddingBottom: 40 } });
