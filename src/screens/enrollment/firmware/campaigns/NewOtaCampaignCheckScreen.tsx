import { useIsFocused } from '@react-navigation/native';
import { useLayoutEffect } from 'react';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { useWhen } from '@/app/core/useWhen';
import { useApplianceRecord } from '@/appliances/hooks/useApplianceRecord';
import { demoSlice } from '@/appliances/state/demoSlice';
import { button, pageTexts } from '../../components/pageTexts';
import { getActiveOtaCampaigns } from '../../state/campaigns';
import { otaSlice } from '../../state/otaSlice';
import { UpdatePage } from './UpdatePage';

const { actions, selectors } = otaSlice;

/** Checks for an update when it opens. As soon as there is one, the update page replaces this one. */
export function NewOtaCampaignCheckScreen() {
  const dispatch = useAppDispatch();
  const { macAddress = '' } = useApplianceRecord() ?? {};
  const isFocused = useIsFocused();
  const hasUpdate = useAppSelector((state) => !!getActiveOtaCampaigns(state));
  const isLoading = useAppSelector(selectors.getOtaUpdateLoader);
  const hasFailed = useAppSelector(selectors.getHasRequestFailed);
  const outcome = useAppSelector((state) => selectors.getOutcomeOf(state, macAddress));
  // The last announced version is assumed to be installed, unless its update has failed.
  const version = useAppSelector((state) => outcome === 'INSTALLED' && selectors.getLastFWVersion(state)[macAddress]);
  const hasFoundNothing = useAppSelector(
    (state) => selectors.getOtaNoUpdateAvailableToast(state) || demoSlice.selectors.getIsDemoMode(state),
  );

  useLayoutEffect(() => {
    dispatch(actions.setNoUpdateAvailableToast(false));
    dispatch(actions.setRequestFailed(false));
    // The known one may have been replaced by a newer one.
    dispatch(hasUpdate ? actions.retrieveActiveOtaCampaigns(macAddress) : actions.checkActiveOtaCampaigns(macAddress));
    return () => void dispatch(actions.setNoUpdateAvailableToast(false));
  }, [dispatch, macAddress, hasUpdate]);

  useWhen(isFocused && hasUpdate, () => NavigationService.replace('OtaUpdateNow'));

  if (isLoading || !(hasFailed || hasFoundNothing)) return <UpdatePage {...pageTexts('OTA.CHECKING')} mark="busy" />;
  if (hasFailed) {
    const again = button('GLOBALS.GENERAL.TRY_AGAIN', () => dispatch(actions.checkActiveOtaCampaigns(macAddress)));
    return <UpdatePage {...pageTexts('OTA.CHECK_FAILED')} button={again} />;
  }
  const done = button('GLOBALS.GENERAL.DONE', NavigationService.goBack);
  // That nothing new is waiting doesn't mean that the last one has been installed.
  if (outcome && outcome !== 'INSTALLED') return <UpdatePage {...pageTexts(`OTA.${outcome}`)} button={done} />;
  return (
    <UpdatePage
      {...(version ? pageTexts('OTA.INSTALLED', { version }) : pageTexts('OTA.UP_TO_DATE'))}
      mark="done"
      button={done}
    />
  );
}
