import { useStepBack } from '@/_shared/blocks/draft-page/useLeaveGuard';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { translate } from '@/app/core/translate';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { goHome } from '@/app/frame/navigation/goHome';
import { COMPLETE } from '../model/allergicProfile';

export function AllergicSuccess() {
  const { completion, isFromOption, activeApplianceId } = useKuvRoute<'AllergicSuccess'>().params;
  const leave = () => {
    // A notice may have opened the questions above the home: this page must not stay below the dashboard.
    if (!NavigationService.isOpen(Screen.ApplianceDashboardWithTab)) goHome();
    NavigationService.navigate(Screen.ApplianceDashboardWithTab, {
      screen: Screen.ApplianceDashboard,
      activeApplianceId: activeApplianceId ?? undefined,
    });
  };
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
