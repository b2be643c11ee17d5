/*
 * Serves promotional content: popup spaces, reward codes, campaign coupons and banners. A space
 * decides by account whether it is offered, and a code counts only within a space that the person
 * may see. Earned rewards and claimed coupons are written to the person's records, which the
 * listing requests then read back. Banners aren't stored but built for each request, since their
 * picture addresses depend on the host that was called.
 */
import { Brand } from '@/appliances/model/Brand';
import type { NewFeaturesBanner } from '@/screens/content/banners/model/NewFeaturesBanner';
import { configEndpoints } from '@/services/model/configEndpoints';
import type { PromoReward, UserCampaign } from '@/services/model/records/Promotion';
import { wineCellarEndpoints } from '@/services/model/wineCellarEndpoints';
import type { Person } from '../accounts/Person';
import { pictureAddress } from '../api/assets';
import { serve } from '../api/Client';
import type { Handlers } from '../api/Handlers';
import { couponCode } from '../contents/campaigns';
import type { Feature } from '../Feature';

/** Popups that open by themselves are only for these accounts, so that they don't disturb other tests. */
const isCourted = ({ email }: Person) => email.startsWith('promo');

/**
 * `isFor` stays on the server: the handler picks the fields it sends one by one.
 */
const spaces = [
  { slug: 'FIRST_LOGIN', externalCmsContentId: '2601', isFor: isCourted },
  { slug: 'ENROLLMENT', externalCmsContentId: '2602', isFor: isCourted },
  { slug: 'spring-care', externalCmsContentId: '2603', isFor: () => true },
];

/** Rewards by the code that is entered for them. */
const rewards = new Map<string, Omit<PromoReward, 'externalCmsStructureId'>>([
  [
    'WELCOME20',
    { slug: 'voucher', externalCmsContentId: '2611', code: 'KUV-7H4Q-92XD', rewardType: 'DIGITAL', codeType: 'UNIQUE' },
  ],
  [
    'CAREKIT',
    { slug: 'care-kit', externalCmsContentId: '2612', code: 'KIT-20418', rewardType: 'PHYSICAL', codeType: 'GENERIC' },
  ],
]);

/**
 * Coupons are stored one level below this address, under their campaign id, so listing it gives
 * all claimed ones.
 */
const CLAIMED = 'api/configuration/campaigns';
/**
 * Rewards are kept apart by space, so the same code can be redeemed once in each space.
 */
const earnedIn = (space?: string) => `api/configuration/promo-codes/${space}`;
/**
 * An unknown slug and a space that isn't meant for this account both give undefined, so callers
 * treat them alike.
 */
const spaceFor = (person: Person, slug?: string) => spaces.find((space) => space.slug === slug && space.isFor(person));

const handlers: Handlers<typeof configEndpoints> = {
  getCampaigns: ({ person }) => ({ campaigns: person.records.list(CLAIMED) as UserCampaign[] }),
  // An unavailable space is answered with an empty object rather than an error.
  retrieveAvailablePromoSpaces({ person, query }) {
    const space = spaceFor(person, query.promoSpaceSlug);
    if (!space) return {};
    const { slug, externalCmsContentId } = space;
    return { promoSpace: { slug, externalCmsContentId, externalCmsStructureId: 'promo-space' } };
  },
  promoCodeValidation({ person, body: { promoCode, promoSpaceSlug } }) {
    // Upper case makes the entry case-insensitive: 'welcome20' finds WELCOME20. A missing code
    // becomes the text 'UNDEFINED', which is no key of the map.
    const reward = rewards.get(String(promoCode).toUpperCase());
    // Built before the checks, so without a reward it ends in 'undefined'. That address is never
    // read, because the next line tests `reward` first.
    const address = `${earnedIn(promoSpaceSlug)}/${reward?.slug}`;
    // An unknown code, an unavailable space and a reward already earned there all give the same
    // empty answer.
    if (!reward || !spaceFor(person, promoSpaceSlug) || person.records.read(address)) return {};
    // Storing the reward is also what marks the code as used for the next attempt.
    return { promoReward: person.records.replace(address, { ...reward, externalCmsStructureId: 'promo-reward' }) };
  },
  retrievePromoCodes: ({ person, query }) => ({
    promoRewards: person.records.list(earnedIn(query.promoSpaceSlug)) as PromoReward[],
  }),
};

const claims: Handlers<typeof wineCellarEndpoints> = {
  claimCoupon({ person, body: { slug, idCampaignManager } }) {
    // No code means that slug and campaign don't go together; then nothing is stored and `valid`
    // is false.
    const code = couponCode(slug, idCampaignManager);
    // The campaign id is the last part of the address, so claiming the same coupon again
    // overwrites its record instead of adding a second one.
    if (code) person.records.replace(`${CLAIMED}/${idCampaignManager}`, { idCampaignManager, slug, code });
    return { valid: !!code };
  },
};

/**
 * Spread into the banners that are meant for washing machines and washer-dryers of any brand.
 */
const washers = { brand: Object.values(Brand), applianceType: ['WM', 'WD'] };

const banners = (cloudUrl: string): NewFeaturesBanner[] => [
  {
    id: 'deals',
    pageContent: 'HOMEPAGE',
    title: 'New: accessories that fit your appliances',
    image: pictureAddress(cloudUrl, 'promo-voucher'),
    link: 'https://accessories.kuv.example',
  },
  {
    id: 'upkeep',
    pageContent: 'DASHBOARD',
    ...washers,
    title: 'New: see when the filter needs cleaning',
    image: pictureAddress(cloudUrl, 'feature-care'),
    backgroundColor: '#E0F2E4',
    screen: 'Maintenance',
  },
  {
    id: 'guides',
    pageContent: 'MAINTENANCE',
    ...washers,
    title: 'New: guides and videos for every step',
    image: pictureAddress(cloudUrl, 'feature-help'),
    backgroundColor: '#FFF3CF',
    screen: 'Support',
  },
  {
    id: 'wardrobe',
    pageContent: 'PROGRAMS',
    ...washers,
    title: 'New: scan a care label, and get the right program',
    image: pictureAddress(cloudUrl, 'feature-care'),
    backgroundColor: '#E0F2E4',
    screen: 'ScanOrWardrobe',
  },
];

/**
 * Accounts that aren't courted get an empty list, so the module is still present in their answer.
 */
export const feature: Feature = () => ({
  clients: [serve('endpoint', configEndpoints, handlers), serve('winecellar', wineCellarEndpoints, claims)],
  homeModules: { newFeatures: ({ person, headers }) => (isCourted(person) ? banners(`http://${headers.host}`) : []) },
});
