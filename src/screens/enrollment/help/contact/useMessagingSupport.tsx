/*
 * Puts a consent popup between the messaging button and the chat. The hook loads the policy's URL,
 * and only with it returns a function that opens the popup. Confirming hands the current state,
 * the entry and the second consent to `startMessaging`; cancelling does nothing.
 */
import { useEffect } from 'react';
import { useStore } from 'react-redux';
import { LinkButton } from '@/_shared/design-system/components/button/LinkButton';
import type { AppState } from '@/app/core/AppState';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { openAddress } from '@/app/core/openAddress';
import { translate } from '@/app/core/translate';
import { NotificationIds } from '@/notifications/model/NotificationIds';
import { useNotification } from '@/notifications/useNotification';
import { configSlice } from '@/services/configuration/state/configSlice';
import { button } from '../../components/pageTexts';
import { startMessaging } from './startMessaging';

/** A function that asks for consent and opens the chat; undefined until the privacy policy's URL is loaded. */
export function useMessagingSupport(entry: string) {
  const dispatch = useAppDispatch();
  const store = useStore<AppState>();
  const { immersivePopupV2 } = useNotification();
  // Only the first entry of the configuration is used; an empty list gives undefined and so no
  // button.
  const url = useAppSelector((state) => configSlice.selectors.getWhatsAppConfig(state)[0]?.value);
  useEffect(() => void dispatch(configSlice.actions.retrieveWhatsAppConfig()), [dispatch]);
  // Must stay below the hooks, as React needs the same hooks in each render, with or without a
  // URL.
  if (!url) return undefined;

  return () => {
    // Belongs to one opening of the popup, so an earlier tick never carries over. A plain variable
    // is enough, because it is read only on confirming: untouched it sends `C2` as "N", ticked as
    // "S", and ticked and unticked again as "N".
    let hasSecondConsent = false;
    const policy = translate('ENROLLMENT_COMMON.ADD_APPLIANCE_ERROR.WHATSAPP_SUPPORT_2', { url, link: url });
    immersivePopupV2(NotificationIds.ENROLLMENT_ID.ACCEPT_WHATSAPP_POLICY, {
      contents: [
        {
          title: translate('ENROLLMENT_COMMON.SOLUTIONS.WHATSAPP_SUPPORT'),
          description: translate('ENROLLMENT_COMMON.ADD_APPLIANCE_ERROR.WHATSAPP_SUPPORT_1'),
          link: <LinkButton label={policy} onPress={() => void openAddress(url)} />,
          checkbox: {
            label: translate('ENROLLMENT_COMMON.ADD_APPLIANCE_ERROR.WHATSAPP_SUPPORT_CHECK_1'),
            errorMessage: translate('ENROLLMENT_COMMON.ADD_APPLIANCE_ERROR.WHATSAPP_SUPPORT_CHECK_ERROR'),
            required: true,
            // Nothing is remembered here, as this consent is marked as required and isn't passed
            // on. Only the second one becomes part of the diagnostic.
            onPress() {},
          },
        },
        {
          description: translate('ENROLLMENT_COMMON.ADD_APPLIANCE_ERROR.WHATSAPP_SUPPORT_3'),
          checkbox: {
            label: translate('ENROLLMENT_COMMON.ADD_APPLIANCE_ERROR.WHATSAPP_SUPPORT_CHECK_2'),
            onPress: (isTicked) => (hasSecondConsent = isTicked),
          },
        },
      ],
      primaryButton: button('GLOBALS.GENERAL.CONFIRM', () => startMessaging(store.getState(), entry, hasSecondConsent)),
      secondaryButton: button('GLOBALS.GENERAL.CANCEL', () => {}),
      onCloseHandler() {},
    });
  };
}
