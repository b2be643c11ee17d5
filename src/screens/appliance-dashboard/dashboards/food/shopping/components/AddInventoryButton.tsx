/*
 * Renders the labelled secondary button for adding an inventory; what a press does is left to the
 * `addNewInventory` callback.
 */
import { ActionButton } from '@/_shared/design-system/components/button/ActionButton';
import { translate } from '@/app/core/translate';
import { GlyphMap } from '@/generated/icons/glyphs';

export const AddInventoryButton = ({ addNewInventory }: { addNewInventory: () => void }) => (
  <ActionButton
    variant="secondary"
    iconMonochromeName={GlyphMap['add-circle']}
    label={translate('REF.INVENTORY.ADD_INVENTORY')}
    onPress={addNewInventory}
  />
);
