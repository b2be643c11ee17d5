/*
 * Leads an appliance from its code to a home. A code is looked up with `findBuilt`, `standingOf`
 * tells whose the appliance is, and `submit` then either claims it with the simulated surroundings
 * in `nearby` or adds it to the home directly. Checking changes nothing, so the app can ask before
 * it submits; aborting withdraws the claim. Two more endpoints answer the app's polls during
 * setup.
 */
import { hasOwnSetup } from '@/screens/enrollment/model/applianceTraits';
import { credentialText } from '@/screens/enrollment/radio/model/packets';
import { endpoints } from '@/services/model/endpoint';
import { enrollmentEndpoints } from '@/services/model/enrollmentEndpoints';
import type { EnrollmentCheck } from '@/services/model/records/EnrollmentCheck';
import type { EnrollmentRecord } from '@/services/model/records/EnrollmentRecord';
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

/**
 * Access comes before ownership: a person who can reach the appliance through a home gets `own`,
 * even if somebody else enrolled it.
 */
function standingOf(cloud: Cloud, { serialNumber }: Built, person: Person): EnrollmentCheck {
  const owned = findOwned(cloud, serialNumber);
  if (!owned) return { resultCode: Code.free };
  if (cloud.homes.find(owned.macAddress, person)) return { resultCode: Code.own };
  // The owner is the one whose identityId is in the record's PK. If nobody in the home matches,
  // the answer has no address.
  const owner = [...cloud.homes.peopleOf(owned)].find(({ identityId }) => owned.record.PK === `user#${identityId}`);
  // Only the part before the @ is masked, after its first letter: 'anna' becomes 'a•••'.
  return { resultCode: Code.another, ownerEmail: owner && masked(owner.email) };
}

function handlers(cloud: Cloud): Handlers<typeof enrollmentEndpoints> {
  const { nearby, homes } = cloud;

  // Shared by both kinds of submission. The checks that refuse come first, so an unknown, foreign
  // or faulty appliance is left untouched.
  function submit(code: string, person: Person, coords?: EnrollmentRecord['coords']): EnrollmentCheck {
    const built = findBuilt(cloud, code);
    if (!built) return { resultCode: Code.unknown };
    const { model, serialNumber, macAddress } = built;
    const standing = standingOf(cloud, built, person);
    // Only `another` ends here. An appliance of one's own goes on, so it can be set up again.
    if (standing.resultCode === Code.another) return standing;
    if (nearby.find(macAddress)?.fault === 'badCertificate') return { resultCode: Code.badCertificate };
    // With a macAddress, the appliance is only claimed here and not yet added to a home. Without
    // one, it's added at once, but only if it's free; submitting it again would otherwise add it
    // twice.
    if (macAddress) {
      // A simulated appliance has no screen to enter the Wi-Fi password, so that step is done here.
      const [router] = nearby.routers;
      // Needs a router in reach; without any, the step is left out and the claim is still made.
      if (router && hasOwnSetup(madeAppliance(built)))
        nearby.find(macAddress)?.configure(credentialText(router.ssid, router.password));
      nearby.claim(macAddress, { person, coords });
    } else if (standing.resultCode === Code.free) {
      addAppliance(cloud, person, { model, serialNumber, enrollmentDate: new Date().toISOString() }, false);
    }
    // This is the standing from before the submission, so a newly added appliance is answered with
    // `free`, which is '0', and not with `own`.
    return standing;
  }

  return {
    checkEnrollment({ person, query }) {
      // The macAddress is used only if the query has no serial number at all.
      const built = findBuilt(cloud, query.serialNumber ?? query.macAddress);
      if (!built) return { payload: { resultCode: Code.unknown } };
      const standing = standingOf(cloud, built, person);
      // Being free isn't enough, as an appliance may have been used before. One that isn't nearby
      // counts as unused.
      const firstEnrollment = standing.resultCode === Code.free && !nearby.find(built.macAddress)?.isUsed;
      return { payload: { ...standing, appliance: { ...madeAppliance(built), firstEnrollment } } };
    },
    submitEnrollment: ({ person, body }) => ({ payload: submit(body.serialNumber, person, body.coords) }),
    // This endpoint reports a foreign appliance by a flag in place of the code, and doesn't pass
    // on the owner's masked address.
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
      // Query values are text, so only the exact word 'true' counts.
      if (own && query.update_credentials === 'true') nearby.wake(own);
      // An unknown serial number still gets slides, those for an appliance without its own setup.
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
      // False both for an appliance in no home and for one in a home that this person can't
      // access.
      isRegistered: ({ person, path }) =>
        !!cloud.homes.find(findOwned(cloud, path.serialNumber ?? '')?.macAddress, person),
    }),
  ],
});
