import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDesignSystem } from '@/_shared/design-system/components/DesignSystemProvider';
import { box, ring } from '@/media/icons/model/shapes';
import { Path, Svg } from '@/media/icons/Svg';
import { MAP_SIZE, type HobLayout } from '../model/hobLayouts';

/** The touch buttons at the front edge, which show which side is the front. */
const keys = [108, 120, 132, 144, 156].map((x) => ring(x, 204, 1.75)).join('');

/**
 * Not mirrored for right-to-left languages, as it shows a real hob. Not in the style sheet, as that ignores `direction`
 * in a browser.
 */
const leftToRight = { direction: 'ltr' } as const;

interface HobSkeumorphicProps {
  layout: HobLayout;
  scale: number;
  /** The coils. */
  children: ReactNode;
}

/** A drawing of a hob's glass from above. Only the glass can be dimmed, so that active zones stay readable. */
export function HobSkeumorphic({ layout, scale, children }: HobSkeumorphicProps) {
  const { kuv_comp_coilMap_base: base, kuv_comp_coilMap_unselected: white } = useDesignSystem().componentTkn.coilsMap;
  const { width, height } = MAP_SIZE;
  const size = { width: width * scale, height: height * scale };
  const outlines = (layout.areas ?? []).map((area) => box(...area, 10)).join('');
  return (
    <View style={[size, leftToRight]} testID="coil-map">
      <Svg {...size} viewBox={`0 0 ${width} ${height}`} style={StyleSheet.absoluteFill}>
        <Path d={box(0, 0, width, height, 14)} fill={base} opacity={layout.isDimmed ? 0.78 : 1} />
        {outlines !== '' && <Path d={outlines} fill={white} stroke={white} strokeWidth={1} opacity={0.07} />}
        {layout.seam && <Path d={`M${layout.seam} 0V194`} stroke={white} strokeWidth={2} opacity={0.3} />}
        <Path d={keys} fill={white} opacity={0.5} />
      </Svg>
      {children}
    </View>
  );
}
