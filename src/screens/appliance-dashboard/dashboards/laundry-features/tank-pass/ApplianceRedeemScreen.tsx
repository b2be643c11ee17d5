import { useIsFocused } from '@react-navigation/native';
import { useLoader } from '@/_shared/blocks/page-status/useLoader';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { useAppDispatch } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { translate } from '@/app/core/translate';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { useAfter } from '@/app/core/useAfter';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';

const POLL_MS = 5000;
const illustrations = { STARTED: 'APPLIANCE_UPDATE', COMPLETED: 'SUCCESS', ERROR: 'ERROR' } as const;

/** Shows the progress of removing a washing machine from the tank pass. The frame opens it again for each step. */
export function ApplianceRedeemScreen() {
  const dispatch = useAppDispatch();
  const { status } = useKuvRoute<'ApplianceRedeem'>().params.options;
  const step = status === 'STARTED' || status === 'COMPLETED' ? status : 'ERROR';

  // The end is only visible in the list of appliances, so that is polled.
  // A new question would cancel the one under way.
  const isAsking = useLoader('retrieveAppliances');
  const isFocused = useIsFocused();
  const mayAsk = isFocused && step === 'STARTED' && !isAsking;
  useAfter(POLL_MS, () => dispatch(appliancesSlice.actions.retrieveAppliances()), mayAsk);

  return (
    <PageFrame
      title={translate('LAUNDRY_MENU.TANK_PASS')}
      status="empty"
      emptyState={{
        illustrationName: illustrations[step],
        title: translate(`TANK_PASS.LEAVING.${step}_TITLE`),
        description: translate(`TANK_PASS.LEAVING.${step}`),
      }}
      buttons={{
        buttonPrimary: {
          label: translate('GLOBALS.GENERAL.BACK_TO_HOMEPAGE'),
          onPress: () => NavigationService.navigate(Screen.MyAppliances),
        },
      }}
    />
  );
}
