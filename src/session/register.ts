/*
 * Declares the session subsystem as plain data: its state slice, its epics and what it contributes
 * to the home and dashboard modules. The epic lists of the single features are spread into one, so
 * an epic added to such a list needs no change here. The rows are given as functions with a
 * dynamic import, so their code is requested when `load` is called and not when this module is
 * evaluated.
 */
import type { Subsystem } from '@/app/core/Subsystem';
import { dashboardModules, homeModules } from '@/appliances/modules/modulePoints';
import { identifyEpics } from './analytics/identifyEpics';
import { applianceOptionEpics } from './configuration/applianceOptionEpics';
import { discoverEpics } from './configuration/discoverEpics';
import { dryerProposalEpics } from './configuration/dryerProposalEpics';
import { energyEpics } from './configuration/energyEpics';
import { fetchEpics } from './configuration/fetchEpics';
import { personEpics } from './configuration/personEpics';
import { startEpics } from './configuration/startEpics';
import { configSlice } from '@/services/configuration/state/configSlice';
import { deepLinkEpics } from './deep-links/deepLinkEpics';
import { handleLinks } from './deep-links/handleLinks';
import { welcomeEpics } from './delayed/welcomeEpics';
import { utilsEpics } from './utils/utilsEpics';

/** What begins with a session: the remote configuration, which tells every other subsystem how to behave, and links. */
export const session: Subsystem = {
  name: 'session',
  slices: [configSlice],
  epics: [
    ...identifyEpics,
    ...startEpics,
    ...fetchEpics,
    ...applianceOptionEpics,
    ...discoverEpics,
    ...energyEpics,
    ...dryerProposalEpics,
    ...personEpics,
    ...utilsEpics,
    ...deepLinkEpics,
    ...welcomeEpics,
  ],
  brings: [
    ...handleLinks,
    homeModules.with({ load: async () => (await import('./configuration/homeRows')).homeRows }),
    dashboardModules.with({
      for: ['WM', 'WD'],
      // `load` has to resolve to the rows themselves, so the named export is taken out of the
      // imported module.
      load: async () => (await import('./configuration/dashboardRows')).dashboardRows,
    }),
  ],
};
