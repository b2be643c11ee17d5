import { useLayoutEffect } from 'react';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { useApplianceRecord } from '@/appliances/hooks/useApplianceRecord';
import { demoSlice } from '@/appliances/state/demoSlice';
import { button, pageTexts } from '../../components/pageTexts';
import { otaSlice } from '../../state/otaSlice';
import { UpdatePage } from './UpdatePage';

const { actions, selectors } = otaSlice;

/** Asks the cloud for an update as soon as it opens. One that is found takes the page's place. */
export function NewOtaCampaignCheckScreen() {
  const dispatch = useAppDispatch();
  const { macAddress = '' } = useApplianceRecord() ?? {};
  const isLoading = useAppSelector(selectors.getOtaUpdateLoader);
  const hasFailed = useAppSelector(selectors.getHasRequestFailed);
  // The version that was announced last is the installed one, unless its update has failed.
  const version = useAppSelector(
    (state) =>
      selectors.getOutcomeOf(state, macAddress) === 'INSTALLED' && selectors.getLastFWVersion(state)[macAddress],
  );
  const hasFoundNothing = useAppSelector(
    (state) => selectors.getOtaNoUpdateAvailableToast(state) || demoSlice.selectors.getIsDemoMode(state),
  );

  useLayoutEffect(() => {
    dispatch(actions.setNoUpdateAvailableToast(false));
    dispatch(actions.setRequestFailed(false));
    dispatch(actions.checkActiveOtaCampaigns(macAddress));
    return () => void dispatch(actions.setNoUpdateAvailableToast(false));
  }, [dispatch, macAddress]);

  if (isLoading || !(hasFailed || hasFoundNothing)) return <UpdatePage {...pageTexts('OTA.CHECKING')} mark="busy" />;
  if (hasFailed) {
    const again = button('GLOBALS.GENERAL.TRY_AGAIN', () => dispatch(actions.checkActiveOtaCampaigns(macAddress)));
    return <UpdatePage {...pageTexts('OTA.CHECK_FAILED')} button={again} />;
  }
  return (
    <UpdatePage
      {...(version ? pageTexts('OTA.INSTALLED', { version }) : pageTexts('OTA.UP_TO_DATE'))}
      mark="done"
      button={button('GLOBALS.GENERAL.DONE', NavigationService.goBack)}
    />
  );
}
