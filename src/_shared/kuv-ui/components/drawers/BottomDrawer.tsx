import { memo, type ReactNode } from 'react';
import { StyleSheet, View, type DimensionValue } from 'react-native';
import { theme } from '@/_shared/design-system/model/kitTheme';
import { shadows } from '@/_shared/design-system/model/legacyTheme';
import { Drawer } from './Drawer';

interface BottomDrawerProps {
  isVisible?: boolean;
  /** Called by a tap outside the drawer, and when it's dragged down. */
  onPress?: () => void;
  hasBackdrop?: boolean;
  /** False for a drawer that is part of its page, at the bottom. */
  coverScreen?: boolean;
  height?: DimensionValue;
  hasShadow?: boolean;
  accessibilityLabel?: string;
  children?: ReactNode;
}

/** An older drawer component. New code uses the design system's sheets. */
export const BottomDrawer = memo(function BottomDrawer(props: BottomDrawerProps) {
  const { isVisible = false, onPress, hasBackdrop, coverScreen = true, height = '50%', hasShadow, children } = props;
  const panel = [styles.panel, { height }, hasShadow && shadows.little];
  if (!coverScreen) return isVisible ? <View style={[styles.inPage, panel]}>{children}</View> : null;
  return (
    <Drawer
      isVisible={isVisible}
      onClose={onPress}
      accessibilityLabel={props.accessibilityLabel}
      hasBackdrop={hasBackdrop}
      style={panel}
      contentStyle={styles.content}
    >
      {children}
    </Drawer>
  );
});

BottomDrawer.displayName = 'BottomDrawer';

const styles = StyleSheet.create({
  panel: {
    borderTopLeftRadius: theme.borderRadius['26px'],
    borderTopRightRadius: theme.borderRadius['26px'],
    backgroundColor: theme.colors['white-300'],
  },
  inPage: { position: 'absolute', right: 0, bottom: 0, left: 0 },
  content: { paddingHorizontal: 0, paddingBottom: 0 },
});
