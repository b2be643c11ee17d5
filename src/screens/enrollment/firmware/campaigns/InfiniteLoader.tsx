/*
 * Animates a ring by a timer, not by real progress. While `start` is true an interval raises the
 * percentage, and each step renders the ring again with the children centred over it.
 */
import { useEffect, useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDesignSystem } from '@/_shared/design-system/components/DesignSystemProvider';
import { CircularProgressIndicator } from '@/_shared/kuv-ui/components/visuals/CircularProgressIndicator';

interface InfiniteLoaderProps {
  start: boolean;
  size: number;
  /** Of the ring's line. */
  width?: number;
  primaryColor?: string;
  secondaryColor?: string;
  showCircleBackGround?: boolean;
  children?: ReactNode;
}

/**
 * From 0 to 100 the ring needs 100 steps, which is 9 seconds.
 */
const STEP_MS = 90;

/** A ring that fills in a loop. When stopped, it keeps its current position. */
export function InfiniteLoader(props: InfiniteLoaderProps) {
  const { start, size, width, primaryColor, secondaryColor, showCircleBackGround, children } = props;
  const borderColor = useDesignSystem().semanticTkn.colors.kuv_sem_color_state_disabledContainer;
  const [percentage, setPercentage] = useState(0);
  useEffect(() => {
    if (!start) return;
    // The modulus is 101 so that the full ring is shown too: 99, 100, then 0. The step builds on
    // `last` because this closure keeps the percentage of the render that started it.
    const tick = setInterval(() => setPercentage((last) => (last + 1) % 101), STEP_MS);
    // Runs when `start` changes and on unmounting, so no two intervals overlap.
    return () => clearInterval(tick);
  }, [start]);

  return (
    <View style={styles.centred}>
      {showCircleBackGround && <View style={[styles.circle, { borderColor }]} />}
      <CircularProgressIndicator
        {...{ size, percentage, secondaryColor }}
        arcWidth={width}
        colorIndicator={primaryColor}
      />
      <View style={[StyleSheet.absoluteFill, styles.centred]}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  centred: { alignItems: 'center', justifyContent: 'center' },
  circle: { position: 'absolute', width: 180, height: 180, borderRadius: 90, borderWidth: 2.5 },
});
