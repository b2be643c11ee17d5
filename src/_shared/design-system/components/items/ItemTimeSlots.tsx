/*
 * Draws the hours of a day as one row of coloured cells below a time axis, with an optional
 * heading above. The slots passed in are filled up to a full day, and the name of each slot picks
 * its style from a map built from the component tokens. Axis and cells sit in one wrapper that is
 * presented to screen readers as a single picture with a text alternative, because colours alone
 * tell them nothing.
 */
import { StyleSheet, View } from 'react-native';
import { itemTimeSlotVariants, type TimeSlotVariant } from '../../model/itemTimeSlotVariants';
import { padEnd } from '../../model/padEnd';
import { pictureOf } from '../../model/pictureOf';
import { useDesignSystem } from '../DesignSystemProvider';
import { ItemCore } from '../lists/ItemCore';
import { Typography } from '../Typography';
import { ItemFrame } from './ItemFrame';

export interface ItemTimeSlotsProps {
  /**
   * The heading is left out when both title and description are missing or empty.
   */
  title?: string;
  description?: string;
  /** Slots of equal length, starting at midnight. Missing ones are shown as empty, up to one per hour. */
  slots?: readonly (TimeSlotVariant | null | undefined)[];
  /** A text alternative for the colours, for screen readers. */
  accessibilityLabel?: string;
}

/**
 * The labels are spread with equal space between them, so they have to stand at equal intervals,
 * here 8 hours, and include both ends of the day.
 */
const AXIS = ['00:00', '08:00', '16:00', '24:00'];
const HOURS = 24;

/** Rates the hours of a day, for example for running a washing machine on cheap energy. */
export function ItemTimeSlots(props: ItemTimeSlotsProps) {
  // The default for the label refers to `title`, which therefore has to be destructured before it.
  const { title, description, slots = [], accessibilityLabel = title ?? '' } = props;
  const { semanticTkn, componentTkn } = useDesignSystem();
  const { timeSlotsPanel } = componentTkn;
  // Maps the name of a slot to a style. A name that the map doesn't have falls back to
  // `emptyState` in the cells below.
  const variants = itemTimeSlotVariants({ componentTokens: componentTkn });
  return (
    <ItemFrame style={[styles.column, { gap: timeSlotsPanel.kuv_comp_timeSlotsPanel_item_gap }]}>
      {(!!title || !!description) && <ItemCore title={title} description={description} />}
      <View {...pictureOf(accessibilityLabel)} style={{ gap: semanticTkn.spacing.kuv_sem_spacing_xxs }}>
        <View style={styles.axis}>
          {AXIS.map((time) => (
            <Typography key={time} variant="body_xs_regular" colorKey="kuv_sem_color_onSurface_secondary">
              {time}
            </Typography>
          ))}
        </View>
        <View
          style={[
            styles.slots,
            {
              padding: timeSlotsPanel.kuv_comp_timeSlotsPanel_slot_padding,
              borderRadius: semanticTkn.borders.kuv_sem_border_radius_sm,
              backgroundColor: timeSlotsPanel.kuv_comp_timeSlotsPanel_item_background,
            },
          ]}
        >
          {padEnd<TimeSlotVariant>(slots, HOURS, 'emptyState').map((slot, index) => (
            <View
              // oxlint-disable-next-line react/no-array-index-key -- the slots are their places
              key={index}
              style={[
                styles.slot,
                { borderRadius: timeSlotsPanel.kuv_comp_timeSlotsPanel_slot_cornerRadius },
                variants[slot] ?? variants.emptyState,
              ]}
            />
          ))}
        </View>
      </View>
    </ItemFrame>
  );
}

ItemTimeSlots.displayName = 'Item.TimeSlots';

/**
 * With `flex: 1` the cells share the width equally, whatever the screen, which keeps them in step
 * with the axis.
 */
const styles = StyleSheet.create({
  column: { flexDirection: 'column', alignItems: 'stretch' },
  axis: { flexDirection: 'row', justifyContent: 'space-between' },
  slots: { flexDirection: 'row', gap: 2 },
  slot: { flex: 1, height: 24 },
});
