/*
 * Connects the installer actions to the cloud: each entry names the action it listens to, the call
 * it makes and the actions that follow an answer or a failure. The list itself goes to
 * `configSlice`, while `installersSlice` only learns how requests ended.
 */
import type { RemoteMonitoringCard } from '@/account/model/remoteMonitoringCards';
import { requestEpic } from '@/app/frame/requestEpic';
import { configSlice } from '@/services/configuration/state/configSlice';
import { httpClients } from '@/services/httpClients';
import { statusOf } from '@/services/HttpFailure';
import { installersSlice } from './state/installersSlice';

const { actions } = installersSlice;
const { setRemoteMonitoring, updateInstallerAuthorizationRemoteMonitoring } = configSlice.actions;
const { configMicroservice: client } = httpClients;

const CONFLICT = 409;

/** The cloud answers a change without the new list, so that is read again. */
export const installerEpics = [
  requestEpic('retrieveInstallers', {
    on: actions.retrieveInstallers,
    call: () => client.getInstallers(),
    store: (answer) => setRemoteMonitoring(answer),
    // Only the flag is set, so cards loaded earlier stay in the store and can still be shown.
    onFailure: () => [actions.setListFailed()],
  }),

  requestEpic('addInstaller', {
    on: actions.addInstaller,
    call: (profile) => client.addInstaller(profile),
    store: () => actions.retrieveInstallers(),
    // A conflict means that the installer is known already, which gets a flag of its own. Other
    // failures add no action here.
    onFailure: (error) => (statusOf(error) === CONFLICT ? [actions.setKnown()] : []),
    rereads: () => actions.retrieveInstallers(),
  }),

  requestEpic('updateInstallerAuthorizationRemoteMonitoring', {
    on: updateInstallerAuthorizationRemoteMonitoring,
    call: (change) => client.updateInstallerAuthorization(change),
    // The order matters: the edited list is stored first, then the reading starts. If that fails,
    // the card still has its new status. An id that matches no card leaves the cards unchanged.
    store(_, { id, status }, state) {
      // Shown at once, and also if the list can't be read.
      const cards = (configSlice.selectors.getRemoteMonitoring(state)?.cards ?? []) as readonly RemoteMonitoringCard[];
      const changed = cards.map((card) => (card.id === id ? { ...card, status } : card));
      return [setRemoteMonitoring({ payload: { cards: changed } }), actions.retrieveInstallers()];
    },
    rereads: () => actions.retrieveInstallers(),
  }),
];
