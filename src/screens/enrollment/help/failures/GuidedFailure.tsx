/*
 * Builds the error page for a failed enrollment from the route's parameters, a snapshot of the
 * failure taken by useFailure, and the guide fetched by useHelpTutorial. guideHelpCard merges
 * these into one card, which supplies the guide's content, the assistance title and the name of
 * the main action. That name is a key into the handlers from useWaysOn.
 */
import { SkeletonRow } from '@/_shared/design-system/components/layout/SkeletonRow';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { GuideHelpType } from '@/app/frame/headers/model/enrollmentHelp';
import { button } from '../../components/pageTexts';
import { openInstead } from '../../steps';
import { Entry } from '../contact/diagnostic';
import { FullAssistance } from '../contact/FullAssistance';
import { guideHelpCard } from '../model/guideHelpCard';
import { Guide } from './Guide';
import { TroublePage } from './TroublePage';
import { useFailure } from './useFailure';
import { useHelpTutorial } from './useHelpTutorial';
import { useWaysOn } from './useWaysOn';

const addAnother = () => openInstead({ screen: 'SelectApplianceType' });

/** A failure page with the matching guide and the support contacts. */
export function GuidedFailure({ isUserError }: { isUserError?: boolean }) {
  const { errorType = GuideHelpType.FALLBACK, ownerEmail } = useKuvRoute<'ApplianceConnectionStatusErrorInfo'>().params;
  const { errorCode, appliance, ...circumstances } = useFailure(errorType);
  const { applianceTypeName } = appliance;
  // For FALLBACK nothing is fetched: the hook then just clears the stored guide, and the skeleton
  // stays hidden even while the loader flag is set.
  const guideType = errorType === GuideHelpType.FALLBACK ? undefined : errorType;
  const { tutorial, isLoading } = useHelpTutorial(guideType, applianceTypeName);
  const ways = useWaysOn();
  const card = guideHelpCard(errorType, { ...circumstances, isUserError, tutorial, applianceTypeName, ownerEmail });
  // A card may lack an action, as for APPLIANCE_NOT_CONNECTED without a user error; the page then
  // has no primary button.
  const { btnTitle, btnAction } = card;

  return (
    <TroublePage
      errorCode={errorCode}
      primary={btnTitle && btnAction ? button(btnTitle, ways[btnAction]) : undefined}
      ghost={btnAction === 'home' ? button('ENROLLMENT_HELP.ADD_ANOTHER', addAnother) : undefined}
    >
      {isLoading && guideType ? <SkeletonRow /> : <Guide {...card} />}
      <FullAssistance
        title={card.assistanceTitle}
        entry={errorCode === 'UNKNOWN_SERIAL_NUMBER' ? Entry.SERIAL_NUMBER : Entry.CONNECTION}
      />
    </TroublePage>
  );
}
