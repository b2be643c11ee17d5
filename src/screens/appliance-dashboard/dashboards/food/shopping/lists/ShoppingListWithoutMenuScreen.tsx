/*
 * Puts the active appliance's shopping lists into a titled page frame that doesn't scroll by
 * itself. The overview is left out while macAddress is empty or missing, so the page then has only
 * its title.
 */
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { useLastActionToast } from '../useLastActionToast';
import { ShoppingListsOverview } from './ShoppingListsOverview';

/** The active refrigerator's shopping lists on a page of their own. */
export function ShoppingListWithoutMenuScreen() {
  const macAddress = useAppSelector(appliancesSlice.selectors.getActiveApplianceId);
  // Runs even while there is no macAddress.
  useLastActionToast();
  return (
    <PageFrame title={translate('REFRIGERATOR_MENU.SHOPPING_LIST')} isScrollable={false}>
      {!!macAddress && <ShoppingListsOverview macAddress={macAddress} view="refrigerator" />}
    </PageFrame>
  );
}
