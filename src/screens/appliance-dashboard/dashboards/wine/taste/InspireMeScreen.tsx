import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { translate } from '@/app/core/translate';
import { InspireMe } from './components/InspireMe';

/** The same as in the wine profile, also for those who come from a refrigerator. */
export const InspireMeScreen = () => (
  <PageFrame title={translate('WC.INSPIRE_ME.TITLE')}>
    <InspireMe />
  </PageFrame>
);
