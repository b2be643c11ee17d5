/*
 * Shows the two steps of linking a provider: opening its sign-in address, then fetching the
 * person's contracts to finish. The link and the linking status come from the config slice, while
 * the parent keeps track of who has signed in. A status of 'linked' is reported to the parent, and
 * the two problem statuses are shown as an error box.
 */
import { useEffect, useEffectEvent } from 'react';
import { Button } from '@/_shared/design-system/components/button/Button';
import { InfoBox } from '@/_shared/design-system/components/charts/InfoBox';
import { BottomSheet } from '@/_shared/design-system/components/sheet/BottomSheet';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { openAddress } from '@/app/core/openAddress';
import { translate } from '@/app/core/translate';
import { providerName } from '@/screens/content/energy-providers/model/providerName';
import { configSlice } from '@/services/configuration/state/configSlice';

const { actions, selectors } = configSlice;

const problems = { error: 'SMART_SOLAR.LINK.FAILED', noContract: 'SMART_SOLAR.LINK.NO_CONTRACT' };

interface Props {
  provider: string;
  isVisible: boolean;
  /** On the provider's website. Linking still has to be finished. */
  hasSignedIn: boolean;
  onSignIn: () => void;
  onClose: () => void;
  onLinked: () => void;
}

/** The person signs in on the provider's website, and then returns to the app. */
export function LinkDrawer({ provider, isVisible, hasSignedIn, onSignIn, onClose, onLinked }: Props) {
  const dispatch = useAppDispatch();
  const link = useAppSelector(selectors.getSelectedEnergyProviderLoginLink);
  const status = useAppSelector(selectors.getLinkingStatus);
  const name = providerName(provider);

  // An effect event calls the latest onLinked without being a dependency. The parent passes a new
  // function on each render, which would otherwise run the effect again while the status is still
  // 'linked'.
  const linked = useEffectEvent(onLinked);
  useEffect(() => {
    if (status === 'linked') linked();
  }, [status]);

  function signIn() {
    // Without a link, the same button asks for one again. Clearing the status first removes the
    // error box and puts the button back into its loading state.
    if (link) {
      onSignIn();
      return void openAddress(link);
    }
    dispatch(actions.setLinkingStatus(null));
    dispatch(actions.retrieveEnergyProviderLoginLink({ providerName: provider }));
  }
  function finish() {
    // Replaces an earlier problem, so its box disappears and the finish button shows that it is
    // loading.
    dispatch(actions.setLinkingStatus('waiting'));
    dispatch(actions.retrieveLinkedEnergyProviderUserContracts({ providerName: provider }));
  }

  const problem = (status === 'error' || status === 'noContract') && problems[status];
  // "Try again" appears only if there is a problem and no link. If finishing fails while the link
  // is still there, the label stays "sign in".
  const signInLabel = translate(link || !problem ? 'SMART_SOLAR.LINK.SIGN_IN' : 'GLOBALS.GENERAL.TRY_AGAIN', { name });
  return (
    <BottomSheet.Standard
      isVisible={isVisible}
      title={translate('SMART_SOLAR.LINK.TITLE', { name })}
      description={translate(hasSignedIn ? 'SMART_SOLAR.LINK.COME_BACK' : 'SMART_SOLAR.LINK.DESCRIPTION', { name })}
      onClose={onClose}
      primaryButton={
        hasSignedIn
          ? {
              label: translate('SMART_SOLAR.LINK.FINISH'),
              isLoading: status === 'waiting',
              onPress: finish,
              testID: 'finish-linking',
            }
          : { label: signInLabel, isLoading: !link && !problem, onPress: signIn, testID: 'provider-sign-in' }
      }
    >
      {problem && <InfoBox.Standalone type="error" description={translate(problem, { name })} />}
      {hasSignedIn && <Button.Action variant="secondary" isFullWidth label={signInLabel} onPress={signIn} />}
    </BottomSheet.Standard>
  );
}
