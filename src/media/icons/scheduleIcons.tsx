/*
 * Puts generated drawings for schedules into one shared frame, so that they get the same centring
 * and padding and differ only in the picture.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { EcoDelayStartSVG, SmartSchedule, StandardScheduleSVG } from '@/generated/icons/signs';

/**
 * A plain function that runs during rendering; by then `styles`, declared further down, has been
 * initialised.
 */
const framed = (picture: ReactNode) => <View style={styles.frame}>{picture}</View>;

/** Framed pictures for the types of schedules. */
export const IconStandardSchedule = () => framed(<StandardScheduleSVG />);
export const IconSmartSchedule = () => framed(<SmartSchedule />);
export const IconEcoDelayStartConfig = () => framed(<EcoDelayStartSVG />);
export const IconEcoDelayStart = () =>
  framed(<EcoDelayStartSVG fillColor={colors.mineShaft} scale={1.3} width={42} height={42} />);

const styles = StyleSheet.create({
  frame: { alignItems: 'center', justifyContent: 'center', padding: 4 },
});
