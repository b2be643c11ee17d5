import type { ReactNode } from 'react';
import { KeyboardAvoidingView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { NoticeLayer } from './NoticeLayer';

const MARGIN = 15;

/** The place of toasts: at the foot of the window, above the keyboard. */
export function NoticeFoot({ children }: { children: ReactNode }) {
  const { bottom } = useSafeAreaInsets();
  return (
    <NoticeLayer>
      <KeyboardAvoidingView behavior="padding" style={styles.foot}>
        <View style={[styles.place, { marginBottom: bottom + MARGIN }]}>{children}</View>
      </KeyboardAvoidingView>
    </NoticeLayer>
  );
}

const styles = StyleSheet.create({
  foot: { flex: 1, justifyContent: 'flex-end', pointerEvents: 'box-none' },
  place: { marginHorizontal: 16, pointerEvents: 'box-none' },
});
