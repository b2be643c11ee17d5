import { Linking } from 'react-native';
import { rootConfig } from '@/app/core/rootConfig';
import { Brand } from '@/appliances/model/Brand';
import { IS_ANDROID } from '@/platform/platformFlags';

const stores: Partial<Record<string, [android: string, ios: string]>> = {
  [Brand.tresk]: [rootConfig.SELDOR_ANDROID, rootConfig.SELDOR_IOS],
  [Brand.mordan]: [rootConfig.TOMBAL_ANDROID, rootConfig.TOMBAL_IOS],
  [Brand.pelva]: [rootConfig.DARVEL_NO_ANDROID, rootConfig.DARVEL_NO_IOS],
};

/** The brands that have an app of their own. */
export const brandsWithApp = Object.keys(stores);

/** Does nothing if no app can open the link. */
export async function linkingUrl(link: string) {
  if (await Linking.canOpenURL(link)) Linking.openURL(link).catch(() => undefined);
}

export function redirectToAppStore(brand = '') {
  const [android, ios] = stores[brand] ?? [rootConfig.JXB_ANDROID_APP_STORE, rootConfig.JXB_IOS_APP_STORE];
  return linkingUrl(IS_ANDROID ? android : ios);
}
