/*
 * Picks one of several pages from what the store knows about the active appliance's update. A
 * running campaign comes first, then one that can be started, then the outcome of the last one,
 * and finally a page that offers a new check. Starting only dispatches an action: the epic behind
 * it changes the campaign in the store, and that brings this screen to the running page.
 */
import { useEffect } from 'react';
import { InfoBox } from '@/_shared/design-system/components/charts/InfoBox';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { useApplianceConnectionState } from '@/appliances/hooks/useApplianceConnectionState';
import { useApplianceRecord } from '@/appliances/hooks/useApplianceRecord';
import { isBusy } from '@/appliances/state/isBusy';
import { BeverageIcon } from '@/generated/icons/firmware';
import { isOtaUpdateAvailable, isOtaUpdateInProgress } from '@/services/model/records/OtaCampaign';
import { button, pageTexts } from '../../components/pageTexts';
import { Tips } from '../../components/Tips';
import { getActiveOtaCampaigns } from '../../state/campaigns';
import { otaSlice } from '../../state/otaSlice';
import { UpdatePage } from './UpdatePage';

const { actions, selectors } = otaSlice;

/** Starts the active appliance's update from the cloud, and shows its progress and result. */
export function OtaUpdateNowScreen() {
  const dispatch = useAppDispatch();
  const { macAddress = '' } = useApplianceRecord() ?? {};
  const { isDisconnected } = useApplianceConnectionState();
  const mustWait = useAppSelector((state) => isBusy(state, macAddress));
  const campaign = useAppSelector(getActiveOtaCampaigns);
  const outcome = useAppSelector((state) => selectors.getOutcomeOf(state, macAddress));
  const lastVersion = useAppSelector((state) => selectors.getLastFWVersion(state)[macAddress]);
  const isLoading = useAppSelector(selectors.getOtaUpdateLoader);
  const hasFailed = useAppSelector(selectors.getHasRequestFailed);
  // The campaign's own version wins over the last announced one. With neither, the texts show
  // "--".
  const values = { version: campaign?.targetfwversion ?? lastVersion ?? '--' };
  // The flag is shared with the check, so a failure from before would otherwise appear here as a
  // start that went wrong.
  useEffect(() => void dispatch(actions.setRequestFailed(false)), [dispatch]);

  if (isOtaUpdateInProgress(campaign)) {
    return (
      <UpdatePage {...pageTexts(`OTA.RUNNING.${campaign?.otaUpdate}`, values)} mark="busy">
        <InfoBox.Standalone iconMonochromeName={BeverageIcon} description={translate('OTA.TAKE_A_BREAK')} />
      </UpdatePage>
    );
  }
  if (campaign && isOtaUpdateAvailable(campaign)) {
    const start = () => dispatch(actions.updateOtaFirmware({ jobId: campaign.jobId, applianceId: macAddress }));
    // Being offline is named first if the appliance is also busy. The reason is always filled in,
    // but `isDisabled` decides whether the button is blocked.
    const hindrance = {
      isDisabled: isDisconnected || mustWait,
      disabledReason: translate(isDisconnected ? 'OTA.OFFLINE' : 'OTA.TIP_IDLE'),
    };
    return (
      <UpdatePage
        {...pageTexts('OTA.AVAILABLE', values)}
        button={{ ...button('OTA.UPDATE_NOW', start), ...hindrance, isLoading }}
      >
        {hasFailed && <InfoBox.Standalone type="error" {...pageTexts('OTA.NOT_STARTED')} />}
        <Tips keys={['OTA.TIP_IDLE', 'OTA.TIP_POWER']} />
      </UpdatePage>
    );
  }
  // Tested after the campaign, so an older success can't hide an update that is running or
  // waiting.
  if (outcome === 'INSTALLED') {
    const done = button('GLOBALS.GENERAL.DONE', NavigationService.goBack);
    return <UpdatePage {...pageTexts('OTA.INSTALLED', values)} mark="done" button={done} />;
  }
  const check = () => {
    // Must come before the navigation: the checking page opens this one again as soon as it has
    // focus and finds a campaign in the store.
    dispatch(actions.removeActiveOtaCampaign(macAddress));
    NavigationService.replace('NewOtaCampaignCheck');
  };
  // A campaign that is neither available nor running is in a state that the app doesn't know.
  const told = campaign ? 'UNCONFIRMED' : (outcome ?? 'UNKNOWN');
  // An outcome of FAILED gives the key "OTA.FAILED", and no campaign and no outcome give
  // "OTA.UNKNOWN".
  return <UpdatePage {...pageTexts(`OTA.${told}`)} button={button('OTA.CHECK', check)} />;
}
