import { defer, map, race, retry } from 'rxjs';
import { logger } from '@/app/core/logger';
import { patience } from '@/app/core/patience';
import { Service } from '@/app/core/Service';
import { mixpanelEnrollBackground } from '@/appliances/analytics/events';
import { MixpanelEnrollBackgroundSteps } from '@/app/frame/analytics/model/vocabulary';
import { applianceLink } from '@/platform/appliance-link/applianceLink';
import type { LinkAnswer } from '@/platform/appliance-link/types';
import { GREETING_MS, LocalPath } from './model/accessPoints';
import { credentialText } from './model/packets';

const TIMEOUT_MS = 10_000;
const GREETING_PAUSE_MS = 2000;

/** Sends a request to the appliance whose access point the phone has joined. Errors don't contain the request. */
export async function askAppliance(path: string, body?: string) {
  const answer = await applianceLink.request({ path, body, timeoutMs: TIMEOUT_MS });
  if (answer.status >= 300) throw new Error(`The appliance has answered with status ${answer.status}`);
  return answer;
}

/** The answer of an appliance. Fails if it's a page: the router of a home may have the same address. */
export function objectIn({ data }: LinkAnswer) {
  if (!/^\s*\{/.test(data)) throw new Error('No appliance has answered');
  return data;
}

/** The two requests for setting up an appliance through its access point. */
export class WifiEnrollService extends Service {
  async enroll(ssid: string, password: string) {
    logger.log(`enroll wifi:  ssid: ${ssid}`);
    if (ssid && password) mixpanelEnrollBackground({ step: MixpanelEnrollBackgroundSteps.LocalConnectionSuccess });
    return askAppliance(`${LocalPath.configuration}?encrypted=0&${credentialText(ssid, password)}`);
  }

  logging() {
    logger.log('logging fw from wifi std');
    return askAppliance(LocalPath.debugInfo);
  }

  askForLog() {
    return defer(() => this.logging()).pipe(map(objectIn));
  }

  /**
   * The first question after joining the access point. It's repeated, as the phone may have no address yet, and an
   * iPhone refuses it while it asks the person for the local network.
   */
  greet(question$ = this.askForLog()) {
    const overdue$ = patience(GREETING_MS).pipe(
      map((): string => {
        throw new Error('The appliance does not answer');
      }),
    );
    return race(question$.pipe(retry({ delay: GREETING_PAUSE_MS })), overdue$);
  }
}
