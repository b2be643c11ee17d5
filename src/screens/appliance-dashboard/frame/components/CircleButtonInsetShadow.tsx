/*
 * Draws a blue circle with a second one over it, whose gradient is clear up to 70% of its radius
 * and darkens towards the rim. The icon is centred on top in a layer of its own.
 */
import { useId, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { theme } from '@/_shared/design-system/model/kitTheme';
import { Circle, Defs, RadialGradient, Stop, Svg } from '@/media/icons/Svg';

const SHADE = 'rgba(0, 0, 0, 0.65)';

/** The face of a round button that is pressed in. */
export function CircleButtonInsetShadow({ icon, size = 54 }: { icon: ReactNode; size?: number }) {
  // Each instance needs its own gradient id, and React's ids contain punctuation that could break
  // the `url(#…)` reference, so only word characters are kept.
  const id = useId().replaceAll(/\W/g, '');
  // Shapes are drawn in 54 units and scaled by the view box, so a size of 48 needs no other
  // numbers.
  return (
    <View style={{ width: size, height: size }}>
      <Svg width={size} height={size} viewBox="0 0 54 54">
        <Defs>
          <RadialGradient id={id} cx="50%" cy="60%" r="50%">
            <Stop offset="70%" stopColor={SHADE} stopOpacity={0} />
            <Stop offset="100%" stopColor={SHADE} stopOpacity={0.2} />
          </RadialGradient>
        </Defs>
        <Circle cx={27} cy={27} r={27} fill={theme.colors['blue-400']} />
        <Circle cx={27} cy={27} r={27} fill={`url(#${id})`} />
      </Svg>
      <View style={styles.icon}>{icon}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  icon: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
});
