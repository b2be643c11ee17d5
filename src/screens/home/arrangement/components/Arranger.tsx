/*
 * Lets the user switch between two views of the same entries: one to pin and unpin them, the other
 * to drag them into order. It keeps only the chosen view as state. Pins and order belong to the
 * parent, which gets each change through `onPin` or `onReorder` and must pass changed entries back
 * for the lists to show it.
 */
import { useState, type ReactNode } from 'react';
import { FlatList } from 'react-native';
import { SegmentedControl } from '@/_shared/blocks/segmented-control/SegmentedControl';
import { Box } from '@/_shared/design-system/components/Box';
import { Item } from '@/_shared/design-system/components/items/Item';
import { List } from '@/_shared/design-system/components/items/List';
import { Shield } from '@/_shared/design-system/components/taps/Shield';
import { translate } from '@/app/core/translate';
import { NotificationIds } from '@/notifications/model/NotificationIds';
import { useNotification } from '@/notifications/useNotification';
import { PinHeading } from '../../components/PinHeading';
import { withUniqueTitles, type Arrangeable } from '../model/Arrangeable';

interface ArrangerProps {
  entries: readonly Arrangeable[];
  /** How many may be pinned. */
  limit: number;
  /** The part above the others, around the rows of the pinned ones. */
  renderPinned: (rows: ReactNode[]) => ReactNode;
  /**
   * `isPinned` is the state wanted after the press, not the present one.
   */
  onPin: (key: string, isPinned: boolean) => void;
  /**
   * Gets keys in their new order, with pinned entries and others in one list.
   */
  onReorder: (keys: string[]) => void;
  /** Below the rows that can be pinned. */
  children?: ReactNode;
}

const PinRow = ({ entry, onPress }: { entry: Arrangeable; onPress: (entry: Arrangeable) => void }) => (
  <Item.Action
    title={entry.title}
    iconMonochromeName={entry.isPinned ? 'icon.cross.pin-filled' : 'icon.cross.pin-outlined'}
    accessibilityLabel={translate(entry.isPinned ? 'HUBS.ARRANGE.UNPIN' : 'HUBS.ARRANGE.PIN', { name: entry.title })}
    onPress={() => onPress(entry)}
  />
);

const Gap = () => <Box height={8} />;

function PinList({ entries, limit, renderPinned, onPin, children }: ArrangerProps) {
  const { toastMessageV2, isAlreadyPushed } = useNotification();
  // Filtering keeps the order of the entries, so both parts follow the order set in the other
  // view.
  const pinned = entries.filter(({ isPinned }) => isPinned);
  const others = entries.filter(({ isPinned }) => !isPinned);

  const press = ({ key, isPinned }: Arrangeable) => {
    // Unpinning works even at or above the limit; only a new pin needs room. With a limit of 4 and
    // 4 pinned, pressing another row leads to the toast and `onPin` isn't called.
    if (isPinned || pinned.length < limit) return onPin(key, !isPinned);
    const id = NotificationIds.GENERAL_ID.DISABLED_REASON;
    // Repeated presses at the limit don't push the same toast again.
    if (!isAlreadyPushed(id)) toastMessageV2(id, { text: translate('HUBS.ARRANGE.LIMIT', { limit }), timeout: 2500 });
  };

  return (
    <>
      <FlatList
        data={others}
        renderItem={({ item }) => <PinRow entry={item} onPress={press} />}
        ItemSeparatorComponent={Gap}
        showsVerticalScrollIndicator={false}
        ListHeaderComponent={
          <Box gap={24}>
            {renderPinned(pinned.map((entry) => <PinRow key={entry.key} entry={entry} onPress={press} />))}
            {others.length > 0 && <PinHeading title={translate('HUBS.APPLIANCES.OTHER_APPLIANCES')} />}
          </Box>
        }
        ListFooterComponent={<Box paddingTop={24}>{children}</Box>}
      />
      {/* A pressed row leaves its place, and the next one comes under the finger. */}
      <Shield key={pinned.map(({ key }) => key).join()} />
    </>
  );
}

function OrderList({ entries, onReorder }: ArrangerProps) {
  // Dragged items come back without their keys, so the title has to lead to the key. Two equal
  // titles would leave only the later key in the map, and one entry would be lost from the order.
  // A title that isn't found is dropped.
  const keys = new Map(entries.map(({ title, key }) => [title, key]));
  return (
    <List.Draggable
      data={entries.map(({ title, isPinned, icon }) => ({
        title,
        description: isPinned ? translate('HUBS.ARRANGE.PINNED') : undefined,
        leadingIcon: icon && { iconMonochromeName: icon },
      }))}
      onReorder={(moved) => onReorder(moved.flatMap(({ title }) => keys.get(title) ?? []))}
    />
  );
}

/** Pins appliances or widgets, and puts them in order. It scrolls by itself. */
export function Arranger(given: ArrangerProps) {
  // Has to happen before the entries reach `OrderList`, which finds keys by title.
  const props = { ...given, entries: withUniqueTitles(given.entries) };
  // Only the chosen view is mounted, so a list starts from the top again after switching.
  const [task, setTask] = useState<'pin' | 'order'>('pin');
  return (
    <Box flex={1} gap={16}>
      <SegmentedControl
        segments={[
          { value: 'pin', label: translate('HUBS.ARRANGE.PINS') },
          { value: 'order', label: translate('HUBS.ARRANGE.ORDER') },
        ]}
        value={task}
        onChange={setTask}
        accessibilityLabel={translate('GLOBALS.GENERAL.EDIT')}
      />
      {task === 'pin' ? <PinList {...props} /> : <OrderList {...props} />}
    </Box>
  );
}
