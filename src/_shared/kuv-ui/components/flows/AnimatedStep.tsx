import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { useReducedMotion } from '@/platform/motion/useReducedMotion';
import { StepFrame, type StepFrameProps } from './StepFrame';

interface AnimatedStepProps extends Pick<StepFrameProps, 'title' | 'description' | 'isAlert'> {
  /** Stays at the foot. */
  stickyBottomChildren?: ReactNode;
  children?: ReactNode;
}

/** A step with an entry animation, which runs again whenever the title changes. */
export function AnimatedStep({ title, stickyBottomChildren, children, ...texts }: AnimatedStepProps) {
  const isCalm = useReducedMotion() !== false;
  return (
    <View style={styles.edge}>
      <Animated.View key={title} style={[styles.step, !isCalm && entry]}>
        <StepFrame isCentred title={title} {...texts} footer={stickyBottomChildren}>
          {children}
        </StepFrame>
      </Animated.View>
    </View>
  );
}

AnimatedStep.displayName = 'AnimatedStep';

const entry = {
  animationName: {
    from: { opacity: 0, transform: [{ translateX: 48 }] },
    to: { opacity: 1, transform: [{ translateX: 0 }] },
  },
  animationDuration: 250,
} as const;

const styles = StyleSheet.create({
  // The step comes in from the side, which must not make the page wider than the screen.
  edge: { flex: 1, overflow: 'hidden' },
  step: { flex: 1 },
});
