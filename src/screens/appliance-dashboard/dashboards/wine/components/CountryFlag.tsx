import { StyleSheet, View } from 'react-native';
import { Flag } from './Flag';

interface CountryFlagProps {
  /** ISO 3166, in any case. */
  country: string | undefined;
  size?: number;
}

/** A country's flag as a disc. Of a country without one the place stays empty. */
export const CountryFlag = ({ country, size = 14 }: CountryFlagProps) => (
  <View style={[styles.disc, { width: size, height: size, borderRadius: size / 2 }]}>
    <Flag country={country} width={size * 1.5} />
  </View>
);

const styles = StyleSheet.create({ disc: { alignItems: 'center', justifyContent: 'center', overflow: 'hidden' } });
