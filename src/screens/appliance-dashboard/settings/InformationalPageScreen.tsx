import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { Typography } from '@/_shared/design-system/components/Typography';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { useKuvRoute } from '@/app/core/useKuvRoute';

export function InformationalPageScreen() {
  const { headerTitle, description } = useKuvRoute<'InformationalPage'>().params;
  const gotIt = { label: translate('GLOBALS.GENERAL.GOT_IT_2'), onPress: () => NavigationService.goBack() };
  return (
    <PageFrame title={translate(headerTitle)} buttons={{ buttonPrimary: gotIt }}>
      <Typography variant="body_sm_regular">{translate(description)}</Typography>
    </PageFrame>
  );
}
