/*
 * Tells in a success modal that the appliance is connected. Its button reports the tap to
 * analytics before it opens the dashboard, while closing the modal opens the dashboard without
 * that event.
 */
import { Modals } from '@/account/components/Modals';
import { translate } from '@/app/core/translate';
import { mixpanelCtaInteraction } from '@/appliances/analytics/events';
import { MixpanelCtaTypes } from '@/app/frame/analytics/model/vocabulary';
import { showDashboard } from '@/app/frame/navigation/showDashboard';
import { button } from '../../components/pageTexts';

function confirm() {
  mixpanelCtaInteraction({ ctaType: MixpanelCtaTypes.GO_IT_TROUBLESHOOTING });
  showDashboard();
}

export const ApplianceConnectedScreen = () => (
  <Modals.Feedback
    modalType="brand"
    illustrationName="SUCCESS"
    title={translate('GLOBALS.APPLIANCE_STATUS.APPLIANCE_CONNECTED')}
    description={translate('GLOBALS.APPLIANCE_STATUS.APPLIANCE_CONNECTED_CTA')}
    primaryButton={button('GLOBALS.GENERAL.GO_TO_APPLIANCE', confirm)}
    onClose={showDashboard}
  />
);
