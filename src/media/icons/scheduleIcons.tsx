import { StyleSheet, View } from 'react-native';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { EcoDelayStartSVG, SmartSchedule, StandardScheduleSVG } from '@/generated/icons/signs';

/** Framed pictures for the types of schedules. */
export const IconStandardSchedule = () => (
  <View style={styles.frame}>
    <StandardScheduleSVG />
  </View>
);

export const IconSmartSchedule = () => (
  <View style={styles.frame}>
    <SmartSchedule />
  </View>
);

export const IconEcoDelayStartConfig = () => (
  <View style={styles.frame}>
    <EcoDelayStartSVG />
  </View>
);

export const IconEcoDelayStart = () => (
  <View style={styles.frame}>
    <EcoDelayStartSVG fillColor={colors.mineShaft} scale={1.3} width={42} height={42} />
  </View>
);

const styles = StyleSheet.create({
  frame: { alignItems: 'center', justifyContent: 'center', padding: 4 },
});
