import { requestEpic } from '@/app/frame/requestEpic';
import { configSlice } from '@/services/configuration/state/configSlice';
import { httpClients } from '@/services/httpClients';
import { statusOf } from '@/services/HttpFailure';
import { installersSlice } from './state/installersSlice';

const { actions } = installersSlice;
const { setRemoteMonitoring } = configSlice.actions;
const { configMicroservice: client } = httpClients;

const CONFLICT = 409;

export const installerEpics = [
  requestEpic('retrieveInstallers', {
    on: actions.retrieveInstallers,
    call: () => client.getInstallers(),
    store: (answer) => setRemoteMonitoring(answer),
    onFailure: () => [actions.setListFailed()],
  }),

  requestEpic('addInstaller', {
    on: actions.addInstaller,
    call: (profile) => client.addInstaller(profile),
    store: (answer) => [setRemoteMonitoring(answer), actions.setAdding('added')],
    onFailure: (error) => [actions.setAdding(statusOf(error) === CONFLICT ? 'known' : 'failed')],
  }),
];
