/*
 * Answers the smaller services with one table of handlers for each, keyed by operation name. Some
 * handlers read and write the person's records at the address of the request, others compute an
 * answer from the request's path or query, and the rest return fixed or demo data. The tables keep
 * no state of their own, so what lasts between requests lies in the records.
 */
import { statisticsDemoAnswers } from '@/services/clients/StatisticsDemoAnswers';
import { blogEndpoints } from '@/services/model/blogEndpoints';
import type { dishwasherEndpoints } from '@/services/model/dishwasherEndpoints';
import type { enrollmentEndpoints } from '@/services/model/enrollmentEndpoints';
import type { gamificationEndpoints } from '@/services/model/gamificationEndpoints';
import type { hobsEndpoints } from '@/services/model/hobsEndpoints';
import type { otaEndpoints } from '@/services/model/otaEndpoints';
import type { placesEndpoints } from '@/services/model/placesEndpoints';
import type { profileHabitEndpoints } from '@/services/model/profileHabitEndpoints';
import type { smartgridEndpoints } from '@/services/model/smartgridEndpoints';
import type { statisticsEndpoints } from '@/services/model/statisticsEndpoints';
import type { updateFirmwareEndpoints } from '@/services/model/updateFirmwareEndpoints';
import type { widgetEndpoints, WaterTrackingDay } from '@/services/model/widgetEndpoints';
import { above, kept, listed, merged, saved } from './answers';
import { cmsPage } from './cmsPage';
import type { Handlers } from './Handlers';

/**
 * The date in UTC, such as "2024-05-01". Around midnight it can differ from the person's local
 * date.
 */
const today = () => new Date().toISOString().slice(0, 10);

/**
 * Water is kept as one record a day, with the date as the last part of its address. The report
 * depends on the date inside each record as well, so both have to be written together.
 */
export const widgetHandlers: Handlers<typeof widgetEndpoints> = {
  storeWaterTrackingData({ person, address, body }) {
    const day = `${above(address)}/${today()}`;
    const { goal = 2000, amount = 0 } = (person.records.read(day) ?? {}) as Partial<WaterTrackingDay>;
    // The quantity replaces the day's amount and isn't added to it: after 500, a request with 750
    // saves 750. A request with only a goal keeps the amount, and the first of a day starts from
    // 2000 and 0.
    const changed = { goal: body.goal ?? goal, amount: body.quantity ?? amount, date: today() };
    return { payload: person.records.replace(day, changed) };
  },
  // ISO dates sort as text, so plain comparisons suffice, and both ends count. From "2024-05-01"
  // to "2024-05-07", a record of "2024-04-30" is left out of the result but sets
  // existPreviousData.
  retrieveWaterTrackingReport({ person, address, query: { startDate = '', endDate = '' } }) {
    const days = person.records.list(address) as WaterTrackingDay[];
    return {
      result: days.filter(({ date }) => date >= startDate && date <= endDate),
      existPreviousData: days.some(({ date }) => date < startDate),
    };
  },
};

export const profileHabitHandlers: Handlers<typeof profileHabitEndpoints> = {
  retrieveProfileHabit: saved('payload', { enabled: false, shoppingPlaces: [], shoppingDays: [] }),
  saveProfileHabit: kept(),
  // A trial only echoes the habit and saves nothing.
  tryProfileHabit: ({ body }) => ({ payload: body }),
};

/**
 * Linked providers are records that hold just a name. Linking writes one at the request's own
 * address, so linking the same provider again replaces it, and unlinking removes the record at
 * that address.
 */
export const smartgridHandlers: Handlers<typeof smartgridEndpoints> = {
  setScheduleCommandOptions: merged(),
  retrieveSmartSolar({ person, address }) {
    const providers = person.records.list(address) as { name: string }[];
    // The count is taken from the list itself, so the two can't disagree.
    return { payload: { count: providers.length, providers } };
  },
  saveLinkedEnergyProvider: ({ person, address, path }) => ({
    payload: person.records.replace(address, { name: path.providerName }),
  }),
  // The provider's name becomes the host in lower case: "SunCo" leads to "sunco.example".
  retrieveEnergyProviderLinkLogin: ({ path }) => ({
    result: { link: `https://${path.providerName?.toLowerCase()}.example/login` },
  }),
  retrieveEnergyProviderUserContracts: () => ({ result: { data: [{ id: '1', name: 'Home' }] } }),
  unlinkEnergyProvider: ({ person, address }) => ({ payload: person.records.remove(address) ?? {} }),
};

export const statisticsHandlers: Handlers<typeof statisticsEndpoints> = {
  // The refrigerator's door figures come from the demo answers for the asked period. If these have
  // no such operation, or return nothing, the answer is an empty list.
  retrieveRefDoorStats: ({ path, query }) =>
    statisticsDemoAnswers.retrieveRefDoorStats?.(path.macAddress!, query.from!, query.to!) ?? { payload: [] },
  // The payload is nested twice here and in the next handler, unlike the smart grid's. Each answer
  // has to keep its own shape.
  retrieveStatistics: () => ({ payload: { payload: { programsCounter: 12, mostUsedPrograms: [] } } }),
  retrieveInfluxStatistics: () => ({ payload: { payload: [] } }),
  retrieveSmartGridStatistics: () => ({ payload: { totalConsumption: 12.4 } }),
};

export const hobsHandlers: Handlers<typeof hobsEndpoints> = {
  // Returns what the records give back for the new recipe, without a payload around it.
  sendCreatedRecipe: ({ person, address, body }) => person.records.add(address, body),
  editCreatedRecipe: merged(),
  getCustomisedHabitDurations: saved(''),
};

/** All contents lie at one address, by their structure. */
export const blogHandlers: Handlers<typeof blogEndpoints> = {
  ...Object.fromEntries(Object.keys(blogEndpoints).map((name) => [name, cmsPage])),
  fetchFavoriteBlogArticles: listed('Items'),
  saveFavoriteBlogArticle: undefined,
  removeFavoriteBlogArticle: undefined,
};

/**
 * No campaign is ever active here, while an update reports success without changing the appliance.
 */
export const otaHandlers: Handlers<typeof otaEndpoints> = {
  retrieveActiveOtaCampaigns: () => ({ payload: [] }),
  updateOtaFirmware: () => ({ success: true }),
};

export const enrollmentHandlers: Handlers<typeof enrollmentEndpoints> = {
  getApplianceWakeUpSlides: () => ({ items: {} }),
};

/**
 * The same firmware is offered for every serial number.
 */
export const updateFirmwareHandlers: Handlers<typeof updateFirmwareEndpoints> = {
  getLocalOtaFirmwareBySerial: () => ({
    payload: { version: '1.0.0', name: 'kuv-iot', category: 'iot', md5: 'd41d8cd98f00b204e9800998ecf8427e' },
  }),
};

export const dishwasherHandlers: Handlers<typeof dishwasherEndpoints> = {
  getEnergyEfficiency: () => ({
    payload: { programs: [{ programName: 'PROGRAMS.DW.ECO', energyLabel: 'A', kWh: 0.54, litres: 9.5 }] },
  }),
};

export const gamificationHandlers: Handlers<typeof gamificationEndpoints> = {
  // The link's host is made from the key in the path. The expiry is counted from the request: 60 ×
  // 60,000 ms is one hour.
  retrieveGamificationUserLink: ({ path }) => ({
    link: `https://${path.key}.example/kuv`,
    expiresAt: new Date(Date.now() + 60 * 60_000).toISOString(),
  }),
  retrieveGamificationUserStatistics: () => ({ found: false, url: '' }),
};

export const placesHandlers: Handlers<typeof placesEndpoints> = {
  // Three invented shops near the asked position, each a little further north and, after the
  // first, further west. From "52.5,13.4" the second lies at 52.504, 13.397 and has the address 13
  // Mill Lane.
  getNearbyPlaces: ({ query }) => ({
    results: ['Market hall', 'Corner shop', 'Green grocer'].map((name, index) => {
      // Without a location both coordinates are 0. Text that isn't a number gives NaN, which these
      // defaults don't replace.
      const [lat = 0, lng = 0] = (query.location ?? '').split(',').map(Number);
      const location = { lat: lat + 0.002 * (index + 1), lng: lng - 0.003 * index };
      return { name, place_id: `place-${index}`, vicinity: `${12 + index} Mill Lane`, geometry: { location } };
    }),
  }),
};
