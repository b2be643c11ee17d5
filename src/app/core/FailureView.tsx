import { Pressable, StyleSheet, Text, View } from 'react-native';
import { translate } from './translate';

/** Says that something went wrong. Made of the simplest parts, since anything else may be what failed. */
export function FailureView({ onRetry }: { onRetry: () => void }) {
  return (
    <View style={styles.page} accessibilityRole="alert">
      <Text style={styles.title}>{translate('GLOBALS.GENERAL.SOMETHING_WENT_WRONG')}</Text>
      <Pressable style={styles.button} onPress={onRetry} accessibilityRole="button">
        <Text style={styles.label}>{translate('GLOBALS.GENERAL.TRY_AGAIN')}</Text>
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 24, padding: 24, backgroundColor: '#F4F3EF' },
  title: { fontFamily: 'Lato-Regular', fontSize: 18, lineHeight: 24, color: '#313131', textAlign: 'center' },
  button: {
    minHeight: 44,
    justifyContent: 'center',
    paddingHorizontal: 24,
    borderRadius: 100,
    backgroundColor: '#0A648B',
  },
  label: { fontFamily: 'Lato-Bold', fontSize: 16, color: '#FFFFFF' },
});
