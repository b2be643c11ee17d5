import { Platform } from 'react-native';

/** From iOS 14 on, people can share only an approximate location. */
export const isIos14 = () => Platform.OS === 'ios' && Number.parseInt(Platform.Version, 10) >= 14;
