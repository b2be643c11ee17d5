/*
 * Shows a cellar's pages in a single FlatList, whose header holds the children, the page's tabs
 * and the search. The page comes from the route's parameter and decides whether there are rows at
 * all. Wines flow from the stored filters through useWineList and the text search into the rows.
 * Pages without rows get an empty list, so that the list's empty component draws them. The
 * measured positions of the header and the list let a tab or the search field scroll the page into
 * view.
 */
import { useIsFocused } from '@react-navigation/native';
import { useDeferredValue, useEffect, useRef, useState, type ReactNode } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { InfoBoxStandalone } from '@/_shared/design-system/components/charts/InfoBoxStandalone';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import type { WineBottle } from '@/services/model/records/wineRecords';
import { useNewFault } from '../../../frame/components/useNewFault';
import { useFailedChange } from '../components/useFailedChange';
import { useReloadSoon } from '../components/useReloadSoon';
import { useWineCountries } from '../components/useWineCountries';
import { WineListOffers } from '../explore/components/WineOffers';
import { VWCScreens } from '../model/wineEnums';
import { wineCellarSlice } from '../state/wineCellarSlice';
import { RestoreNote } from './components/RestoreNote';
import { WineCellarHeader } from './components/WineCellarHeader';
import { WineEntry } from './components/WineEntry';
import { WineOptionsDrawer } from './components/WineOptionsDrawer';
import { WineSearchRow } from './components/WineSearchRow';
import { WithoutRows } from './components/WithoutRows';
import { searchWines } from './model/searchWines';
import { getWineFilters } from './state/wineFiltersSlice';
import { useWineList } from './useWineList';

/**
 * A single shared array, so that pages without rows give the list the same data on every render.
 */
const NO_WINES: readonly WineBottle[] = [];

/**
 * A missing or unknown number leads to the wine list, so a route's parameter can't select a page
 * that doesn't exist.
 */
const pageOf = (tabView: number | undefined) =>
  Object.values(VWCScreens).find((page) => page === tabView) ?? VWCScreens.WINE_LIST;

interface CellarPagesProps {
  /** The page in the route's parameters. */
  tabView?: number;
  /** Rendered at the top, and scrolled with the page. */
  children?: ReactNode;
}

/** The active cellar's statistics, wines, rack and wishlist. One of them is shown at a time. */
export function CellarPages({ tabView, children }: CellarPagesProps) {
  // The page isn't kept in state here. It's derived from the parameter on each render, so whoever
  // changes the parameter changes the page.
  const dispatch = useAppDispatch();
  const page = pageOf(tabView);
  const onlyFavourites = page === VWCScreens.FAVORITE;
  const { wines, isWhole, status, loadWhole, loadNextPage } = useWineList(
    useAppSelector(getWineFilters),
    onlyFavourites,
  );
  const reloadSoon = useReloadSoon();
  const [text, setText] = useState('');
  /** Deferred, so that typing isn't delayed by rendering the results. */
  const searched = useDeferredValue(text);
  // The wine whose options are open in the drawer. Undefined means that the drawer is closed.
  const [chosen, setChosen] = useState<WineBottle>();
  const list = useRef<FlatList<WineBottle>>(null);
  // Where the page's head starts within the list's header. It's measured on layout, as it moves
  // with the height of the children above it. Added to the list's height it gives the minimum
  // height of the content: with 500 and 700 that's 1200, so the list can still scroll to 500 when
  // there are no rows.
  const [top, setTop] = useState(0);
  const [height, setHeight] = useState(0);
  // Tells the page of filters which list to filter. Only while focused, as another list may be mounted below this one.
  const isFocused = useIsFocused();
  // Runs again when the focus returns, because a list above this one may have set the flag to its
  // own value meanwhile.
  useEffect(() => {
    if (isFocused) dispatch(wineCellarSlice.actions.setFavoriteFilter(onlyFavourites));
  }, [dispatch, isFocused, onlyFavourites]);
  useFailedChange();
  const countries = useWineCountries();
  // The children are at the top of the list, so it jumps there when a new fault appears, even if
  // someone has scrolled down to the wines.
  useNewFault(() => list.current?.scrollToOffset({ offset: 0, animated: false }));

  /** Scrolls to the selected page, as it may be hidden below the zones. */
  const scrollToPage = () => list.current?.scrollToOffset({ offset: top });
  const open = (next: VWCScreens) => {
    // The new parameter comes back as tabView, which renders the other page.
    NavigationService.setParams<'WineList'>({ tabView: next });
    scrollToPage();
  };

  const hasRows = page === VWCScreens.WINE_LIST || onlyFavourites;
  // The rows follow the deferred text, while the field and the checks for an empty search use the
  // current one, so for a moment the rows may still match the previous input. An empty result only
  // counts as finding nothing if the whole list is loaded, since a wine that isn't loaded yet
  // could match.
  const found = hasRows ? searchWines(wines, searched, countries) : NO_WINES;
  return (
    <>
      <FlatList
        ref={list}
        data={found}
        keyExtractor={({ id }) => id}
        renderItem={({ item }) => <WineEntry wine={item} onCounted={reloadSoon} onMore={setChosen} />}
        ListHeaderComponent={
          <View style={styles.head}>
            {children}
            <RestoreNote />
            <View style={styles.pageHead} onLayout={({ nativeEvent }) => setTop(nativeEvent.layout.y)}>
              <WineCellarHeader tabView={page} onOpen={open} />
              {hasRows && !status && (
                <WineSearchRow
                  text={text}
                  findsNothing={isWhole && found.length === 0}
                  onChange={setText}
                  onFocus={scrollToPage}
                />
              )}
              {hasRows && loadWhole && (
                <InfoBoxStandalone
                  type="warning"
                  description={translate('WC.WINE_LIST.NOT_WHOLE')}
                  button={{ label: translate('GLOBALS.GENERAL.TRY_AGAIN'), onPress: loadWhole, testID: 'load-whole' }}
                />
              )}
            </View>
          </View>
        }
        ListEmptyComponent={<WithoutRows page={page} isSearching={text !== ''} onShowAll={() => setText('')} />}
        ListFooterComponent={page === VWCScreens.WINE_LIST && !status && text === '' ? WineListOffers : undefined}
        onEndReached={loadNextPage}
        initialNumToRender={5}
        maxToRenderPerBatch={4}
        windowSize={9}
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
        // The minimum height keeps the header at its position, even if there are few results or the page is loading.
        contentContainerStyle={[styles.content, (text !== '' || !hasRows) && { minHeight: top + height }]}
      />
      {chosen && <WineOptionsDrawer wine={chosen} onClose={() => setChosen(undefined)} />}
    </>
  );
}

const styles = StyleSheet.create({
  content: {
    gap: 8,
    padding: 16,
    paddingBottom: 130,
    width: '100%',
    maxWidth: 640,
    alignSelf: 'center',
  },
  head: { gap: 16, marginBottom: 8 },
  pageHead: { gap: 16 },
});
