import { StyleSheet, View } from 'react-native';
import { Flag } from './Flag';

interface CountryFlagProps {
  /** An ISO 3166 code, upper or lower case. */
  country: string | undefined;
  size?: number;
}

/** A round flag. Empty for a country without a drawing. */
export const CountryFlag = ({ country, size = 14 }: CountryFlagProps) => (
  <View style={[styles.disc, { width: size, height: size, borderRadius: size / 2 }]}>
    <Flag country={country} width={size * 1.5} />
  </View>
);

const styles = StyleSheet.create({ disc: { alignItems: 'center', justifyContent: 'center', overflow: 'hidden' } });
