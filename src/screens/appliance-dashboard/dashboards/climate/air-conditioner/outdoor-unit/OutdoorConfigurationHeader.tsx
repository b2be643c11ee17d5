import type { PageFrameProps } from '@/_shared/design-system/components/page/PageFrame';
import { translate } from '@/app/core/translate';
import { ExplainedPage } from '../components/ExplainedPage';

/** The frame of both pages about outdoor units. */
export const OutdoorConfigurationHeader = ({
  backButton = false,
  ...page
}: PageFrameProps & { backButton?: boolean }) => (
  <ExplainedPage
    {...page}
    title={translate('AC.UNIT_CONFIGURATION.TITLE')}
    onBack={backButton ? undefined : null}
    information={{
      title: translate('AC.UNIT_CONFIGURATION.INFO_TITLE'),
      description: translate('AC.UNIT_CONFIGURATION.INFO_DESCRIPTION'),
    }}
  />
);
