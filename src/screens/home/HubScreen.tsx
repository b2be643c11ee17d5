/*
 * Draws the home as one virtualized list, with the pins, the widgets and the headings in its
 * header and footer so that they scroll along with the cards. Two selectors split the appliances
 * into pinned and other ones: the pins go to the header, and the others become the cards. The
 * number of cards decides whether banner and widgets stand in the header or in the footer. These
 * two and the gamification wait until the appliances are loaded.
 */
import { FlatList, Platform, StyleSheet, View, type ListRenderItem } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useDesignSystem } from '@/_shared/design-system/components/DesignSystemProvider';
import { useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { HomeCard } from './cards/HomeCard';
import { useCardIds } from './cards/useCardIds';
import { afterCards } from './components/afterCards';
import { getPinnedAddresses, getUnpinnedAddresses } from './arrangedAppliances';
import { HeaderHub } from './components/HeaderHub';
import { HomeHeader } from './components/HomeHeader';
import { LastKnownNote } from './components/LastKnownNote';
import { NoCards } from './components/NoCards';
import { PinnedAppliancesSection } from './components/PinnedAppliancesSection';
import { WidgetPlaceholders } from './components/WidgetPlaceholders';

/** With more cards than this below the pinned ones, the widgets stand between the two. */
const SHORT_LIST = 5;

/**
 * The import stands inside the function, so loading the home doesn't by itself load the section's
 * module. Only the widgets hand over placeholders; the other three parts have none.
 */
const Widgets = afterCards(
  'HubWidgetsSection',
  async () => (await import('./arrangement/components/HubWidgetsSection')).HubWidgetsSection,
  WidgetPlaceholders,
);
const Gamification = afterCards(
  'GamificationComponent',
  async () => (await import('./gamification/GamificationComponent')).GamificationComponent,
);
const FeatureBanner = afterCards(
  'HomeFeatureBanner',
  async () => (await import('@/screens/content/banners/components/NewFeatureBanner')).HomeFeatureBanner,
);
const Companions = afterCards('HubCompanions', async () => (await import('./logics/HubCompanions')).HubCompanions);

/**
 * Declared outside the component so that the list gets the same function on each render. One
 * created inside would count as a changed prop each time.
 */
const renderCard: ListRenderItem<string> = ({ item }) => <HomeCard id={item} />;
const Gap = () => <View style={styles.gap} />;

/** The home screen: pinned appliances, widgets and the other appliances, as a virtualized list. */
export function HubScreen() {
  const { colors } = useDesignSystem().semanticTkn;
  const { top, bottom } = useSafeAreaInsets();
  const isLoaded = useAppSelector(appliancesSlice.selectors.isListLoaded);
  const pinned = useAppSelector(getPinnedAddresses);
  const others = useAppSelector(getUnpinnedAddresses);
  const cards = useCardIds(others);
  const hasPins = pinned.length > 0;
  // Without pins there is nothing to stand between, so the widgets go to the footer however many
  // cards there are. With pins, 6 cards put them above the cards, and 5 leave them below.
  const areWidgetsBetween = hasPins && cards.length > SHORT_LIST;
  // Placed in header or footer under opposite conditions, so the widgets can't appear twice. Until
  // the appliances are loaded this is false, which React draws as nothing.
  const helpers = isLoaded && (
    <>
      <FeatureBanner />
      <Widgets />
    </>
  );

  // The heading above the cards needs one other appliance when there are pins, but two when there
  // are none, as a single appliance leaves nothing to arrange. Its button to the arranging page
  // appears only without pins.
  const header = (
    <>
      <HomeHeader />
      <View style={styles.sections}>
        {hasPins && <PinnedAppliancesSection pinned={pinned} />}
        {areWidgetsBetween && helpers}
        {others.length > (hasPins ? 0 : 1) && (
          <HeaderHub
            title={translate(hasPins ? 'HUBS.APPLIANCES.MORE' : 'HUBS.APPLIANCES.ALL')}
            buttonText={hasPins ? undefined : translate('HUBS.APPLIANCES.ARRANGE')}
            onPressButtonText={() => NavigationService.navigate('HubApplianceList')}
          />
        )}
      </View>
    </>
  );

  return (
    <View style={[styles.page, { backgroundColor: colors.kuv_sem_color_surface_low, paddingTop: top }]}>
      <LastKnownNote />
      <FlatList
        data={cards}
        keyExtractor={(id) => id}
        renderItem={renderCard}
        ListHeaderComponent={header}
        ListEmptyComponent={hasPins ? undefined : NoCards}
        ListFooterComponent={
          <View style={styles.foot}>
            {!areWidgetsBetween && helpers}
            {isLoaded && <Gamification />}
          </View>
        }
        ItemSeparatorComponent={Gap}
        contentContainerStyle={[styles.list, { paddingBottom: bottom + 24 }]}
        initialNumToRender={hasPins ? 3 : 7}
        maxToRenderPerBatch={10}
        windowSize={9}
      />
      <Companions />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  list: {
    width: '100%',
    maxWidth: 640,
    alignSelf: 'center',
    paddingHorizontal: 16,
    // When one card changes, a browser lays out every child of a flex column again, but not every child of a block.
    ...Platform.select({ web: { display: 'block' as 'flex' } }),
  },
  sections: { gap: 16, paddingBottom: 4 },
  foot: { gap: 16, paddingTop: 16 },
  gap: { height: 8 },
});
