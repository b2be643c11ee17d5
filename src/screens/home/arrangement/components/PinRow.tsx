/*
 * Draws one entry with a pin that is filled or outlined by its state. The spoken label names what
 * a press would do, and the press hands over the whole entry.
 */
import { Item } from '@/_shared/design-system/components/items/Item';
import { translate } from '@/app/core/translate';
import type { Arrangeable } from '../model/Arrangeable';

interface PinRowProps {
  entry: Arrangeable;
  onPress: (entry: Arrangeable) => void;
}

export const PinRow = ({ entry, onPress }: PinRowProps) => (
  <Item.Action
    title={entry.title}
    iconMonochromeName={entry.isPinned ? 'icon.cross.pin-filled' : 'icon.cross.pin-outlined'}
    accessibilityLabel={translate(entry.isPinned ? 'HUBS.ARRANGE.UNPIN' : 'HUBS.ARRANGE.PIN', { name: entry.title })}
    onPress={() => onPress(entry)}
  />
);
