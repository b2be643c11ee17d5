/*
 * Shows a centred link that opens the privacy policy in the app's own web page screen, after
 * giving the parent a chance to note the press.
 */
import { Box } from '@/_shared/design-system/components/Box';
import { Button } from '@/_shared/design-system/components/button/Button';
import { NavigationService } from '@/app/core/NavigationService';
import { env } from '@/app/core/rootConfig';
import { translate } from '@/app/core/translate';

export function PolicyLink({ onOpen }: { onOpen?: () => void }) {
  function open() {
    onOpen?.();
    // The page name is appended without a separator, so CRM_URL has to bring its own trailing
    // slash.
    NavigationService.navigate('WebViewPolicy', { uri: `${env.CRM_URL}refrigerator-privacy` });
  }
  return (
    <Box alignItems="center">
      <Button.Link label={translate('REF.PROACTIVE.READ_POLICY')} onPress={open} />
    </Box>
  );
}
