/*
 * Draws a half-circle gauge with a figure and a caption inside the arch, and 0 and the maximum
 * under its ends. A full arch in a neutral colour lies below a second one in the given colour,
 * whose length is the share of value in max. Both paths come from the same function and the same
 * constants.
 */
import { StyleSheet, View } from 'react-native';
import { useDesignSystem } from '@/_shared/design-system/components/DesignSystemProvider';
import { Typography } from '@/_shared/design-system/components/Typography';
import { Path, Svg } from '@/media/icons/Svg';

interface ArchGaugeProps {
  value: number;
  max: number;
  color: string;
  /** Under the arch. */
  figure: string;
  caption: string;
}

const RADIUS = 100;
const LINE = 16;
/**
 * Half the line's width is added so that the stroke isn't cut off at the edge: 100 + 8 = 108, in a
 * drawing 216 wide.
 */
const CENTRE = RADIUS + LINE / 2;

function archUpTo(share: number) {
  // The share is clamped, so a value above max fills the arch and doesn't run past its end.
  const angle = Math.PI * Math.min(Math.max(share, 0), 1);
  // The angle opens from the left end. A share of 0.5 gives a quarter turn and ends at the top, x
  // 108 and y 8.
  const [x, y] = [CENTRE - RADIUS * Math.cos(angle), CENTRE - RADIUS * Math.sin(angle)];
  // The arc never exceeds half a circle, so the large-arc flag stays 0. The sweep flag 1 leads it
  // over the top.
  return `M${LINE / 2} ${CENTRE}A${RADIUS} ${RADIUS} 0 0 1 ${x} ${y}`;
}

/**
 * The coloured arch is left out if value or max isn't above 0, which also avoids a division by
 * zero.
 */
export function ArchGauge({ value, max, color, figure, caption }: ArchGaugeProps) {
  const { colors } = useDesignSystem().semanticTkn;
  const line = { fill: 'none', strokeWidth: LINE, strokeLinecap: 'round' } as const;
  return (
    <View style={styles.gauge}>
      <Svg width={2 * CENTRE} height={CENTRE + LINE / 2}>
        <Path {...line} d={archUpTo(1)} stroke={colors.kuv_sem_color_surface_high} />
        {max > 0 && value > 0 && <Path {...line} d={archUpTo(value / max)} stroke={color} />}
      </Svg>
      <View style={styles.inside}>
        <Typography variant="title_md">{figure}</Typography>
        <Typography variant="body_sm_regular">{caption}</Typography>
      </View>
      <View style={styles.ends} aria-hidden>
        <Typography variant="body_sm_regular">0</Typography>
        <Typography variant="body_sm_regular">{max}</Typography>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  gauge: { alignSelf: 'center', width: 2 * CENTRE },
  inside: { position: 'absolute', top: 52, left: 0, right: 0, alignItems: 'center' },
  ends: { flexDirection: 'row', justifyContent: 'space-between', paddingStart: 4 },
});
