/*
 * Tells that the app is outdated and offers a single button, whose effect depends on the platform.
 */
import { Platform } from 'react-native';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { translate } from '@/app/core/translate';
import { pageHold } from '@/platform/page-hold/pageHold';
import { gotToStore } from '@/screens/content/articles/gotToStore';

/** A browser has the new version as soon as it loads the page anew. */
const update = () => (Platform.OS === 'web' ? pageHold.reload() : void gotToStore());

/**
 * The texts are translated while rendering, not when the module loads, so they use the language of
 * that moment. `onBack` is null: the screen has no way back to offer.
 */
export const OutdatedAppScreen = () => (
  <PageFrame
    onBack={null}
    status="empty"
    emptyState={{
      illustrationName: 'APPLIANCE_UPDATE',
      title: translate('HUBS.OUTDATED.TITLE'),
      description: translate('HUBS.OUTDATED.DESCRIPTION'),
    }}
    buttons={{ buttonPrimary: { label: translate('HUBS.OUTDATED.UPDATE'), onPress: update } }}
  />
);
