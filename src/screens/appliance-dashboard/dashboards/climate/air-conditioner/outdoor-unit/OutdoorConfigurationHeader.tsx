import { ExplainedPage } from '@/_shared/blocks/explained-page/ExplainedPage';
import type { PageFrameProps } from '@/_shared/design-system/components/page/PageFrame';
import { translate } from '@/app/core/translate';

/** The layout shared by both pages about outdoor units. */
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
