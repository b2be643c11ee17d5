import { StyleSheet, Text, View } from 'react-native';

/** The page with the logo alone, as index.html draws it before any script runs. */
export function LogoLoader() {
  return (
    <View style={styles.page} accessibilityRole="progressbar" accessibilityLabel="Kuv">
      <Text style={styles.logo}>Kuv</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: '#F4F3EF' },
  logo: { fontFamily: 'Lato', fontWeight: '900', fontSize: 44, color: '#0A648B' },
});
