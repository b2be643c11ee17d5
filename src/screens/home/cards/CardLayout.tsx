import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Box } from '@/_shared/design-system/components/Box';
import { IconMonochrome } from '@/_shared/design-system/components/icon/IconMonochrome';
import { Typography } from '@/_shared/design-system/components/Typography';
import { useIsLargeText } from '@/_shared/design-system/components/useIsLargeText';

interface CardLayoutProps {
  name: string;
  picture: ReactNode;
  /** Rendered on top of the card, not inside it, as a button can't contain another button. */
  action?: ReactNode;
  /** Upright, for two in a row. */
  isPinned?: boolean;
  onPress: () => void;
  testID: string;
  /** What the appliance does. A screen reader says it after the name. */
  children: ReactNode;
}

/** The two layouts of a card. Both have room for a second line of text, and grow with the system's font. */
export function CardLayout({ name, picture, action, isPinned, onPress, testID, children }: CardLayoutProps) {
  const form = isPinned ? upright : row;
  return (
    <View style={form.place}>
      <Box
        onPress={onPress}
        accessibilityRole="button"
        backgroundColorKey="kuv_sem_color_surface_containerLow"
        borderRadiusKey="kuv_sem_border_radius_lg"
        style={[form.card, !isPinned && Boolean(action) && row.besideAction]}
        testID={testID}
      >
        {picture}
        <View style={form.texts}>
          <Typography variant="body_md_bold" numberOfLines={useIsLargeText() ? 3 : 2}>
            {name}
          </Typography>
          {children}
        </View>
        {!isPinned && !action && (
          <IconMonochrome name="icon.common.chevron-right" size="sm" colorKey="kuv_sem_color_onSurface_secondary" />
        )}
      </Box>
      {action && <View style={form.action}>{action}</View>}
    </View>
  );
}

const row = StyleSheet.create({
  place: { justifyContent: 'center' },
  card: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 84, padding: 10, paddingRight: 16 },
  besideAction: { paddingRight: 72 },
  texts: { flex: 1 },
  action: { position: 'absolute', right: 12 },
});

const upright = StyleSheet.create({
  place: { flex: 1 },
  card: { flexGrow: 1, alignItems: 'flex-start', gap: 8, minHeight: 160, padding: 12 },
  texts: { alignSelf: 'stretch' },
  action: { position: 'absolute', top: 12, right: 12 },
});
