/*
 * Confirms a saved profile and tells whether it's complete. The back button, the step back and the
 * "done" button share `leave`, so each of them ends on the dashboard and not on the questions that
 * were just answered.
 */
import { useStepBack } from '@/_shared/blocks/draft-page/useLeaveGuard';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { translate } from '@/app/core/translate';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { showDashboardWith } from '@/app/frame/navigation/showDashboard';
import { COMPLETE } from '../model/allergicProfile';

export function AllergicSuccess() {
  // `completion` is compared with `COMPLETE` to choose the description, and `isFromOption` chooses
  // the title.
  const { completion, isFromOption, activeApplianceId } = useKuvRoute<'AllergicSuccess'>().params;
  // The route may carry null for the appliance, which is turned into undefined here.
  const leave = () => showDashboardWith({ activeApplianceId: activeApplianceId ?? undefined });
  // The questions below are answered.
  useStepBack(true, leave);
  return (
    <PageFrame
      title={translate('CLIMATE_MENU.ALLERGIES')}
      isLeftClose
      onBack={leave}
      status="empty"
      emptyState={{
        illustrationName: 'SUCCESS',
        title: translate(isFromOption ? 'AP.ALLERGIC_PROFILE.UPDATED' : 'AP.ALLERGIC_PROFILE.SAVED'),
        description: translate(
          completion < COMPLETE ? 'AP.ALLERGIC_PROFILE.INCOMPLETE' : 'AP.ALLERGIC_PROFILE.COMPLETE',
        ),
      }}
      buttons={{ buttonPrimary: { label: translate('GLOBALS.GENERAL.DONE'), onPress: leave, testID: 'done' } }}
    />
  );
}
