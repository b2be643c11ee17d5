import { StyleSheet, View } from 'react-native';
import type { AnyIcon } from '../../model/AnyIcon';
import { IconButton } from '../button/IconButton';
import { Typography } from '../Typography';

interface TabTitleProps {
  title?: string;
  action?: { iconMonochromeName: AnyIcon; accessibilityLabel: string; onPress: () => void };
}

/** Replaces the page's header when the page is a tab. */
export function TabTitle({ title, action }: TabTitleProps) {
  if (!title && !action) return null;
  return (
    <View style={styles.row}>
      <Typography variant="title_md" headingLevel={2} style={styles.title}>
        {title}
      </Typography>
      {action && <IconButton {...action} />}
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center', gap: 8 }, title: { flex: 1 } });
