/*
 * Stacks the update banner, the dashboard's content and a `PageShield` in one scroll view. A new
 * fault sends it back to the top, wherever the user has scrolled.
 */
import { useImperativeHandle, useRef, type ComponentRef, type ReactNode, type Ref } from 'react';
import { ScrollView, StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { PageShield } from '@/_shared/design-system/components/taps/Shield';
import { LazyEntryView } from '@/app/core/LazyEntryView';
import { dashboardBannerOta } from '../model/framePoints';
import { useNewFault } from './useNewFault';

interface DashboardContainerProps {
  style?: StyleProp<ViewStyle>;
  ref?: Ref<ComponentRef<typeof ScrollView>>;
  children?: ReactNode;
}

/** The scrolling body of a dashboard, below the banner of a firmware update. */
export function DashboardContainer({ style, ref, children }: DashboardContainerProps) {
  // A ref of its own is needed for scrolling to a fault, as callers may pass none.
  const scrollView = useRef<ComponentRef<typeof ScrollView>>(null);
  // Hands the same scroll view to the caller's ref. It is already attached when this runs, as
  // React sets the refs of children before the parent's layout effects.
  useImperativeHandle(ref, () => scrollView.current!);
  useNewFault(() => scrollView.current?.scrollTo({ y: 0, animated: false }));
  return (
    <ScrollView
      ref={scrollView}
      bounces={false}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={[styles.content, style]}
    >
      <LazyEntryView point={dashboardBannerOta} for={undefined} props={{}} fallback={null} />
      {children}
      <PageShield />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  content: { gap: 16, padding: 16, paddingBottom: 130, width: '100%', maxWidth: 640, alignSelf: 'center' },
});
