import { useIsFocused } from '@react-navigation/native';
import { useDeferredValue, useEffect, useRef, useState, type ReactNode } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import type { WineBottle } from '@/services/model/records/wineRecords';
import { useFailedChange } from '../components/useFailedChange';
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

const NO_WINES: readonly WineBottle[] = [];

const pageOf = (tabView: number | undefined) =>
  Object.values(VWCScreens).find((page) => page === tabView) ?? VWCScreens.WINE_LIST;

interface CellarPagesProps {
  /** The page that is shown first. */
  tabView?: number;
  /** Scrolls away with the page. */
  children?: ReactNode;
}

/** The open cellar's statistics, wines, rack and wishlist, of which one is seen. */
export function CellarPages({ tabView, children }: CellarPagesProps) {
  const dispatch = useAppDispatch();
  const [shown, setShown] = useState({ tabView, page: pageOf(tabView) });
  if (shown.tabView !== tabView) setShown({ tabView, page: pageOf(tabView) });
  const { page } = shown;
  const onlyFavourites = page === VWCScreens.FAVORITE;
  const { wines, status, reload, reloadSoon, loadRest } = useWineList(useAppSelector(getWineFilters), onlyFavourites);
  const [text, setText] = useState('');
  /** The letters come first, and then the wines. */
  const searched = useDeferredValue(text);
  const [chosen, setChosen] = useState<WineBottle>();
  const list = useRef<FlatList<WineBottle>>(null);
  const [top, setTop] = useState(0);
  const [height, setHeight] = useState(0);
  // For the page of filters: the same list may lie below this one.
  const isFocused = useIsFocused();
  useEffect(() => {
    if (isFocused) dispatch(wineCellarSlice.actions.setFavoriteFilter(onlyFavourites));
  }, [dispatch, isFocused, onlyFavourites]);
  useFailedChange();

  /** What was asked for isn't left below the zones. */
  const scrollToPage = () => list.current?.scrollToOffset({ offset: top });
  const open = (next: VWCScreens) => {
    setShown({ tabView, page: next });
    scrollToPage();
  };

  const hasRows = page === VWCScreens.WINE_LIST || onlyFavourites;
  return (
    <>
      <FlatList
        ref={list}
        data={hasRows ? searchWines(wines, searched) : NO_WINES}
        keyExtractor={({ id }) => id}
        renderItem={({ item }) => <WineEntry wine={item} onCounted={reloadSoon} onMore={setChosen} />}
        ListHeaderComponent={
          <View style={styles.head}>
            {children}
            <RestoreNote />
            <View style={styles.pageHead} onLayout={({ nativeEvent }) => setTop(nativeEvent.layout.y)}>
              <WineCellarHeader tabView={page} onOpen={open} />
              {hasRows && !status && <WineSearchRow text={text} onChange={setText} onFocus={scrollToPage} />}
            </View>
          </View>
        }
        ListEmptyComponent={
          <WithoutRows
            page={page}
            status={status}
            reload={reload}
            isSearching={text !== ''}
            onShowAll={() => setText('')}
          />
        }
        onEndReached={loadRest}
        initialNumToRender={5}
        maxToRenderPerBatch={4}
        windowSize={9}
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
        // However little a search or a page that loads has to show, its head stays at the top.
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
