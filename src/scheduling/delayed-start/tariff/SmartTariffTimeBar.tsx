/*
 * Draws one equal cell for each slot, a strip below them for the cycle, and at most four hour
 * labels. Everything is placed by position from the start of the bar, not by hour of the day, so
 * the order of the slots must match the origin of the span.
 */
import { StyleSheet, View } from 'react-native';
import { useDesignSystem } from '@/_shared/design-system/components/DesignSystemProvider';
import { Typography } from '@/_shared/design-system/components/Typography';
import { timeOfMinutes, timeText } from '@/app/core/dates';
import type { BarSpan } from './model/barSpan';
import type { TariffSlot } from './model/timeSlots';

interface Props {
  timeSlots: readonly Pick<TariffSlot, 'hour' | 'color'>[];
  /** The cycle's position. The other hours are dimmed. */
  span?: BarSpan;
}

const MOST_LABELS = 4;

/** The hours in the colours of their prices. It isn't accessible, so its content has to be in a text beside it. */
export function SmartTariffTimeBar({ timeSlots, span }: Props) {
  const { colors } = useDesignSystem().semanticTkn;
  const count = timeSlots.length;
  // With 24 slots this is 6, which labels places 0, 6, 12 and 18. With 9 slots it's 3, for places
  // 0, 3 and 6.
  const labelEvery = Math.ceil(count / MOST_LABELS);
  // Clamped to the bar: of 24 slots, 6 hours are 25%. The strip asks for at least half an hour, so
  // a start without an end is still visible.
  const share = (hours: number) => `${(100 * Math.max(0, Math.min(hours, count))) / count}%` as const;
  const slots = timeSlots.map((slot, place) => ({ ...slot, place }));
  // A span from 2.5 to 4.2 takes places 2, 3 and 4. Without a span nothing is dimmed.
  const isTaken = (place: number) => !span || (place >= Math.floor(span.from) && place <= span.to);
  // Has to stay below the hook and above the first call of share, which would divide by zero.
  if (count === 0) return null;
  return (
    <View aria-hidden style={styles.bar} testID="time-bar">
      <View style={styles.hours}>
        {slots.map(({ place, color }) => (
          <View key={place} style={[styles.hour, { backgroundColor: color }, !isTaken(place) && styles.idle]} />
        ))}
      </View>
      {span && (
        <View
          style={[
            styles.cycle,
            {
              marginStart: share(Math.min(span.from, count - 0.5)),
              width: share(Math.max(0.5, Math.min(span.to, count) - span.from)),
              backgroundColor: colors.kuv_sem_color_accent_primary,
            },
          ]}
        />
      )}
      <View style={styles.labels}>
        {slots
          .filter(({ place }) => place % labelEvery === 0)
          .map(({ place, hour }) => (
            <View key={place} style={{ flex: Math.min(labelEvery, count - place) }}>
              <Typography variant="body_xs_regular" color={colors.kuv_sem_color_onSurface_secondary} numberOfLines={1}>
                {timeText(timeOfMinutes(hour * 60))}
              </Typography>
            </View>
          ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { gap: 4 },
  hours: { flexDirection: 'row', gap: 2 },
  hour: { flex: 1, height: 24, borderRadius: 3 },
  idle: { opacity: 0.5 },
  cycle: { height: 4, borderRadius: 2 },
  labels: { flexDirection: 'row' },
});
