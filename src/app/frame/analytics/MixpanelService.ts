/*
 * Passes events, the person's identity and profile properties on to the inherited analytics
 * client, and exports one shared instance. An event's properties are masked once, and the same
 * copy is both tracked and logged. Profile changes go through the object from `getPeople`, and
 * `logout` resets the client's identity.
 */
import { logger } from '@/app/core/logger';
import { env } from '@/app/core/rootConfig';
import { withoutSecrets } from '@/app/core/withoutSecrets';
import { ProductAnalytics } from '@/platform/product-analytics/ProductAnalytics';
import { MixpanelUserProperties } from './model/vocabulary';

type Properties = Readonly<Record<string, unknown>>;

/** The app's client of the product-analytics service. No secret goes out with an event. */
export class MixpanelService extends ProductAnalytics {
  trackEvent(name: string, properties: Properties = {}) {
    const safe = withoutSecrets(properties) as Properties;
    this.track(name, safe);
    this.log(`trackEvent(): ${name}`, safe);
  }

  async setUserId(id: string) {
    try {
      // An empty stored id counts as the same person: `identify` comes first, then the name. Only
      // a different stored id gets the name set before `identify`. If reading the id fails, the
      // catch identifies first as well.
      const known = (await this.getDistinctId()) || id;
      if (known !== id) this.setUserProperty(MixpanelUserProperties.NAME, id);
      this.identify(id);
      if (known === id) this.setUserProperty(MixpanelUserProperties.NAME, id);
    } catch (error) {
      this.log('setUserId() ERROR - ', error);
      this.identify(id);
      this.setUserProperty(MixpanelUserProperties.NAME, id);
    }
  }

  setUserProperty(name: string, value: unknown) {
    this.getPeople().set(name, value);
  }

  removeUserProperty(name: string) {
    this.getPeople().unset(name);
  }

  appendUserProperty(name: string, value: unknown) {
    this.getPeople().append(name, value);
  }

  incrementUserProperty(name: string, amount: number) {
    this.getPeople().increment(name, amount);
  }

  logout() {
    this.reset();
  }

  log(message: string, data?: unknown) {
    logger.log(`[mixpanel] ${message}`, ...(data === undefined ? [] : [data]));
  }
}

export const mixpanel = new MixpanelService(env.ANALYTICS_TOKEN, { address: env.ANALYTICS_URL });
