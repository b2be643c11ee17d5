/*
 * Lays out remote keys in a row, and gives them the same obstacle, size and dimming.
 */
import { StyleSheet, View } from 'react-native';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { RemoteKey, type RemoteKeyProps } from './RemoteKey';

interface KeyRowProps {
  /**
   * The row sets the style itself. Each `testID` also serves as the React key, so it must be
   * unique within a row.
   */
  keys: readonly Omit<RemoteKeyProps, 'style'>[];
  obstacle?: string;
  isSmallScreen: boolean;
}

/** A row of round buttons. */
export const KeyRow = ({ keys, obstacle, isSmallScreen }: KeyRowProps) => (
  <View style={styles.row}>
    {keys.map((key) => (
      <RemoteKey
        key={key.testID}
        {...key}
        obstacle={obstacle}
        style={[styles.key, isSmallScreen && styles.small, !!obstacle && styles.off]}
      />
    ))}
  </View>
);

/**
 * `small` follows `key` in the style list and overrides its size. The radius of 28 is still over
 * half of 48, so small keys stay round.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between', alignSelf: 'stretch' },
  key: { width: 56, height: 56, borderRadius: 28, backgroundColor: colors.pampas },
  small: { width: 48, height: 48 },
  off: { opacity: 0.6 },
});
