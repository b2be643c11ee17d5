/*
 * Lays out an icon and a one-line title in a row. The same text serves as the test id and the
 * accessibility label of the row.
 */
import { StyleSheet, View } from 'react-native';
import { IconMonochrome } from '@/_shared/design-system/components/icon/IconMonochrome';
import { Typography } from '@/_shared/design-system/components/Typography';

/** The title of a program that saves energy, behind a green leaf. */
export const TitleIcon = ({ text }: { text: string }) => (
  <View style={styles.row} testID={text} accessibilityLabel={text}>
    <View style={styles.leaf}>
      <IconMonochrome name="icon.cross.eco" size="sm" colorKey="kuv_sem_color_theme_eco" />
    </View>
    <Typography variant="body_md_bold" numberOfLines={1} style={styles.title}>
      {text}
    </Typography>
  </View>
);

/**
 * Row and title may both shrink, so a long title is cut short rather than pushing past the edge.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 34, flexShrink: 1 },
  leaf: { width: 26, height: 26, alignItems: 'center', justifyContent: 'center' },
  title: { flexShrink: 1 },
});
