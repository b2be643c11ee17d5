/*
 * Fades text in over 300 milliseconds with a CSS animation of Reanimated, which runs on mounting,
 * so a changed text needs a new key to fade again.
 */
import type { ReactNode } from 'react';
import type { StyleProp, TextStyle } from 'react-native';
import Animated from 'react-native-reanimated';
import { TypedText } from '../visuals/TypedText';

const appears = { animationName: { from: { opacity: 0 }, to: { opacity: 1 } }, animationDuration: 300 } as const;

export const AppearingText = ({ style, children }: { style?: StyleProp<TextStyle>; children: ReactNode }) => (
  <Animated.View style={[appears, { flexShrink: 1 }]}>
    <TypedText style={style}>{children}</TypedText>
  </Animated.View>
);
