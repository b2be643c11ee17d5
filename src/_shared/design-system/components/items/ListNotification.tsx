/*
 * Turns notification elements into a virtualised list in which each row sits in a swipe wrapper.
 * The callbacks are read from the props of the row elements themselves, so the list needs no
 * handlers of its own.
 */
import { isValidElement, type ReactElement, type ReactNode } from 'react';
import { FlatList, View } from 'react-native';
import { useDesignSystem } from '../DesignSystemProvider';
import type { ItemNotificationProps } from './ItemNotification';
import { SwipeWrapper } from './SwipeWrapper';
import { visibleRows } from './visibleRows';

interface ListNotificationProps {
  /** Notification rows. */
  children?: ReactNode;
  ListEmptyComponent?: ReactElement;
}

/**
 * A swipe to the right deletes and one to the left marks as read. A direction without a callback
 * is disabled, and so is marking a row that is already read.
 */
const renderRow = ({ item: row }: { item: ReactElement }) => {
  const { onDelete, onRead, isRead = false } = isValidElement<ItemNotificationProps>(row) ? row.props : {};
  return (
    <SwipeWrapper
      swipeToRight={{ onSwipeComplete: onDelete }}
      swipeToLeft={{ onSwipeComplete: onRead }}
      disableToRight={!onDelete}
      disableToLeft={!onRead || isRead}
    >
      {row}
    </SwipeWrapper>
  );
};

/**
 * `FlatList` renders this between rows only, not before the first or after the last.
 */
function RowGap() {
  const { list } = useDesignSystem().componentTkn;
  return <View style={{ height: list.kuv_comp_listSelect_itemsGap }} />;
}

/** Notices that can be deleted or marked as read by a swipe. A virtualised list that scrolls by itself. */
export const ListNotification = ({ children, ListEmptyComponent }: ListNotificationProps) => (
  <FlatList
    data={visibleRows(children, true)}
    keyExtractor={({ key }, index) => key ?? String(index)}
    renderItem={renderRow}
    ItemSeparatorComponent={RowGap}
    ListEmptyComponent={ListEmptyComponent}
  />
);

ListNotification.displayName = 'List.Notification';
