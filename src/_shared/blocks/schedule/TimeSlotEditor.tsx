import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { IconButton } from '@/_shared/design-system/components/button/IconButton';
import { ItemAction } from '@/_shared/design-system/components/items/ItemAction';
import { ItemFrame } from '@/_shared/design-system/components/items/ItemFrame';
import { ListItem } from '@/_shared/design-system/components/items/ListItem';
import { ItemCore } from '@/_shared/design-system/components/lists/ItemCore';
import { translate } from '@/app/core/translate';
import { byStart, inFreeTime, passesMidnight, slotText, type TimeSlot } from './model/timeSlots';
import { SlotDrawer, type SlotRules } from './SlotDrawer';

interface TimeSlotEditorProps<Slot> extends SlotRules<Slot> {
  slots: readonly Slot[];
  /** Called with the slots sorted by their start. */
  onChange: (slots: Slot[]) => void;
  /** The default for an added slot; it's moved to the next free time. */
  newSlot: Slot;
  maxSlots?: number;
  /**
   * Whether a confirmed slot replaces another one that it overlaps. Without this function, overlapping slots can't be
   * confirmed.
   */
  givesWay?: (other: Slot, confirmed: Slot) => boolean;
  /** The second line of a slot's row. */
  describe?: (slot: Slot) => string;
}

/** An editor for the slots of a day: they can be added, changed and removed, and never overlap. */
export function TimeSlotEditor<Slot extends TimeSlot>(props: TimeSlotEditorProps<Slot>) {
  const { slots, onChange, newSlot, maxSlots = Infinity, givesWay, describe, taken = [], ...rules } = props;
  const [isOpen, setIsOpen] = useState(false);
  // Kept unchanged during the drawer's closing animation.
  const [edited, setEdited] = useState<{ slot: Slot; others: readonly Slot[] }>({ slot: newSlot, others: [] });

  const without = (slot: Slot) => slots.filter((other) => other !== slot);
  const proposed = () =>
    inFreeTime(newSlot, [...slots, ...taken], (slot) => !slots.some((other) => givesWay?.(other, slot)));
  const open = (slot: Slot, others: readonly Slot[]) => {
    setEdited({ slot, others });
    setIsOpen(true);
  };

  return (
    <>
      <ListItem>
        {slots.map((slot) => (
          <View key={`${slot.start} ${slot.end} ${slot.days?.join()}`} style={styles.row}>
            <View style={styles.slot}>
              <ItemFrame onPress={() => open(slot, without(slot))}>
                <ItemCore
                  title={slotText(slot)}
                  description={[describe?.(slot), passesMidnight(slot) && translate('BLOCKS.SCHEDULE.ENDS_NEXT_DAY')]
                    .filter(Boolean)
                    .join(' · ')}
                />
              </ItemFrame>
            </View>
            <IconButton
              iconMonochromeName="icon.cross.delete"
              accessibilityLabel={translate('BLOCKS.SCHEDULE.REMOVE_SLOT', { slot: slotText(slot) })}
              onPress={() => onChange(without(slot))}
            />
          </View>
        ))}
        <ItemAction
          isVisible={slots.length < maxSlots}
          title={translate('BLOCKS.SCHEDULE.ADD_SLOT')}
          iconMonochromeName="icon.cool.add"
          onPress={() => open(proposed(), slots)}
        />
      </ListItem>
      <SlotDrawer
        {...rules}
        isVisible={isOpen}
        title={translate('BLOCKS.SCHEDULE.SLOT')}
        value={edited.slot}
        taken={givesWay ? taken : [...edited.others, ...taken]}
        replacedBy={givesWay && ((slot) => edited.others.filter((other) => givesWay(other, slot)))}
        onConfirm={(slot) => onChange(byStart([...edited.others.filter((other) => !givesWay?.(other, slot)), slot]))}
        onClose={() => setIsOpen(false)}
      />
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingEnd: 4 },
  slot: { flex: 1 },
});
