import { hasOwnSetup } from '@/screens/enrollment/model/applianceTraits';
import { credentialText } from '@/screens/enrollment/radio/model/packets';
import { endpoints } from '@/services/model/endpoint';
import { enrollmentEndpoints } from '@/services/model/enrollmentEndpoints';
import { CheckEnrollmentScope, type EnrollmentCheck } from '@/services/model/records/EnrollmentCheck';
import { get, withoutSession } from '@/services/model/rows';
import type { Person } from '../accounts/Person';
import { serve } from '../api/Client';
import type { Handlers } from '../api/Handlers';
import type { Cloud } from '../Cloud';
import { wakeUpSlides } from '../enrollment/gestures';
import { findBuilt, findOwned, madeAppliance, type Built } from '../enrollment/madeAppliance';
import type { Feature } from '../Feature';
import { addAppliance } from '../homes/addAppliance';

const Code = { free: '0', own: '3001', another: '3002', unknown: '1005', badCertificate: '4003' };

/** Endpoints that the app calls without a client table. */
const polls = endpoints({
  ping: get<() => boolean>('ping', withoutSession),
  isRegistered: get<(serialNumber: string) => boolean>('retrieve-appliance-oc/:serialNumber', { service: 'commands' }),
});

/** Masks an address, but leaves enough for family members to recognise it. */
const masked = (email: string) => email.replace(/(?<=.).*(?=@)/, '•••');

function standingOf(cloud: Cloud, { serialNumber }: Built, person: Person): EnrollmentCheck {
  const owned = findOwned(cloud, serialNumber);
  if (!owned) return { resultCode: Code.free };
  if (cloud.homes.find(owned.macAddress, person)) return { resultCode: Code.own };
  const owner = [...cloud.homes.peopleOf(owned)].find(({ identityId }) => owned.record.PK === `user#${identityId}`);
  return { resultCode: Code.another, ownerEmail: owner && masked(owner.email) };
}

function handlers(cloud: Cloud): Handlers<typeof enrollmentEndpoints> {
  const { nearby, homes } = cloud;

  function submit(code: string, person: Person): EnrollmentCheck {
    const built = findBuilt(cloud, code);
    if (!built) return { resultCode: Code.unknown };
    const { model, serialNumber, macAddress } = built;
    const standing = standingOf(cloud, built, person);
    if (standing.resultCode === Code.another) return standing;
    if (nearby.find(macAddress)?.fault === 'badCertificate') return { resultCode: Code.badCertificate };
    if (macAddress) {
      // A simulated appliance has no screen to enter the Wi-Fi password, so that step is done here.
      const [router] = nearby.routers;
      if (router && hasOwnSetup(madeAppliance(built)))
        nearby.find(macAddress)?.configure(credentialText(router.ssid, router.password));
      nearby.claim(macAddress, person);
    } else if (standing.resultCode === Code.free) {
      addAppliance(cloud, person, { model, serialNumber, enrollmentDate: new Date().toISOString() }, false);
    }
    return standing;
  }

  return {
    checkEnrollment({ person, query }) {
      const built = findBuilt(cloud, query.serialNumber ?? query.macAddress);
      if (!built) return { payload: { resultCode: Code.unknown } };
      const standing = standingOf(cloud, built, person);
      const appliance = { ...madeAppliance(built), firstEnrollment: standing.resultCode === Code.free };
      // An appliance that the person already owns can't be added again, but everything else is allowed.
      const isAllowed = standing.resultCode === Code.own && query.scope !== CheckEnrollmentScope.ENROLLMENT;
      return { payload: { ...(isAllowed ? { resultCode: Code.free } : standing), appliance } };
    },
    submitEnrollment: ({ person, body }) => ({ payload: submit(body.serialNumber, person) }),
    submitInverterEnrollment({ person, body }) {
      const { resultCode } = submit(body.serialNumber, person);
      return { payload: resultCode === Code.another ? { alreadyEnrolled: 1 } : { resultCode } };
    },
    abortEnrollment({ body }) {
      nearby.unclaim(body.macAddress);
      return { payload: {} };
    },
    getApplianceWakeUpSlides({ person, query, headers }) {
      const built = findBuilt(cloud, query.serialNumber);
      // Requesting these instructions for an own appliance counts as having followed them.
      const own = homes.find(built?.macAddress, person);
      if (own && query.update_credentials === 'true') nearby.wake(own);
      const isOnScreen = !!built && hasOwnSetup(madeAppliance(built));
      return { items: wakeUpSlides(`http://${headers.host}`, query.applianceType ?? '', isOnScreen) };
    },
  };
}

export const feature: Feature = (cloud) => ({
  clients: [
    serve('enrollment', enrollmentEndpoints, handlers(cloud)),
    serve('enrollment', polls, {
      ping: () => true,
      isRegistered: ({ person, path }) =>
        !!cloud.homes.find(findOwned(cloud, path.serialNumber ?? '')?.macAddress, person),
    }),
  ],
});
