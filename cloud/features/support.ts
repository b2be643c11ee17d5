/*
 * Answers the app's support pages: manuals and videos, maintenance and troubleshooting steps, and
 * a person's installers. The texts come from shared sources and keep no state. The installer cards
 * live in the person's records under one path, which the handlers and the furnishing of a lived-in
 * home share. Each installer handler answers with the full list, read after its change, so the app
 * needs no second call.
 */
import type { RemoteMonitoringCard } from '@/account/model/remoteMonitoringCards';
import { supportAnswers, supportFiles } from '@/services/clients/support/supportAnswers';
import { configEndpoints } from '@/services/model/configEndpoints';
import type { Person } from '../accounts/Person';
import { serve } from '../api/Client';
import type { Call, Handlers } from '../api/Handlers';
import { helpStep, remediesOf, type Step } from '../contents/remedies';
import type { Feature } from '../Feature';
import { Refusal } from '../http/Refusal';

const INSTALLERS = 'api/configuration/remote-monitoring/installers';

const filesFor = ({ headers }: Call) => supportFiles(`http://${headers.host}`);
const cardsOf = ({ records }: Person) => records.list(INSTALLERS) as RemoteMonitoringCard[];
/**
 * Whole seconds, not milliseconds.
 */
const now = () => Math.floor(Date.now() / 1000);

/** The app's own instructions don't fit a drawer with tanks. */
const tankDrawer: Step[] = [
  ['Take out the tanks', 'Pull the drawer out, press its catch and lift it off. Keep it level.', 'DRAWER_OUT'],
  ['Empty them', 'Take off the lids, and pour what is left back into its bottle.', 'TANK_EMPTY'],
  [
    'Rinse tanks and valves',
    'Let warm water run through until it stays clear. They must not go into the dishwasher.',
    'RINSE',
  ],
  ['Dry and refill', 'Close the lids, slide the drawer back in and fill the tanks again.', 'DRAWER_BACK'],
];

const handlers: Handlers<typeof configEndpoints> = {
  getManual: (call) => filesFor(call).getManual(call.path.productCode!),
  getVideoTutorials: (call) => filesFor(call).getVideoTutorials(call.query),
  // The filter arrives as JSON text inside the query. Without one, '{}' is parsed, both fields are
  // undefined and the list stays empty.
  getMaintenanceInstructions({ query }) {
    const { category, drawerType } = JSON.parse(query.filter ?? '{}') as Record<string, string | undefined>;
    return { instructions: category === 'DRAWER_CLEANING' && drawerType === '2tanks' ? tankDrawer.map(helpStep) : [] };
  },
  getTroubleShooting: ({ query: { applianceType } }) => ({
    payload: {
      applianceType,
      remedies: remediesOf(applianceType).map(({ errorCode, title, steps }) => ({
        errorCode,
        title,
        steps: steps.map(helpStep),
      })),
    },
  }),

  getInstallers: ({ person }) => ({ payload: { cards: cardsOf(person) } }),
  // The email address decides whether an installer is known, compared exactly, so another spelling
  // in capitals counts as somebody else.
  addInstaller({ person, body: { fullName, company, phoneNumber, email } }) {
    if (!fullName || !email) throw new Refusal(400, { message: 'A name and an email address are needed' });
    const known = cardsOf(person).find(({ installer }) => installer?.email === email);
    // Only an authorized card blocks the request. One with another status passes its id on to the
    // new record, so the installer can be authorized again under the id the app knows.
    if (known?.status === 'AUTHORIZED') throw new Refusal(409, { message: 'This installer has been added already' });
    const installer = { type: 'STANDARD', fullName, company, phoneNumber, email, dealer: null };
    person.records.add(INSTALLERS, {
      id: known?.id ?? crypto.randomUUID(),
      status: 'AUTHORIZED',
      lastUpdate: now(),
      installer,
    });
    return { payload: { cards: cardsOf(person) } };
  },
  updateInstallerAuthorization({ person, body: { id, status } }) {
    // An unknown id changes nothing and still gets the current list as its answer.
    if (cardsOf(person).some((card) => card.id === id))
      person.records.merge(`${INSTALLERS}/${id}`, { status, lastUpdate: now() });
    return { payload: { cards: cardsOf(person) } };
  },
};

export const feature: Feature = () => ({
  clients: [serve('endpoint', configEndpoints, handlers)],
  furnishHome({ person, isLivedIn }) {
    if (isLivedIn) person.records.addAll(INSTALLERS, supportAnswers.getInstallers().payload.cards);
  },
});
