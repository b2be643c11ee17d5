/*
 * Offers two ways into garment care, scanning a label or opening the wardrobe, and each entry
 * navigates to its own page. The wardrobe entry mentions the number of garments when there are
 * any.
 */
import { Box } from '@/_shared/design-system/components/Box';
import { Item } from '@/_shared/design-system/components/items/Item';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { packagedAddress } from '@/media/pictures/model/contentPicture';
import { getQuickActionDrawerDescriptions } from '../../laundry/model/getQuickActionDrawerDescriptions';
import { garmentsSlice } from '../state/garmentsSlice';
import { useWardrobe } from './useWardrobe';

export function ScanOrWardrobeScreen() {
  // With 0 the entry falls back to its general description, so a wardrobe that isn't loaded yet
  // looks the same as an empty one.
  const count = useAppSelector(garmentsSlice.selectors.getCountGarments);
  // Called without using its status or retry: this page shows neither loading nor failure, and
  // both entries stay usable meanwhile.
  useWardrobe();
  return (
    <PageFrame subtitle={getQuickActionDrawerDescriptions('INVENTORY', undefined)}>
      <Box gap={12}>
        <Item.Image
          image={{ uri: packagedAddress('care-label-scan') }}
          title={translate('WARDROBE.SCAN')}
          description={translate('WARDROBE.SCAN_DESCRIPTION')}
          onPress={() => NavigationService.navigate('GarmentLabelScan')}
        />
        <Item.Image
          image={{ uri: packagedAddress('care-wardrobe') }}
          title={translate('WARDROBE.OPEN')}
          description={
            count > 0 ? translate('WARDROBE.COUNT', { number: count }) : translate('WARDROBE.OPEN_DESCRIPTION')
          }
          onPress={() => NavigationService.navigate('Wardrobe')}
        />
      </Box>
    </PageFrame>
  );
}
