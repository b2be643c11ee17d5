import { StyleSheet, View } from 'react-native';
import { useDesignSystem } from '@/_shared/design-system/components/DesignSystemProvider';
import { ListItem } from '@/_shared/design-system/components/items/ListItem';
import { Typography } from '@/_shared/design-system/components/Typography';
import type { ReadingTable } from '../model/readingRows';

/** A table of values. The first column is the row's title. */
export function Readings({ headers, rows }: ReadingTable) {
  const { colors } = useDesignSystem().semanticTkn;
  return (
    <ListItem>
      <View style={styles.row}>
        {headers.map((header) => (
          <View key={header} style={styles.cell}>
            <Typography variant="body_sm_regular" color={colors.kuv_sem_color_onSurface_secondary}>
              {header}
            </Typography>
          </View>
        ))}
      </View>
      {rows.map((row) => (
        <View key={row[0]} accessible style={styles.row}>
          {headers.map((header, column) => (
            <View key={header} style={styles.cell}>
              <Typography variant={column === 0 ? 'body_md_bold' : 'body_md_regular'}>{row[column]}</Typography>
            </View>
          ))}
        </View>
      ))}
    </ListItem>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8, paddingHorizontal: 16, paddingVertical: 12 },
  cell: { flex: 1 },
});
