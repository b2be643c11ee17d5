/*
 * Lets a hood follow the power of a hob. Pairings live in one map in memory, keyed by the hood,
 * and requests create, switch and read them. Any change in the status or connection of a paired
 * hood or hob leads to `follow`, which compares the wanted fan speed with the last requested one
 * and sets the hood only if they differ.
 */
import { hobsEndpoints } from '@/services/model/hobsEndpoints';
import type { HoodSync } from '@/services/model/records/HoodSync';
import { utilityEndpoints } from '@/services/model/utilityEndpoints';
import type { Person } from '../accounts/Person';
import { serve } from '../api/Client';
import type { Call } from '../api/Handlers';
import type { HomeAppliance } from '../appliances/HomeAppliance';
import { isOn } from '../appliances/usualBehaviours';
import type { Feature } from '../Feature';
import { Refusal } from '../http/Refusal';

/**
 * `on` tells whether hood and hob are paired, `isActive` whether the hood currently follows.
 * `follow` needs both.
 */
interface Pairing {
  hob: HomeAppliance;
  on: boolean;
  isActive: boolean;
  /** The speed that the hob has last requested. A manually set speed stays until the hob requests another one. */
  speed?: number;
}

const isPower = (name: string) => /^powerZ\d$/.test(name);

/** One fan level for every four power levels, summed over all zones. */
function speedFor(hood: HomeAppliance, { status }: HomeAppliance) {
  // The hood's own settings command tells its highest speed: the last listed value or, without a
  // list, the maximum.
  const { enumValues, maximumValue } = hood.commands.settings?.setParameters?.parameters?.windSpeed ?? {};
  const power = Object.entries(status).reduce((sum, [name, value]) => sum + (isPower(name) ? Number(value) : 0), 0);
  // Zones at 9 and 4 add up to 13, which rounds up to speed 4, or less if the hood's limit is
  // lower.
  return Math.min(Math.ceil(power / 4), Number(enumValues?.at(-1) ?? maximumValue));
}

/** Hoods that follow a hob, and their watchdog. */
export const feature: Feature = ({ homes, simulation }) => {
  const pairings = new Map<HomeAppliance, Pairing>();

  function find(type: string, macAddress: unknown, person: Person) {
    const appliance = homes.find(macAddress, person);
    // The type is checked too, so a hob can't be paired as a hood or the other way round.
    if (appliance?.record.applianceTypeName !== type) throw new Refusal(404, { message: 'No such appliance' });
    return appliance;
  }

  function follow(hood: HomeAppliance, pairing: Pairing) {
    // A new pairing starts from 0, so pairing with an idle hob leaves the hood as it is.
    const { hob, on, isActive, speed: former = 0 } = pairing;
    const speed = speedFor(hood, hob);
    if (!on || !isActive || !hood.isConnected || !hob.isConnected || speed === former) return;
    // Noted before the hood is set, so that a further call for the same speed returns early.
    pairing.speed = speed;
    simulation.set(hood, { onOffStatus: '1', windSpeed: String(speed), delayTimeStatus: '0' });
  }

  function keep(hood: HomeAppliance, pairing: Pairing) {
    pairings.set(hood, pairing);
    follow(hood, pairing);
    return { payload: {} };
  }

  // Changes of the hood matter as well: once it is connected again, it catches up with the hob.
  const followAll = (changed: HomeAppliance) =>
    pairings.forEach((pairing, hood) => (changed === pairing.hob || changed === hood) && follow(hood, pairing));

  return {
    clients: [
      serve('recipes', hobsEndpoints, {
        getTolviSync({ person, path }) {
          const hood = homes.find(path.macAddress, person);
          const { hob, on = false, isActive = false } = (hood && pairings.get(hood)) ?? {};
          const tolvisync = { on, hob: hob && { macAddress: hob.macAddress } };
          return { payload: { tolvisync, activation: { on: isActive } } };
        },
        // Switching off keeps the pairing in the map with both flags false, so the hob is still
        // reported.
        setTolviSync: ({ person, body: { hood, hob, on } }: Call<HoodSync>) =>
          keep(find('HO', hood, person), { hob: find('IH', hob, person), on, isActive: on }),
        setActivationTolviSync({ person, body }: Call<HoodSync>) {
          const hood = find('HO', body.hood, person);
          const pairing = pairings.get(hood);
          if (!pairing?.on) throw new Refusal(409, { message: 'The hood is paired with no hob' });
          // This new pairing has no speed, so activating it requests the hob's current level
          // afresh.
          return keep(hood, { hob: pairing.hob, on: true, isActive: body.on });
        },
      }),
      serve('commands', utilityEndpoints, {
        retrieveWatchdogStatus: ({ person, query }) => ({
          payload: isOn(homes.find(query.macAddress, person)?.status.fromWatchdog),
        }),
      }),
    ],
    listens: { statusChanged: followAll, connectionChanged: followAll },
  };
};
