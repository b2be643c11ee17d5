import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { Offers } from '@/screens/content/campaigns/components/Offers';
import { getActiveCampaigns, getCurrentCampaignManager } from '@/screens/content/campaigns/model/currentCampaigns';
import { offersOfTickets } from '@/screens/content/campaigns/offers';
import { campaignsSlice } from '@/screens/content/campaigns/state/campaignsSlice';
import { getInventoryBannerData } from '@/screens/content/campaigns/ticketData';

const { actions, selectors } = campaignsSlice;

/** Promotions for people who use the food inventory. */
export function StorageOffers() {
  const dispatch = useAppDispatch();
  const managers = getCurrentCampaignManager(useAppSelector(selectors.selectSmartStorageCampaignsManager));
  const contents = getActiveCampaigns(managers, useAppSelector(selectors.selectSmartStorageExternalCampaigns));
  useEffect(() => {
    dispatch(actions.retrieveSmartStorageCampaignsManagerAction());
    dispatch(actions.retrieveSmartStorageExternalCampaignsAction());
  }, [dispatch]);

  const offers = offersOfTickets(getInventoryBannerData(managers, contents));
  return (
    offers.length > 0 && (
      <View style={styles.belowRows}>
        <Offers offers={offers} />
      </View>
    )
  );
}

// Offers are as wide as the page. In its colour they lie below the white group of rows, and cover its last divider.
const styles = StyleSheet.create({ belowRows: { marginTop: -1, paddingTop: 16, backgroundColor: colors.pampas } });
