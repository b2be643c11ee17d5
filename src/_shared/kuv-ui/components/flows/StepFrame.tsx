import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useDesignSystem } from '@/_shared/design-system/components/DesignSystemProvider';
import { DSScrollView } from '@/_shared/design-system/components/DSScrollView';
import { PageGround } from '@/_shared/design-system/components/page/PageGround';
import { Typography } from '@/_shared/design-system/components/Typography';
import { useSpoken } from '@/app/core/useSpoken';

export interface StepFrameProps {
  title?: string;
  description?: string;
  isCentred?: boolean;
  /** Tells of a failure, which browsers have read out too. */
  isAlert?: boolean;
  /** Stays at the foot while the step scrolls. */
  footer?: ReactNode;
  children?: ReactNode;
}

/** What the steps of every flow have in common. Their header is that of the route. */
export function StepFrame(props: StepFrameProps) {
  const { title, description, isCentred = false, isAlert = false, footer, children } = props;
  const { grid, spacing } = useDesignSystem().semanticTkn;
  const { bottom } = useSafeAreaInsets();
  const margin = grid.kuv_sem_grid_columns_margin;
  const textAlign = isCentred ? 'center' : undefined;
  // Many steps follow by themselves, without a press or a new page.
  useSpoken([title, description].filter(Boolean).join('\n'));
  return (
    <PageGround>
      <DSScrollView
        style={styles.page}
        contentContainerStyle={[styles.column, { padding: margin, gap: spacing.kuv_sem_spacing_xxl }]}
      >
        {(!!title || !!description) && (
          <View role={isAlert ? 'alert' : undefined} style={styles.texts}>
            {!!title && (
              <Typography variant="title_md" headingLevel={1} textAlign={textAlign}>
                {title}
              </Typography>
            )}
            {!!description && (
              <Typography variant="body_md_regular" textAlign={textAlign} colorKey="kuv_sem_color_onSurface_secondary">
                {description}
              </Typography>
            )}
          </View>
        )}
        {children}
      </DSScrollView>
      {footer && <View style={[styles.foot, { padding: margin, paddingBottom: margin + bottom }]}>{footer}</View>}
    </PageGround>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  column: { flexGrow: 1, width: '100%', maxWidth: 640, alignSelf: 'center' },
  texts: { gap: 4 },
  foot: { width: '100%', maxWidth: 640, alignSelf: 'center' },
});
