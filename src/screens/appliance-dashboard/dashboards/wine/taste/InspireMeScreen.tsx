import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { translate } from '@/app/core/translate';
import { InspireMe } from './components/InspireMe';

/** The same content as in the wine profile, as a page that can also be opened from a refrigerator. */
export const InspireMeScreen = () => (
  <PageFrame title={translate('WC.INSPIRE_ME.TITLE')}>
    <InspireMe />
  </PageFrame>
);
