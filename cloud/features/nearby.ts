/*
 * Simulates the appliances that a phone can find around it, and lets control requests add them and
 * alter their state. `place` turns a wish into an appliance with its own serial number and
 * address, then passes it to `change`, which applies the fault, firmware and used state. `change`
 * also serves requests about an appliance that is already there. Both answer with the same summary
 * that the list of nearby appliances uses.
 */
import type { Cloud } from '../Cloud';
import { wishedAppliance } from '../control/wishedAppliance';
import type { Feature } from '../Feature';
import { addAppliance } from '../homes/addAppliance';
import { Refusal } from '../http/Refusal';
import { USUAL_FIRMWARE } from '../nearby/Nearby';
import { faults, type NearbyAppliance } from '../nearby/NearbyAppliance';

const FIRST_SERIAL = 3_101_906_520_260_417;
const FIRST_ADDRESS = 0x02_4b_55_56_4f_2a;

interface Wish {
  /** A model's id, or a type for its usual model. */
  model?: string;
  fwVersion?: string;
  fault?: string | null;
  isUsed?: boolean;
  /** The account that already has it. */
  owner?: string;
}

const summaryOf = ({
  model,
  serialNumber,
  macAddress,
  fwVersion,
  fault,
  isPairing,
  bluetoothName,
  accessPoints,
  ssid,
  wifiState,
  update,
}: NearbyAppliance) => ({
  model: model.id,
  serialNumber,
  macAddress,
  fwVersion,
  fault,
  isPairing,
  bluetoothName,
  accessPoints,
  ssid,
  wifiState,
  update,
});

function change(appliance: NearbyAppliance, { fault, fwVersion, isUsed }: Wish) {
  // Leaving `fault` out keeps the present one, and null clears it. The name is checked before the
  // first assignment, so a refused change leaves the appliance as it was.
  const known = faults.find((name) => name === fault);
  if (fault && !known) throw new Refusal(400, { error: `No fault ${fault}`, faults });
  if (fault !== undefined) appliance.fault = known ?? null;
  appliance.fwVersion = fwVersion ?? appliance.fwVersion;
  appliance.isUsed = isUsed ?? appliance.isUsed;
  return summaryOf(appliance);
}

function place(cloud: Cloud, wish: Wish) {
  const owner = cloud.people.find(wish.owner);
  if (wish.owner && !owner) throw new Refusal(404, { error: `No account ${wish.owner}` });
  const count = cloud.nearby.appliances.length;
  // The count makes the plates differ: the first address is 02-4b-55-56-4f-2a and the second ends
  // in 2b. `padStart` restores the leading zero that `toString(16)` drops, and `\B` keeps a dash
  // from following the last pair.
  const plate = {
    model: wishedAppliance({ model: wish.model ?? 'WM' }).model,
    serialNumber: String(FIRST_SERIAL + count),
    macAddress: (FIRST_ADDRESS + count).toString(16).padStart(12, '0').replace(/..\B/g, '$&-'),
  };
  // The home and the surroundings get the same plate, so a wake request can find the home
  // appliance by its address.
  if (owner) addAppliance(cloud, owner, { ...plate, isOffline: true }, false);
  return change(cloud.nearby.add({ ...plate, fwVersion: USUAL_FIRMWARE }), wish);
}

/** At the start one washing machine can be added. The control requests add others and simulate faults. */
export const feature: Feature = (cloud) => {
  const { nearby, homes } = cloud;
  const find = (name: string | undefined) => {
    const appliance = nearby.find(name);
    if (!appliance) throw new Refusal(404, { error: `Nothing nearby is called ${name}` });
    return appliance;
  };
  place(cloud, {});

  return {
    controls: {
      'GET nearby': () => ({
        appliances: nearby.appliances.map(summaryOf),
        networks: nearby.routers,
        switches: nearby.switches,
        phones: [...nearby.phones.all].map(({ ble, wifi }) => ({ ...ble.summary, ssid: wifi.current?.ssid })),
      }),
      'POST nearby': ({ body }) => place(cloud, body),
      'POST nearby/switches': ({ body }) => nearby.flip(body),
      'POST nearby/networks': ({ body }) =>
        void nearby.routers.push({ password: '', frequency: 2437, level: -60, ...body }),
      'POST nearby/appliances/:name': ({ body }, { name }) => change(find(name), body),
      'POST nearby/appliances/:name/wake': (_, { name }) => {
        // A name that matches nothing nearby is tried as an address itself. An appliance in a home
        // is woken, and another one starts pairing or is refused by `find`.
        const known = homes.find(nearby.find(name)?.macAddress ?? name);
        if (known) nearby.wake(known);
        else find(name).beginPairing();
      },
    },
  };
};
