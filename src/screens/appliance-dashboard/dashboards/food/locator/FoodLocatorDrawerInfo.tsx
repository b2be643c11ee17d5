/*
 * Shows the food locator's explanation in a bottom sheet; it keeps no state, so the caller decides
 * when it opens and closes.
 */
import { BottomSheet } from '@/_shared/design-system/components/sheet/BottomSheet';
import { translate } from '@/app/core/translate';

export const FoodLocatorDrawerInfo = ({ isOpen, onClose }: { isOpen: boolean; onClose: () => void }) => (
  <BottomSheet.Standard
    isVisible={isOpen}
    onClose={onClose}
    title={translate('REF.FOOD_LOCATOR.TITLE').toUpperCase()}
    description={translate('REF.FOOD_LOCATOR.FOOD_LOCATOR_DRAWER_INFO')}
  />
);
