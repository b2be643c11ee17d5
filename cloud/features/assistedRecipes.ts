/*
 * Starts and reports the timers of recipe steps. A request may first send a command to the
 * appliance; then the timer is set on the cloud's clock and remembered in `running`, where the
 * second endpoint reads it until it ends.
 */
import { appliancesEndpoints } from '@/appliances/model/appliancesEndpoints';
import type { RunningTimer } from '@/services/model/records/recipeTimer';
import type { Person } from '../accounts/Person';
import { serve } from '../api/Client';
import type { HomeAppliance } from '../appliances/HomeAppliance';
import type { Feature } from '../Feature';
import { Refusal } from '../http/Refusal';
import { sendNotice } from '../notices/sendNotice';

/** A refrigerator runs the timer of one recipe step at a time, and notifies all its users at the end. */
export const feature: Feature = (cloud) => {
  const { homes, clock, commands } = cloud;
  // Has at most one entry for each appliance, which holds what is needed to report the timer and
  // to stop it.
  const running = new WeakMap<HomeAppliance, { timers: RunningTimer; cancel: () => void }>();

  function find(macAddress: string | undefined, person: Person) {
    const appliance = homes.find(macAddress, person);
    if (!appliance) throw new Refusal(404, { message: `No appliance ${macAddress}` });
    return appliance;
  }

  return {
    clients: [
      serve('commands', appliancesEndpoints, {
        async setRecipeTimer({ person, body }) {
          const { timer, recipeId } = body;
          const appliance = find(body.macAddress, person);
          const minutes = Number(timer.time);
          // Written as a negation so that NaN is refused too: 'abc' becomes NaN, which `minutes <=
          // 0` would let through.
          if (!(minutes > 0)) throw new Refusal(400, { message: 'The step has no time' });
          // Sent before the timers are touched, so if it fails, an earlier timer keeps running.
          if (body.sendCommand && Object.keys(body.parameters).length > 0) await commands.send(appliance, body);

          // Without this, the end of the old timer would delete the entry of the new one and send
          // a notice for a step that was replaced.
          running.get(appliance)?.cancel();
          const cancel = clock.after(minutes, () => {
            running.delete(appliance);
            const texts = { title: 'NOTICES.RECIPE_STEP.TITLE', message: 'NOTICES.RECIPE_STEP.MESSAGE' };
            sendNotice(cloud, appliance, { type: timer.category, ...texts, recipeId });
          });
          running.set(appliance, { timers: { body: timer }, cancel });
          return { payload: { resultCode: '0' } };
        },
        // Without a running timer, `timers` is undefined; only an unknown appliance is an error.
        retrieveRecipeTimer: ({ person, query }) => ({
          payload: { timers: running.get(find(query.macAddress, person))?.timers },
        }),
      }),
    ],
  };
};
