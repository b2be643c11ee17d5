import { Platform } from 'react-native';

/** From there on a person may give a rough position only. */
export const isIos14 = () => Platform.OS === 'ios' && Number.parseInt(Platform.Version, 10) >= 14;
