/*
 * Shows the events of a wine cellar as a list of cards, narrowed by the filters in the route's
 * params. `useHistory` turns these filters into the entries and the page's status. A card doesn't
 * open a drawer itself: it reports an errand, which this screen keeps in its state and passes to
 * `HistoryDrawers`. Cards and drawers share one `wishlist`, so the heart on a card and the menu's
 * wording have the same source.
 */
import { useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { BadgeDigit } from '@/_shared/design-system/components/badges/BadgeDigit';
import { IconButton } from '@/_shared/design-system/components/button/IconButton';
import { InfoBoxStandalone } from '@/_shared/design-system/components/charts/InfoBoxStandalone';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { Typography } from '@/_shared/design-system/components/Typography';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { translate } from '@/app/core/translate';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { StaleWhileOffline } from '../../../components/StaleWhileOffline';
import { WineRowsSkeleton } from '../list/components/WineRowsSkeleton';
import { BOTTLE_OVERHANG, EventCard, type HistoryErrand } from './components/EventCard';
import { HistoryDrawers } from './components/HistoryDrawers';
import { HistoryInfo } from './components/HistoryInfo';
import { countFilters, noFilters } from './model/historyFilters';
import { useHistory } from './useHistory';
import { useWishlist } from './useWishlist';

/** The history of a cellar's wines, newest first. */
export function WineHistoryList() {
  const { filters = noFilters } = useKuvRoute<'WineHistoryList'>().params;
  // `loadWhole` is a flag as well as an action: the warning is shown only while it's set, and the
  // warning's button calls it.
  const { activities, status, reload, loadWhole } = useHistory(filters);
  const wishlist = useWishlist();
  // There is a single errand, so at most one drawer is open. Undefined means none, and it also
  // unmounts `HistoryDrawers`.
  const [errand, setErrand] = useState<HistoryErrand>();
  const [isInfoOpen, setIsInfoOpen] = useState(false);
  // Besides the badge, this decides what an empty list says. With filters, nothing was found and
  // the button shows all entries; without them, the history itself is empty and the button leads
  // to adding a wine.
  const filterCount = countFilters(filters);

  const addWine = {
    label: translate('WC.WINE_LIST.EMPTY_STATE_BUTTON'),
    onPress: () => NavigationService.navigate(Screen.AddBottle, {}),
  };
  // The filters live in the route's params, so they are cleared by navigating to this same screen
  // and not by setting state.
  const showAll = {
    label: translate('WC.WINE_HISTORY.SHOW_ALL'),
    onPress: () => NavigationService.navigate('WineHistoryList', { filters: noFilters }),
  };
  // The page must not scroll, because the `FlatList` does so itself and would lose its windowing
  // inside another vertical scroll view. It first renders 5 cards, then up to 4 per batch, and a
  // `windowSize` of 9 keeps about four screen heights above and four below the visible one.
  return (
    <PageFrame
      status={status}
      onRetry={reload}
      skeleton={<WineRowsSkeleton />}
      emptyState={{
        illustrationName: 'SEARCH',
        title: translate(filterCount > 0 ? 'WC.WINE_HISTORY.NOTHING_FOUND' : 'WC.WINE_HISTORY.EMPTY_TITLE'),
        description: filterCount > 0 ? undefined : translate('WC.WINE_HISTORY.EMPTY_DESCRIPTION'),
        button: filterCount > 0 ? showAll : addWine,
      }}
      isScrollable={false}
    >
      <StaleWhileOffline />
      <View style={styles.head}>
        <Typography variant="body_md_regular" style={styles.count}>
          {translate('WC.WINE_HISTORY.COUNT', { count: activities.length })}
        </Typography>
        <IconButton
          iconMonochromeName="icon.cross.info"
          accessibilityLabel={translate('WC.WINE_HISTORY.ABOUT')}
          onPress={() => setIsInfoOpen(true)}
        />
        <View>
          <IconButton
            iconMonochromeName="icon.cross.filter"
            accessibilityLabel={translate('GLOBALS.GENERAL.FILTER')}
            onPress={() => NavigationService.navigate('WineHistoryFilters', { filters })}
            testID="filter-history"
          />
          {filterCount > 0 && (
            <View style={styles.badge}>
              <BadgeDigit label={String(filterCount)} backgroundColor={colors.veniceBlu} color={colors.solidWhite} />
            </View>
          )}
        </View>
      </View>
      {loadWhole && (
        <InfoBoxStandalone
          type="warning"
          description={translate('WC.WINE_HISTORY.NOT_WHOLE')}
          button={{ label: translate('GLOBALS.GENERAL.TRY_AGAIN'), onPress: loadWhole, testID: 'load-whole' }}
        />
      )}
      <FlatList
        data={activities}
        keyExtractor={({ id }) => id}
        renderItem={({ item }) => <EventCard activity={item} isOnWishlist={wishlist.isOnWishlist} onOpen={setErrand} />}
        initialNumToRender={5}
        maxToRenderPerBatch={4}
        windowSize={9}
        showsVerticalScrollIndicator={false}
        style={styles.list}
        contentContainerStyle={styles.cards}
      />
      {errand && <HistoryDrawers errand={errand} wishlist={wishlist} onClose={() => setErrand(undefined)} />}
      <HistoryInfo isVisible={isInfoOpen} onClose={() => setIsInfoOpen(false)} />
    </PageFrame>
  );
}

/**
 * The list's negative margins widen it by 16 on both sides. The cards' start padding of 16 takes
 * that back, while the end padding of 32 leaves exactly the room into which a bottle extends, so
 * that the list's edge doesn't cut it off. The badge ignores touches, so a press on it reaches the
 * filter button below.
 */
const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', marginBottom: -16 },
  count: { flex: 1 },
  badge: { position: 'absolute', top: 0, end: 0, pointerEvents: 'none' },
  list: { marginHorizontal: -16 },
  cards: { gap: 12, paddingStart: 16, paddingEnd: BOTTLE_OVERHANG, paddingBottom: 48 },
});
