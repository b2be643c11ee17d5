/*
 * Asks for the consent to storing allergy data before the allergy profile can be opened from here.
 * Two flags in the store, `firstTime` and `confirmed`, control it: the question is mounted only
 * while the first is set and the second isn't. Confirming sends the agreement, and only its
 * success updates the flags and navigates; a failure leaves the popup open with a text about it.
 */
import { useEffect, useState } from 'react';
import { failureText } from '@/_shared/blocks/change/failureText';
import { Popup } from '@/_shared/design-system/components/popup/Popup';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { translate } from '@/app/core/translate';
import { AnalyticsScreen } from '@/app/frame/analytics/model/vocabulary';
import { useScheduleChange } from '@/scheduling/useScheduleChange';
import { airPurifierSlice } from '../state/airPurifierSlice';

const { actions, selectors } = airPurifierSlice;

/**
 * Constant, because the tick isn't part of what is sent: it only enables the confirm button.
 */
const consent = { Special_consent_2__pc: false, Special_consent_1__pc: true };

function ConsentQuestion() {
  const dispatch = useAppDispatch();
  // Starts unticked with each question, as the component is unmounted in between.
  const [isTicked, setIsTicked] = useState(false);
  const { submit, isSaving, hasFailed, outcome } = useScheduleChange();
  // Resetting `firstTime` is what takes the popup away. `confirmed` stays false, so the question
  // can be asked again.
  const close = () => dispatch(actions.setPrivacyAgree({ firstTime: false, confirmed: false }));

  /** The profile sends health data, so the account has to hold the consent first. */
  const confirm = () =>
    submit(actions.sendPrivacyAgreement(consent), () => {
      // Takes the popup away before the next page opens, so it isn't left lying over it.
      dispatch(actions.setPrivacyAgree({ firstTime: false, confirmed: true }));
      NavigationService.navigate(Screen.AllergicProfile, { originScreen: AnalyticsScreen.AP_POPUP_PRIVACY_ALLERGY });
    });

  return (
    <Popup.Standard
      isVisible
      illustrationName="PASSWORD"
      contents={[
        {
          title: translate('AP.PRIVACY_POPUP.TITLE'),
          description: translate('AP.PRIVACY_POPUP.DESCRIPTION'),
          checkbox: { label: translate('AP.PRIVACY_POPUP.CONSENT'), onPress: setIsTicked },
        },
        ...(hasFailed ? [{ description: failureText(outcome) }] : []),
      ]}
      primaryButton={{
        label: translate('GLOBALS.GENERAL.CONFIRM'),
        isDisabled: !isTicked,
        isLoading: isSaving,
        disabledReason: translate('AP.PRIVACY_POPUP.TICK_FIRST'),
        onPress: confirm,
        testID: 'give-consent',
      }}
      ghostButton={{ label: translate('GLOBALS.GENERAL.CANCEL'), onPress: close }}
      onCloseHandler={close}
    />
  );
}

/** Loads the consent to the storage of allergy data, and asks for it if the menu requires it. */
export function AllergyPrivacyPopup() {
  const dispatch = useAppDispatch();
  const { firstTime, confirmed } = useAppSelector(selectors.getPrivacyAgree);
  // `void` drops the result of the dispatch, since React would take a returned value for a cleanup
  // function.
  useEffect(() => void dispatch(actions.retrievePrivacyAgreement()), [dispatch]);
  return firstTime && !confirmed && <ConsentQuestion />;
}
