import { FlatList, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Button } from '@/_shared/design-system/components/button/Button';
import { useDesignSystem } from '@/_shared/design-system/components/DesignSystemProvider';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { loadersSlice } from '@/app/frame/state/loadersSlice';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { ApplianceCard } from './components/ApplianceCard';
import { CardSkeletons } from './components/CardSkeletons';
import { HomeHeader } from './components/HomeHeader';
import { HomeMessage } from './components/HomeMessage';
import { getApplianceOrder } from './components/getApplianceOrder';

/** What stands in for the cards: they are on their way, couldn't be loaded, or there are none. */
function NoCards() {
  const dispatch = useAppDispatch();
  const isLoaded = useAppSelector(appliancesSlice.selectors.isListLoaded);
  // The request's loader is off again, and there is no list.
  const hasFailed = useAppSelector((state) => loadersSlice.selectors.mainSelector(state).retrieveAppliances === false);

  // Has to come before the look at the loader, which is off after a successful request too. As
  // this is drawn only for an empty list, a loaded one means that there are no appliances.
  if (isLoaded) {
    return (
      <HomeMessage
        illustration="NO_APPLIANCES"
        title="HUBS.HOME.EMPTY_TITLE"
        description="HUBS.HOME.EMPTY_DESCRIPTION"
      />
    );
  }
  // Only a loader that is exactly false counts as a failure. One that has no value yet shows the
  // skeletons, just like one that is running, so no error flashes up before the first request.
  if (!hasFailed) return <CardSkeletons />;
  return (
    <HomeMessage
      illustration="WIFI_UNAVAILABLE"
      title="HUBS.HOME.FAILED_TITLE"
      description="HUBS.HOME.FAILED_DESCRIPTION"
    >
      <Button.Action
        label={translate('GLOBALS.GENERAL.TRY_AGAIN')}
        onPress={() => dispatch(appliancesSlice.actions.retrieveAppliances())}
      />
    </HomeMessage>
  );
}

/** The home: a card for each appliance. Only the cards in sight are drawn, and each follows its own appliance. */
export function MyAppliancesScreen() {
  const { colors } = useDesignSystem().semanticTkn;
  const { top, bottom } = useSafeAreaInsets();
  const macAddresses = useAppSelector(getApplianceOrder);

  return (
    <View style={[styles.page, { backgroundColor: colors.kuv_sem_color_surface_low, paddingTop: top }]}>
      <FlatList
        data={macAddresses}
        keyExtractor={(macAddress) => macAddress}
        renderItem={({ item }) => <ApplianceCard macAddress={item} />}
        ListHeaderComponent={HomeHeader}
        ListEmptyComponent={NoCards}
        ItemSeparatorComponent={Gap}
        contentContainerStyle={[styles.list, { paddingBottom: bottom + 24 }]}
        initialNumToRender={10}
        maxToRenderPerBatch={10}
        windowSize={7}
      />
    </View>
  );
}

/**
 * Can stand below the screen that uses it, as it is read when the screen renders, and by then the
 * whole module has run.
 */
const Gap = () => <View style={styles.gap} />;

const styles = StyleSheet.create({
  page: { flex: 1 },
  list: { width: '100%', maxWidth: 640, alignSelf: 'center', paddingHorizontal: 16 },
  gap: { height: 8 },
});
