import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { translate } from '@/app/core/translate';
import { gotToStore } from '@/screens/content/articles/gotToStore';

export const OutdatedAppScreen = () => (
  <PageFrame
    onBack={null}
    status="empty"
    emptyState={{
      illustrationName: 'APPLIANCE_UPDATE',
      title: translate('HUBS.OUTDATED.TITLE'),
      description: translate('HUBS.OUTDATED.DESCRIPTION'),
    }}
    buttons={{ buttonPrimary: { label: translate('HUBS.OUTDATED.UPDATE'), onPress: () => void gotToStore() } }}
  />
);
