/*
 * Shows a title and a text, both named by translation keys in the route, with a button that leads
 * back. If either key fails checkTranslationAccuracy, LeadHome is rendered instead and neither
 * param is shown.
 */
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { Typography } from '@/_shared/design-system/components/Typography';
import { NavigationService } from '@/app/core/NavigationService';
import { checkTranslationAccuracy, translate } from '@/app/core/translate';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { LeadHome } from '@/app/frame/navigation/withSubject';

export function InformationalPageScreen() {
  // Both are keys to be translated, not finished text.
  const { headerTitle, description } = useKuvRoute<'InformationalPage'>().params;
  // A link could put anybody's words into the app.
  if (![headerTitle, description].every(checkTranslationAccuracy)) return <LeadHome />;
  const gotIt = { label: translate('GLOBALS.GENERAL.GOT_IT_2'), onPress: () => NavigationService.goBack() };
  return (
    <PageFrame title={translate(headerTitle)} buttons={{ buttonPrimary: gotIt }}>
      <Typography variant="body_sm_regular">{translate(description)}</Typography>
    </PageFrame>
  );
}
