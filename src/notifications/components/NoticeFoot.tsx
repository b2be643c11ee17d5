/*
 * Places its children at the lower edge of the notice layer and works out how far up they have to
 * sit. The distance comes from the safe area, the tab bar's visibility in the store and the
 * clearance of a sheet.
 */
import type { ReactNode } from 'react';
import { KeyboardAvoidingView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useSheetClearance } from '@/_shared/design-system/components/sheet/sheetClearance';
import { useAppSelector } from '@/app/core/hooks';
import { navigationSlice } from '@/app/frame/navigation/state/navigationSlice';
import { NoticeLayer } from './NoticeLayer';

const MARGIN = 15;
/**
 * Counted only while the tab navigator is both current and shown.
 */
const TAB_BAR = 64;

const { getIsInTabNavigator, getShowTabNavigator } = navigationSlice.selectors;

/** Positions toasts at the bottom of the window, above the keyboard, a dashboard's tabs or an open sheet. */
export function NoticeFoot({ children }: { children: ReactNode }) {
  const { bottom } = useSafeAreaInsets();
  // Selecting the number rather than the navigation state means a re-render only when the height
  // changes.
  const bar = useAppSelector((state) => (getIsInTabNavigator(state) && getShowTabNavigator(state) ? TAB_BAR : 0));
  const sheet = useSheetClearance();
  // The larger obstacle counts, not the sum. With an inset of 34 and the tab bar, 98 beats a sheet
  // clearance of 0 and the margin is 113; with a clearance of 300 it's 315.
  return (
    <NoticeLayer>
      <KeyboardAvoidingView behavior="padding" style={styles.foot}>
        <View style={[styles.place, { marginBottom: Math.max(bottom + bar, sheet) + MARGIN }]}>{children}</View>
      </KeyboardAvoidingView>
    </NoticeLayer>
  );
}

const styles = StyleSheet.create({
  foot: { flex: 1, justifyContent: 'flex-end', pointerEvents: 'box-none' },
  place: { marginHorizontal: 16, pointerEvents: 'box-none' },
});
