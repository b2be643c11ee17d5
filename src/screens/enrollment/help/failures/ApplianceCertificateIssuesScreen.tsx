/*
 * Tells the person that the appliance can't be enrolled because of its certificate, and shows the
 * serial number to pass on to the support. There is no button to try again: one leads home, the
 * other starts the enrollment from its first screen.
 */
import { Item } from '@/_shared/design-system/components/items/Item';
import { List } from '@/_shared/design-system/components/items/List';
import { useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { GuideHelpType } from '@/app/frame/headers/model/enrollmentHelp';
import { goHome } from '@/app/frame/navigation/goHome';
import { WifiErrorConnection } from '@/generated/icons/firmware';
import { button } from '../../components/pageTexts';
import { enrollmentSelectors } from '../../state/enrollmentSlice';
import { openInstead } from '../../steps';
import { FullAssistance } from '../contact/FullAssistance';
import { TroublePage } from './TroublePage';
import { useFailure } from './useFailure';

/** Opening the first screen resets the state: appliance, network and found devices. */
const startAgain = () => openInstead({ screen: 'SelectApplianceType' });

/** The cloud refuses the appliance's certificate. Only the support can mend that. */
export function ApplianceCertificateIssuesScreen() {
  useFailure(GuideHelpType.FALLBACK);
  const serialNumber = useAppSelector(enrollmentSelectors.getSerialNumber);
  // The serial number is read from the enrollment state, so '--' appears if it is missing.
  // `FullAssistance` gets no entry and therefore uses `Entry.CONNECTION`, whose diagnostic
  // includes the network name.
  return (
    <TroublePage
      errorCode="CERTIFICATE"
      picture={<WifiErrorConnection />}
      primary={button('GLOBALS.GENERAL.BACK_TO_HOMEPAGE', goHome)}
      ghost={button('GLOBALS.GENERAL.RESTART', startAgain)}
    >
      <List.Item>
        <Item.Inline title={translate('ENROLLMENT_COMMON.SERIAL.LABEL')} feedback={serialNumber ?? '--'} />
      </List.Item>
      <FullAssistance />
    </TroublePage>
  );
}
