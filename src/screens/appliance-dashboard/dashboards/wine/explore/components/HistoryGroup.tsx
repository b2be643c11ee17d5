/*
 * Splits a day's activities into added and removed bottles and draws each non-empty side as its
 * own horizontal row, with the side of the latest activity on top. Within a row the cards keep the
 * order in which they arrive.
 */
import { StyleSheet, View } from 'react-native';
import { DSScrollView } from '@/_shared/design-system/components/DSScrollView';
import { HorizontalGradient } from '@/_shared/kuv-ui/components/visuals/HorizontalGradient';
import { useColumnWidth } from '@/screens/content/articles/components/useColumnWidth';
import type { WineActivity, WineBottle } from '@/services/model/records/wineRecords';
import { BOTTLE_OVERHANG, EventCard, type HistoryErrand } from '../../history/components/EventCard';
import { getActionsFlatListKey, getAddedAndRemovedActions } from '../model/activities';

/** The page's margin. */
const MARGIN = 16;

export interface HistoryGroupProps {
  activities: readonly WineActivity[];
  isOnWishlist: (wine: WineBottle) => boolean;
  onOpen: (errand: HistoryErrand) => void;
}

/** The time of the latest activity; an empty string if there is none. */
const newestOf = (activities: readonly WineActivity[]) =>
  activities.reduce((newest, { createdAt }) => (createdAt > newest ? createdAt : newest), '');

/** The history of one day: added and removed bottles, newest first. */
export function HistoryGroup({ activities, isOnWishlist, onOpen }: HistoryGroupProps) {
  /** A single card with its bottle is as wide as an article. */
  const alone = useColumnWidth() - 2 * MARGIN - BOTTLE_OVERHANG;
  // The times are compared as strings, so they must share one format that sorts by time.
  const { addedActions, removedActions } = getAddedAndRemovedActions(activities);
  // Equal times put the removed bottles first. If nothing was removed, the order doesn't matter,
  // as the empty side isn't drawn.
  const isAddedFirst = newestOf(addedActions) > newestOf(removedActions) && removedActions.length > 0;
  const sides = isAddedFirst ? [addedActions, removedActions] : [removedActions, addedActions];
  // A different key for the outer view makes React build the group anew, which also resets how far
  // its rows were scrolled.
  return (
    <View key={getActionsFlatListKey(addedActions, removedActions)} style={styles.group}>
      {sides.map(
        (side, place) =>
          side.length > 0 && (
            // oxlint-disable-next-line react/no-array-index-key -- there are always two
            <HorizontalGradient key={place}>
              <DSScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.cards}>
                {side.map((activity) => (
                  <View key={activity.id} style={side.length > 1 ? styles.card : { width: alone }}>
                    <EventCard activity={activity} isOnWishlist={isOnWishlist} onOpen={onOpen} />
                  </View>
                ))}
              </DSScrollView>
            </HorizontalGradient>
          ),
      )}
    </View>
  );
}

/**
 * The gap and the end padding leave room for a bottle that reaches beyond its card. For a column
 * of 390, a single card with its start padding and overhang takes 16 + (390 - 32) = 374, so it
 * fits without scrolling.
 */
const styles = StyleSheet.create({
  group: { gap: 12, marginHorizontal: -MARGIN },
  cards: { gap: BOTTLE_OVERHANG + 12, paddingStart: MARGIN, paddingEnd: BOTTLE_OVERHANG },
  card: { width: 310 },
});
