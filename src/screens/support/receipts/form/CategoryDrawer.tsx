/*
 * Offers the given categories for choice, with a second button that leads on to adding a new one.
 * It holds no state, and reports each outcome through its callbacks.
 */
import { ChoiceDrawer } from '@/_shared/blocks/option-drawer/ChoiceDrawer';
import { translate } from '@/app/core/translate';
import { categoryName } from '../wallet/categoryName';

/** After the drawer's closing animation, as its window traps the focus until then. */
const AFTER_DRAWER_MS = 500;

interface CategoryDrawerProps {
  isVisible: boolean;
  categories: readonly string[];
  onClose: () => void;
  onConfirm: (category: string) => void;
  onAdd: () => void;
}

export const CategoryDrawer = ({ categories, onAdd, ...drawer }: CategoryDrawerProps) => (
  <ChoiceDrawer
    {...drawer}
    title={translate('RECEIPTS.CATEGORY')}
    description={translate('HUBS.RECEIPT_WALLET.CATEGORY_DRAWER_SUBTITLE')}
    choices={categories.map((value) => ({ value, label: categoryName(value) }))}
    value={undefined}
    secondaryButton={{
      iconMonochromeName: 'icon.commmon.plus',
      label: translate('HUBS.RECEIPT_WALLET.ADD_CATEGORY_TEXT'),
      onPress() {
        // Closing has to come before onAdd. The edit screen sets the same state in both callbacks,
        // so the reverse order would close the name dialog again.
        drawer.onClose();
        setTimeout(onAdd, AFTER_DRAWER_MS);
      },
      testID: 'add-category',
    }}
  />
);
