/*
 * Builds the combined answers for the home and the dashboards from the module tables of all
 * features. `answer` runs each module on its own and turns the results into one object, which is
 * then laid over the defaults.
 */
import { homeModules } from '@/services/clients/homeModules';
import { unifiedApiDemoAnswers as demo } from '@/services/clients/UnifiedApiDemoAnswers';
import { succeeded } from '@/services/model/modules';
import { unifiedApiEndpoints } from '@/services/model/unifiedApiEndpoints';
import { serve } from '../api/Client';
import type { Feature } from '../Feature';
import { keepTimeZone } from '../schedules/homeClock';

/** A failure only affects its own module. Modules that return undefined are left out. */
function answer<Call>(rows: [string, ((call: Call) => unknown) | undefined][], call: Call) {
  const modules = rows.flatMap(([name, read]) => {
    try {
      const payload = read?.(call);
      return payload === undefined ? [] : [[name, { success: true, payload }]];
    } catch (error) {
      console.error(`[cloud] the module ${name} failed`, error);
      return [[name, { success: false }]];
    }
  });
  return Object.fromEntries(modules);
}

/** The combined responses for the home and the dashboards: default modules, overridden by those of the features. */
export const feature: Feature = ({ features }) => ({
  clients: [
    serve('unifiedApi', unifiedApiEndpoints, {
      retrieveHome(call) {
        // Done before the modules run, so that they can already rely on the person's time zone.
        keepTimeZone(call.person, call.body.userTimezone?.timezone);
        const answered = answer(Object.entries(features.table('homeModules')), call);
        // A failed module also replaces its default, so the failure shows in the answer.
        return { modules: { ...succeeded(homeModules).modules, ...answered } };
      },
      retrieveDashboard(call) {
        const names: readonly string[] = call.body.modules;
        // Modules that weren't asked for aren't run at all.
        const asked = Object.entries(features.table('dashboardModules')).filter(([name]) => names.includes(name));
        return { modules: { ...demo.retrieveDashboard?.(call.body)?.modules, ...answer(asked, call) } };
      },
    }),
  ],
});
