/*
 * Combines a retry, general hints and the contacts on one page. Hints and the title over the
 * contacts come from the same help card, so they fit together.
 */
import { useIllustrationMap } from '@/_shared/design-system/components/icon/iconMaps';
import { GuideHelpType } from '@/app/frame/headers/model/enrollmentHelp';
import { button } from '../../components/pageTexts';
import { failures } from '../../model/failures';
import { FullAssistance } from '../contact/FullAssistance';
import { guideHelpCard } from '../model/guideHelpCard';
import { Guide } from './Guide';
import { TroublePage } from './TroublePage';
import { useFailure } from './useFailure';
import { useWaysOn } from './useWaysOn';

/** Shown after the timeout, if the appliance hasn't contacted the cloud. */
export function ApplianceTimerErrorScreen() {
  useFailure(GuideHelpType.FALLBACK);
  const { retry } = useWaysOn();
  const { hints, assistanceTitle } = guideHelpCard(GuideHelpType.FALLBACK, { isWifi: true });
  // Undefined as long as there is no map of illustrations; the page is then drawn without a
  // picture, and hints and buttons don't wait for it.
  const Drawing = useIllustrationMap()?.[failures.TIMEOUT.illustrationName];
  return (
    <TroublePage
      errorCode="TIMEOUT"
      picture={Drawing && <Drawing size={222} />}
      primary={button('GLOBALS.GENERAL.TRY_AGAIN', retry)}
    >
      <Guide hints={hints} />
      <FullAssistance title={assistanceTitle} />
    </TroublePage>
  );
}
