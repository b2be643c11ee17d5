/*
 * Connects the assistants' actions to the cloud requests behind them. Asking for the links is the
 * central step: unlinking and consenting both end by dispatching it, so the stored list comes from
 * the cloud's answer and isn't patched locally. Starting a link only yields an address, which is
 * handed to the web page screen by navigation.
 */
import { openAddress } from '@/app/core/openAddress';
import { NavigationService } from '@/app/core/NavigationService';
import { requestEpic } from '@/app/frame/requestEpic';
import { httpClients } from '@/services/httpClients';
import { authSlice } from '../state/authSlice';
import { assistants } from './model/assistants';
import { assistantsSlice } from './state/assistantsSlice';

const { actions } = assistantsSlice;
const { authMicroservice: client } = httpClients;
/**
 * Shared by all four requests, so the failed state doesn't tell which one went wrong.
 */
const onFailure = () => [actions.setFailed()];

export const assistantsEpics = [
  requestEpic('smartHomeLinkVerify', {
    on: actions.smartHomeLinkVerify,
    call: () => client.getSmartHomeLinks(),
    // Writes the list and the flag in authSlice together so that they agree: ['alexa'] gives true,
    // an empty list false.
    store: ({ payload: { linked } }) => [
      actions.storeLinked(linked),
      authSlice.actions.setSmartHomeLinked(linked.length > 0),
    ],
    loader: 'smartHomeLinkVerify',
    onFailure,
  }),

  requestEpic('linkSmartHome', {
    on: actions.link,
    call: (assistant) => client.startSmartHomeLink(assistant),
    // The address travels in the route params and isn't stored, so it is dropped if the guide is
    // no longer open.
    store({ payload: { url } }, assistant) {
      // The person may have left the guide while the request was running.
      if (NavigationService.isOpen(assistants[assistant].route))
        NavigationService.navigate('SmartHomeAssistant', { assistant, address: url });
    },
    loader: 'linkSmartHome',
    onFailure,
  }),

  requestEpic('unlinkSmartHome', {
    on: actions.unlink,
    call: (assistant) => client.removeSmartHomeLink(assistant),
    store: () => actions.smartHomeLinkVerify(),
    loader: 'unlinkSmartHome',
    onFailure,
  }),

  requestEpic('consentAlexaAuthEpic', {
    on: actions.consentAlexaAuth,
    call: (asked) => client.sendAlexaConsent(asked),
    store({ payload: { url } }) {
      // This URL comes from the cloud, which has checked it. The one in the request must never be opened.
      void openAddress(url);
      // Doesn't wait for the address to open: consent is already given by now. The fresh question
      // then brings Alexa into the list of links.
      return [actions.setConsented(), actions.smartHomeLinkVerify()];
    },
    loader: 'consentAlexaAuth',
    onFailure,
  }),
];
