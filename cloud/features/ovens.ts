/*
 * Keeps a recipe package per oven and reports the end of preheating. Requests from the app store
 * or clear the package through `hold`, which also sets its id in the simulated status, while
 * `packageOf` reads it for the app and the dashboard. Furnishing a home that is lived in adds past
 * programs to the history of its cooking appliances.
 */
import { hobsEndpoints } from '@/services/model/hobsEndpoints';
import { serve } from '../api/Client';
import type { Call } from '../api/Handlers';
import type { HomeAppliance } from '../appliances/HomeAppliance';
import type { Feature } from '../Feature';
import { pastStart } from '../homes/pastStart';
import { Refusal } from '../http/Refusal';
import { sendNotice } from '../notices/sendNotice';

/** What a family has cooked lately, the newest first. */
const lately: Record<string, string[] | undefined> = {
  OV: ['FAN', 'PIZZA', 'ROAST_MEAT'],
  MW: ['REHEAT', 'POPCORN', 'DEFROST'],
  TO: ['TOAST', 'CROISSANTS', 'BAGEL'],
};

const PREHEATING = '1';
const COOKING = '2';

/** Stores the owner's recipe package for each oven, and sends a notice when it's preheated. */
export const feature: Feature = (cloud) => {
  /** Stored per oven, so that the whole family sees the same. */
  const packages = new WeakMap<HomeAppliance, object | undefined>();

  function packageOf(macAddress: unknown, person: Call['person']) {
    const oven = cloud.homes.find(macAddress, person);
    return oven && packages.get(oven);
  }

  // Stores a package or, when called without one, clears it. Package 42 sets the status to '42',
  // and clearing sets it to '0'.
  function hold({ person, path }: Call, jollyPackage?: Call['body']) {
    const oven = cloud.homes.find(path.macAddress, person);
    if (!oven) return { payload: {} };
    // Refused before anything is stored, so the package and the status can't drift apart.
    if (!oven.isConnected) throw new Refusal(409, { message: 'The oven is not connected' });
    packages.set(oven, jollyPackage);
    cloud.simulation.set(oven, { jollyPackageId: String(jollyPackage?.packageId ?? 0) });
    return { payload: {} };
  }

  return {
    clients: [
      serve('recipes', hobsEndpoints, {
        getJollyFunction: ({ person, path }) => ({ payload: packageOf(path.macAddress, person) ?? {} }),
        sendCreatedJollyFunction: (call: Call) => hold(call, call.body),
        sendDeleteJollyFunction: (call) => hold(call),
      }),
    ],
    dashboardModules: { jollyFunction: ({ person, body }) => packageOf(body.macAddress, person) },
    furnishAppliance(appliance, { isLivedIn }) {
      const { applianceTypeName: type } = appliance.record;
      const cooked = (lately[type] ?? []).map((name) => `PROGRAMS.${type}.${name}`);
      // Programs that this appliance can't start are dropped before the turns are counted, so the
      // steps 1, 3, 5 have no gap.
      const known = cooked.filter((name) => isLivedIn && appliance.commands.startProgram?.[name]);
      appliance.history.push(...known.map((name, turn) => pastStart(appliance, name, 1 + 2 * turn)));
    },
    listens: {
      statusChanged(appliance, changes) {
        // Both the old and the new phase count: a program that goes to cooking from another phase
        // sends no notice.
        const phase = changes.find(({ parName }) => parName === 'prPhase');
        if (
          appliance.record.applianceTypeName === 'OV' &&
          phase?.parOldVal === PREHEATING &&
          phase.parNewVal === COOKING
        )
          sendNotice(cloud, appliance, { type: 'END_PREHEATING' });
      },
    },
  };
};
