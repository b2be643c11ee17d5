import { LinkButton } from '@/_shared/design-system/components/button/LinkButton';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';

/** Shown below a recipe's probe section. */
export const HowToConnectProbeLink = ({ isHob }: { isHob: boolean }) => (
  <LinkButton
    label={translate('OV.PROBE_PAIRING.HOW_TO_CONNECT')}
    onPress={() => NavigationService.navigate(isHob ? 'HobPairingProbe' : 'HowConnectProbe')}
  />
);
