/*
 * Answers the app's request for an introduction to an appliance by choosing an event code, looking
 * up its steps and pointing their pictures to the requested host.
 */
import { onboardingEndpoints } from '@/services/model/onboardingEndpoints';
import { pictureAddress } from '../api/assets';
import { serve } from '../api/Client';
import { onboardings } from '../contents/onboardings';
import type { Feature } from '../Feature';

export const feature: Feature = () => ({
  clients: [
    serve('endpoint', onboardingEndpoints, {
      retrieveOnboarding({ query, headers }) {
        // Type `OV` gives `OV_FIRST_STEPS`. On first access this code is used even without such a
        // tour, and the payload is then null.
        const own = `${query.applianceType}_FIRST_STEPS`;
        // The general tour is only returned when it's requested from the help pages.
        const eventCode = query.eventCode ?? (onboardings.has(own) || query.firstAccess ? own : 'APPLIANCE_TOUR');
        const steps = onboardings.get(eventCode)?.map(([picture, title, description, animation]) => ({
          title,
          description,
          image: pictureAddress(`http://${headers.host}`, picture),
          animation: animation && `${animation}.json`,
        }));
        return { payload: steps ? { eventCode, steps } : null };
      },
    }),
  ],
});
