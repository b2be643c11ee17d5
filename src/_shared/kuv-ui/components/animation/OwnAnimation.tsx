import { useState, type ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { AnimationView } from './AnimationView';
import type { AnimationViewProps } from './AnimationViewProps';
import { useMovement } from './useMovement';

export interface OwnAnimationProps extends Omit<AnimationViewProps, 'source' | 'isStill' | 'onReady'> {
  source?: AnimationViewProps['source'];
  /** Shown until the animation plays, when it's missing, and for people who prefer reduced motion. */
  still?: ReactNode;
  /** Plays even with reduced motion, since it shows that something is in progress. */
  isEssential?: boolean;
  style?: StyleProp<ViewStyle>;
}

function Player({ still, ...player }: AnimationViewProps & { still?: ReactNode }) {
  const [isReady, setIsReady] = useState(false);
  return (
    <>
      {!isReady && still}
      <AnimationView {...player} onReady={() => setIsReady(true)} />
    </>
  );
}

/** Plays an animation that is already on the device. */
export function OwnAnimation({ source, still, isEssential, style, ...player }: OwnAnimationProps) {
  const movement = useMovement(isEssential, still !== undefined);
  return (
    <View style={[styles.whole, style]}>
      {source && movement !== 'absent' ? (
        <Player {...player} still={still} source={source} isStill={movement === 'frozen'} />
      ) : (
        still
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  whole: { width: '100%', height: '100%', alignItems: 'center', justifyContent: 'center' },
});
