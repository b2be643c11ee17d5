/*
 * Draws the ring in layers: a faint fill, the outline, and on top either the selection or the
 * bright remaining part. Whether the phase has a glow colour decides between the lit and the plain
 * look. A selection replaces the fill and the bright part, but the outline below it stays.
 */
import { StyleSheet } from 'react-native';
import { useDesignSystem } from '@/_shared/design-system/components/DesignSystemProvider';
import { arc, ring } from '@/media/icons/model/shapes';
import { Path, Svg } from '@/media/icons/Svg';
import type { IHPhase } from '../model/zoneStatus';

/**
 * A phase without a colour here is drawn as off and shows no progress.
 */
const glows: Partial<Record<IHPhase, string>> = {
  HEATING: '#FF7A45',
  PROCESSING: '#FF7A45',
  PAUSE: '#F5C451',
  END: '#C4553A',
  ERROR: '#FF5A5F',
};

interface CoilRingProps {
  size: number;
  radius: number;
  phase: IHPhase;
  /**
   * At 0.25 the bright part is an arc of 90 degrees. From 1 on, or if missing, it's the whole
   * ring, and at 0 there is none.
   */
  progress?: number;
  isSelected?: boolean;
}

/**
 * The ring is thin and white while the zone is off. While it's on, the whole ring glows, and its brightest part shows
 * the remaining time.
 */
export function CoilRing({ size, radius, phase, progress = 1, isSelected }: CoilRingProps) {
  const tokens = useDesignSystem().componentTkn.coilsMap;
  const middle = size / 2;
  // Drawn 2 inside the radius, so that the line of width 4 ends exactly at it: a radius of 40
  // gives a line from 36 to 40.
  const whole = ring(middle, middle, radius - 2);
  const glow = glows[phase];
  const line = { fill: 'none', strokeWidth: 4, strokeLinecap: 'round' } as const;
  return (
    <Svg width={size} height={size} viewBox={`0 0 ${size} ${size}`} style={StyleSheet.absoluteFill}>
      {glow && !isSelected && <Path d={whole} fill={glow} opacity={0.14} />}
      {glow && phase !== 'END' ? (
        <Path {...line} d={whole} stroke={glow} opacity={0.45} />
      ) : (
        <Path
          d={whole}
          fill="none"
          stroke={tokens.kuv_comp_coilMap_unselected}
          strokeWidth={1.5}
          opacity={glow ? 0.25 : 0.7}
        />
      )}
      {isSelected ? (
        <Path
          {...line}
          d={whole}
          fill={tokens.kuv_comp_coilMap_selectedOverlay}
          stroke={tokens.kuv_comp_coilMap_selectedStroke}
        />
      ) : (
        glow &&
        progress > 0 && (
          // On iPhones, a path never loses its dashes: one without needs a new element.
          <Path
            key={phase === 'END' ? 'dots' : 'line'}
            {...line}
            d={progress < 1 ? arc(middle, middle, radius - 2, 0, 360 * progress) : whole}
            stroke={glow}
            strokeDasharray={phase === 'END' ? '1 8' : undefined}
          />
        )
      )}
    </Svg>
  );
}
