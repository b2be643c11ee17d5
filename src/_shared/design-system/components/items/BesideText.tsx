import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { useIsLargeText } from '../useIsLargeText';

interface BesideTextProps {
  text: ReactNode;
  /** Of the text's box. */
  style: StyleProp<ViewStyle>;
  /** What stands at the end of the row, such as a value. */
  children: ReactNode;
}

/** A row's text, and what stands beside it: below it, if the text is large and there's no room. */
export function BesideText({ text, style, children }: BesideTextProps) {
  const isLargeText = useIsLargeText();
  const parts = (
    <>
      <View style={[style, isLargeText && styles.whole]}>{text}</View>
      {children}
    </>
  );
  return isLargeText ? <View style={styles.lines}>{parts}</View> : parts;
}

const styles = StyleSheet.create({
  lines: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 12, rowGap: 4 },
  whole: { flex: 0, flexGrow: 1, flexShrink: 0, maxWidth: '100%' },
});
