/*
 * Lists the slots for emergency contacts, one row each, whether filled or not. A filled slot shows
 * name and number, an empty one its placeholder and a general subtitle. A press hands over the
 * whole slot, so the parent can tell the two cases apart.
 */
import { Item } from '@/_shared/design-system/components/items/Item';
import { List } from '@/_shared/design-system/components/items/List';
import { translate } from '@/app/core/translate';
import { PurifierAddCircle } from '@/generated/icons/airPurifier';
import type { ContactSlot } from '../model/contactSlots';

export function COAlertContactList({
  slots,
  onPress,
}: {
  slots: readonly ContactSlot[];
  onPress: (slot: ContactSlot) => void;
}) {
  // slot.id serves as key and testID, so it must be unique in the list.
  return (
    <List.Item>
      {slots.map((slot) => (
        <Item.Semantic
          key={slot.id}
          title={slot.contact?.name ?? translate(slot.placeholder)}
          description={
            slot.contact
              ? `${slot.contact.prefix} ${slot.contact.phoneNumber}`
              : translate('AP.CO_ALERT.CONTACT_SUBTITLE')
          }
          leadingIcon={{ iconMonochromeName: slot.contact ? 'icon.cross.profile' : PurifierAddCircle }}
          interactionType="navigation"
          onPress={() => onPress(slot)}
          testID={`contact-${slot.id}`}
        />
      ))}
    </List.Item>
  );
}
