/*
 * Shows two rows about the stored food and a button that opens the page for adding more. The
 * counts come from the food hook, and the inventory's progress tells whether missing food is still
 * on its way. While loading, the rows show bars, but the button can already be used.
 */
import { Box } from '@/_shared/design-system/components/Box';
import { LinkButton } from '@/_shared/design-system/components/button/LinkButton';
import { IconMonochrome } from '@/_shared/design-system/components/icon/IconMonochrome';
import { useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { smartInventorySlice } from '../../food/state/smartInventorySlice';
import { useOpenInventory } from '../../food/useOpenInventory';
import { useStoredFood } from '../../food/useStoredFood';
import { countText } from '../zones/model/countText';
import { RefrigeratorHeaderItem } from './RefrigeratorHeaderItem';

const { getSmartInventoryProgress } = smartInventorySlice.selectors;

/** The number of food items, how many of them expire soon, and a button for adding food. */
export function StoredFoodItems({ macAddress, isLoading: isBusy }: { macAddress: string; isLoading: boolean }) {
  const food = useStoredFood(macAddress);
  const isComing = useAppSelector((state) => getSmartInventoryProgress(state, macAddress) === 'loading');
  const openInventory = useOpenInventory(macAddress);
  // Missing food counts as loading only while its request runs. If the caller is busy, the bars
  // also cover counts that are already known.
  const isLoading = isBusy || (!food && isComing);
  // No food and nothing under way: the whole block disappears. It must stay below the hooks, which
  // React needs in the same order on each render.
  if (!food && !isLoading) return null;
  // The expiry row is a link only for a count above zero; with 0 it's plain text.
  return (
    <>
      <RefrigeratorHeaderItem
        icon={<IconMonochrome name="icon.cool.inventory" size="xs" />}
        text={countText('STORED', food?.count)}
        isLoading={isLoading}
      />
      <RefrigeratorHeaderItem
        icon={<IconMonochrome name="icon.cross.time" size="xs" />}
        text={countText('EXPIRING', food?.expiring)}
        onPress={food?.expiring ? () => openInventory({ byExpiry: true }) : undefined}
        isLoading={isLoading}
      />
      {/* Further away, as its press area would cover the row above. */}
      <Box alignItems="flex-start" marginTop={8}>
        <LinkButton
          label={translate('REF.HEADER.ADD_FOOD')}
          numberOfLines={2}
          isOnColor
          onPress={() => NavigationService.navigate('SmartInventoryAddItem', { macAddress })}
        />
      </Box>
    </>
  );
}
