import { Modals } from '@/account/components/Modals';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { translate } from '@/app/core/translate';
import { mixpanelCtaInteraction } from '@/appliances/analytics/events';
import { MixpanelCtaTypes } from '@/app/frame/analytics/model/vocabulary';
import { button } from '../../components/pageTexts';

const toDashboard = () =>
  NavigationService.navigate(Screen.ApplianceDashboardWithTab, { screen: Screen.ApplianceDashboard });

function confirm() {
  mixpanelCtaInteraction({ ctaType: MixpanelCtaTypes.GO_IT_TROUBLESHOOTING });
  toDashboard();
}

export const ApplianceConnectedScreen = () => (
  <Modals.Feedback
    modalType="brand"
    illustrationName="SUCCESS"
    title={translate('GLOBALS.APPLIANCE_STATUS.APPLIANCE_CONNECTED')}
    description={translate('GLOBALS.APPLIANCE_STATUS.APPLIANCE_CONNECTED_CTA')}
    primaryButton={button('GLOBALS.GENERAL.GO_TO_APPLIANCE', confirm)}
    onClose={toDashboard}
  />
);
