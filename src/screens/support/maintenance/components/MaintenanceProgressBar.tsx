import { useId } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors as palette } from '@/_shared/design-system/model/legacyColors';
import { InvertedBorderRadius } from '@/generated/icons/signs';
import { Defs, LinearGradient, Path, Stop, Svg } from '@/media/icons/Svg';

const HEIGHT = 16;
const RADIUS = HEIGHT / 2;

/** The gradient lies under the whole bar, and grey covers what isn't reached. Its first colour is at the end. */
export function MaintenanceProgressBar({ colors, percentage }: { colors: readonly string[]; percentage: number }) {
  const id = `bar${useId().replaceAll(/\W/g, '')}`;
  const filled = Math.round(Math.min(Math.max(percentage || 0, 0), 100));
  return (
    <View style={styles.bar} aria-hidden>
      <View style={[StyleSheet.absoluteFill, filled < 95 && styles.short]}>
        <Svg width="100%" height="100%" viewBox="0 0 1 1" preserveAspectRatio="none">
          <Defs>
            {/* At 267 degrees: from the right, three degrees off the level. */}
            <LinearGradient id={id} x1={1} y1={0.474} x2={0} y2={0.526}>
              {colors.map((color, place) => (
                <Stop key={color} offset={place / Math.max(colors.length - 1, 1)} stopColor={color} />
              ))}
            </LinearGradient>
          </Defs>
          {filled > 0 && <Path d="M0 0h1v1H0z" fill={`url(#${id})`} />}
        </Svg>
      </View>
      <View style={[styles.filled, { width: `${filled}%` }]} testID="filled">
        {percentage > 0 && <InvertedBorderRadius width={RADIUS} height={HEIGHT} />}
      </View>
      <View style={styles.rest} />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', width: '100%', height: HEIGHT, borderRadius: RADIUS, overflow: 'hidden' },
  // Slightly shorter, as the gradient would otherwise be visible around the grey part's rounded end.
  short: { marginEnd: RADIUS },
  filled: { alignItems: 'flex-end' },
  rest: { flex: 1, backgroundColor: palette.alto },
});
