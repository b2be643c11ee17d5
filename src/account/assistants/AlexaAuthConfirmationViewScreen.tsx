/*
 * Asks the person to let Alexa use their account and shows the outcome on the same page. Three
 * values from the route go out with the consent action; its epic makes the request, and the result
 * comes back through the slice as consented or failed. Opening the page, and each new params
 * object after that, dispatches openAlexaAuth, so that an earlier answer doesn't stand for a new
 * request.
 */
import { useEffect } from 'react';
import { Box } from '@/_shared/design-system/components/Box';
import { Icon } from '@/_shared/design-system/components/icon/Icon';
import { Typography } from '@/_shared/design-system/components/Typography';
import { useLoader } from '@/_shared/blocks/page-status/useLoader';
import { SafeAreaPage } from '@/_shared/kuv-ui/components/SafeAreaPage';
import { Notice } from '@/account/components/Notice';
import { authSlice } from '@/account/state/authSlice';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { CoreScreen } from '@/app/core/Screen';
import { translate } from '@/app/core/translate';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { AlexaButton } from './components/AlexaButton';
import { alexaPalette } from './model/alexaStyles';
import { assistantsSlice } from './state/assistantsSlice';

const { actions, selectors } = assistantsSlice;
/**
 * Serves both the refusal and the way out after linking. A refusal dispatches nothing, so the
 * cloud isn't told of it here.
 */
const toHome = () => NavigationService.navigate(CoreScreen.MyAppliances);

/** Alexa's app has sent the person here to allow the link. */
export function AlexaAuthConfirmationViewScreen() {
  const { params } = useKuvRoute<'AlexaAuthConfirmationView'>();
  const { client_id, redirect_uri, request_state } = params;
  const dispatch = useAppDispatch();
  const email = useAppSelector((state) => authSlice.selectors.userInfoData(state)?.email);
  const hasFailed = useAppSelector(selectors.hasFailed);
  const hasConsented = useAppSelector(selectors.hasConsented);
  // Must match the loader name that the consent epic sets, or the button would stay pressable
  // during the request.
  const isLoading = useLoader('consentAlexaAuth');
  // An empty string counts as missing, as does a value that isn't a string. With request_state ''
  // this is false: the button is disabled and the notice says the request is incomplete, even if
  // hasFailed is set as well.
  const isWhole = [client_id, redirect_uri, request_state].every((value) => typeof value === 'string' && value);

  // The page may still be open when Alexa's app asks again.
  useEffect(() => {
    // The effect compares params by identity, so a repeated request with equal values still starts
    // over if it arrives as a new object.
    dispatch(actions.openAlexaAuth());
  }, [dispatch, params]);

  const allow = () => {
    // isWhole already disables the button in this case, but it doesn't narrow the types; this
    // check lets the compiler accept the three values as present.
    if (client_id && redirect_uri && request_state)
      dispatch(actions.consentAlexaAuth({ client_id, redirect_uri, request_state }));
  };
  return (
    <SafeAreaPage wrapperStyle={{ backgroundColor: alexaPalette.white }} style={{ padding: 24 }}>
      <Box flex={1} justifyContent="center" alignItems="center" gap={24}>
        <Icon.Logo />
        <Typography variant="title_lg" textAlign="center" headingLevel={1} color={alexaPalette.squidInk}>
          {translate(hasConsented ? 'ASSISTANTS.ALEXA.DONE_TITLE' : 'ASSISTANTS.ALEXA.TITLE')}
        </Typography>
        <Typography variant="body_md_regular" textAlign="center" color={alexaPalette.squidInk}>
          {translate(hasConsented ? 'ASSISTANTS.ALEXA.DONE_DESCRIPTION' : 'ASSISTANTS.ALEXA.DESCRIPTION', { email })}
        </Typography>
        {(hasFailed || !isWhole) && (
          <Notice text={translate(isWhole ? 'ASSISTANTS.FAILED' : 'ASSISTANTS.ALEXA.INCOMPLETE')} />
        )}
      </Box>
      <Box gap={12}>
        {!hasConsented && (
          <AlexaButton
            kind="primaryButton"
            label={translate('ASSISTANTS.ALEXA.ALLOW')}
            isLoading={isLoading}
            isDisabled={!isWhole}
            onPress={allow}
          />
        )}
        <AlexaButton
          kind={hasConsented ? 'primaryButton' : 'dangerGhostButton'}
          label={translate(hasConsented ? 'MULTI_ACCOUNT.TO_HOME' : 'ASSISTANTS.ALEXA.REFUSE')}
          onPress={toHome}
        />
      </Box>
    </SafeAreaPage>
  );
}
