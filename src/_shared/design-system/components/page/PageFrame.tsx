import { use, type ReactNode } from 'react';
import { RefreshControl, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { NavigationService } from '@/app/core/NavigationService';
import type { AnyIcon } from '../../model/AnyIcon';
import { pageColumn } from '../../model/pageColumn';
import type { ButtonGroupProps } from '../button/ButtonGroup';
import { StickyBottomPanel } from '../button/StickyBottomPanel';
import { useDesignSystem } from '../DesignSystemProvider';
import { DSScrollView } from '../DSScrollView';
import { Shield } from '../taps/Shield';
import { Typography } from '../Typography';
import type { EmptyStateProps } from './EmptyState';
import { InTabContext } from './InTabContext';
import { PageBar } from './PageBar';
import { PageGround } from './PageGround';
import { PageStatus, type PageStatusName } from './PageStatus';
import { TabTitle } from './TabTitle';
import { UnderHeaderContext } from './UnderHeaderContext';
import { useKeepFootClear } from './useKeepFootClear';

export interface PageFrameProps {
  /** Not needed if the route has a header. */
  title?: string;
  /** A sentence above the content. */
  subtitle?: string;
  /** By default it goes back to the previous page; null for a page without a back button. */
  onBack?: (() => void) | null;
  /** A cross instead of the back arrow, for a page that is left without finishing it. */
  isLeftClose?: boolean;
  action?: { iconMonochromeName: AnyIcon; accessibilityLabel: string; onPress: () => void };
  /** Buttons that stay at the bottom while the content scrolls. */
  buttons?: ButtonGroupProps;
  /** Replaces the content while there is none. */
  status?: PageStatusName;
  /** Called by the retry button of the states "failed" and "offline". */
  onRetry?: () => void;
  /** The texts of the empty state. */
  emptyState?: EmptyStateProps;
  /** The loading placeholder, shown instead of the spinner. */
  skeleton?: ReactNode;
  onRefresh?: () => void;
  isRefreshing?: boolean;
  /** False for content that scrolls by itself, such as a long list. */
  isScrollable?: boolean;
  /** With `isScrollable={false}`: a list that is as wide as the page, to be scrolled beside its `pageColumn`, too. */
  isWide?: boolean;
  children?: ReactNode;
}

function Foot(buttons: ButtonGroupProps) {
  const margin = useDesignSystem().semanticTkn.grid.kuv_sem_grid_columns_margin;
  const { bottom } = useSafeAreaInsets();
  return (
    <View onLayout={useKeepFootClear()} style={[pageColumn, { padding: margin, paddingBottom: margin + bottom }]}>
      <StickyBottomPanel {...buttons} />
      {buttons.buttonPrimary && <Shield />}
    </View>
  );
}

/** The frame of a page: title and back button, the content or a status in its place, and the buttons. */
export function PageFrame(props: PageFrameProps) {
  const { title, subtitle, onBack = NavigationService.goBack, action, buttons, status, children } = props;
  const { onRetry, emptyState, skeleton, onRefresh, isRefreshing = false, isScrollable = true } = props;
  const { grid, spacing } = useDesignSystem().semanticTkn;
  const { bottom } = useSafeAreaInsets();
  const isUnderHeader = use(UnderHeaderContext);
  const isInTab = use(InTabContext);
  const margin = grid.kuv_sem_grid_columns_margin;
  const isWide = props.isWide && !status;

  const content = (
    <>
      {!isUnderHeader && isInTab && <TabTitle title={title} action={action} />}
      {!!subtitle && (
        <Typography variant="body_md_regular" colorKey="kuv_sem_color_onSurface_secondary">
          {subtitle}
        </Typography>
      )}
      {status ? (
        <PageStatus isWholePage status={status} onRetry={onRetry} emptyState={emptyState} skeleton={skeleton} />
      ) : (
        <>
          {children}
          <Shield />
        </>
      )}
    </>
  );
  const column = { padding: margin, paddingTop: spacing.kuv_sem_spacing_sm, gap: spacing.kuv_sem_spacing_xxl };

  return (
    <PageGround>
      {!isUnderHeader && !isInTab && (
        <PageBar
          title={title}
          isLeftClose={props.isLeftClose}
          leftAction={onBack ?? undefined}
          rightAction={action?.onPress}
          rightIconName={action?.iconMonochromeName}
          rightAccessibilityLabel={action?.accessibilityLabel}
        />
      )}
      {isScrollable ? (
        <DSScrollView
          style={styles.page}
          contentContainerStyle={[pageColumn, styles.grows, column, { paddingBottom: margin + (buttons ? 0 : bottom) }]}
          refreshControl={onRefresh && <RefreshControl refreshing={isRefreshing} onRefresh={onRefresh} />}
        >
          {content}
        </DSScrollView>
      ) : (
        <View {...({ dataSet: { room: isWide ? undefined : 'own' } } as object)} style={styles.page}>
          <View style={[styles.page, column, { paddingBottom: 0 }, isWide ? { paddingHorizontal: 0 } : pageColumn]}>
            {content}
          </View>
        </View>
      )}
      {buttons && <Foot {...buttons} />}
    </PageGround>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  grows: { flexGrow: 1 },
});
