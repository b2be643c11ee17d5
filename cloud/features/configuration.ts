/*
 * Answers the app's general configuration: languages, assets, campaigns, assistance, application
 * processes, devices, widgets and units. Many answers come from shared helpers or fixed values,
 * and the functions written out here are those with rules of their own. What people change is kept
 * in their records, mostly under the request's address. The home and dashboard modules read some
 * of these records by written-out addresses, which must stay equal to the endpoints' paths.
 */
import type { SharingConfiguration } from '@/account/model/SharingGroup';
import { packagedTexts } from '@/app/frame/translations/packagedTexts';
import { configDemoAnswers } from '@/services/clients/ConfigDemoAnswers';
import { demoWidgets } from '@/services/clients/demoWidgets';
import { homeModules } from '@/services/clients/homeModules';
import { configEndpoints } from '@/services/model/configEndpoints';
import type { Language } from '@/services/model/Language';
import type { HubWidget } from '@/services/model/records/HubWidget';
import { kept, listed, saved } from '../api/answers';
import { assetTree, translationFiles } from '../api/assets';
import { serve } from '../api/Client';
import { cmsPage } from '../api/cmsPage';
import type { Call, Handlers } from '../api/Handlers';
import type { Feature } from '../Feature';
import type { Request } from '../http/Request';

/**
 * Addresses are built from the request's Host header, so that files are fetched from the same host
 * that the app has reached.
 */
const languages = ({ headers }: Pick<Request, 'headers'>): Language[] => {
  const files = translationFiles(`http://${headers.host}`);
  const names = new Intl.DisplayNames('en', { type: 'language' });
  // Each language is named in itself, so 'de' is listed as 'Deutsch'.
  const nameOf = (code: string) => new Intl.DisplayNames(code, { type: 'language' }).of(code) ?? names.of(code) ?? code;
  // Many languages write their own name in lower case: 'français' becomes 'Français'.
  // Destructuring splits by code point, so a first letter outside the basic plane isn't cut in
  // half.
  const titled = ([first = '', ...rest]: string) => first.toLocaleUpperCase() + rest.join('');
  // The app brings some languages itself, and needs no file for them.
  return ['en', ...Object.keys(packagedTexts), ...Object.keys(files)]
    .map((code) => ({ id: code, code, name: titled(nameOf(code)), file: files[code] }))
    .sort((one, other) => one.name.localeCompare(other.name));
};

const handlers: Handlers<typeof configEndpoints> = {
  fetchLanguagesList: languages,
  retrieveAssetsList: ({ headers }) => assetTree(`http://${headers.host}`),
  retrieveCampaignsManager: cmsPage,
  retrieveExternalCampaigns: cmsPage,
  retrieveCouponCampaigns: cmsPage,
  // The number is from a range that is reserved for fictional ones.
  retrieveAssistance: () => ({
    payload: { country: 'gb', phone: '+44 113 496 0123', link: 'https://kuv.example/help' },
  }),
  retrieveMultiaccountEnabledThisCountry: () => ({ payload: homeModules.sharing as SharingConfiguration }),

  setGoodnightOptions: kept(''),
  // The id of the path is put last and wins over one in the payload, so the record agrees with its
  // address.
  putApplicationProcess({ person, address, path, body }) {
    const process = { ...(body as { payload: object }).payload, id: path.id! };
    return { payload: person.records.replace(address, process) };
  },
  // The value given to `saved` contains the id of the path, so the handler is made for each
  // request and called at once.
  getApplicationProcess: ({ path, ...call }) => saved('payload', { id: path.id })({ path, ...call }),
  getElectronicDevices: listed(''),
  // The order matters: an id in the body wins over deviceId, but userId is always that of the
  // person asking.
  updateElectronicDevice: ({ person, address, body }) => ({
    payload: person.records.add(address, { id: body.deviceId, ...body, userId: person.accountId }),
  }),

  /** The order of the list matters, so it's stored as one record. */
  getWidgetList: saved('payload', demoWidgets),
  // Takes either the whole list, perhaps in a new order, or only the widgets that changed.
  updateWidgets({ person, address, body: widgets }: Call<HubWidget[]>) {
    const known = (person.records.read(address) ?? demoWidgets) as HubWidget[];
    const changed = new Map(widgets.map((widget) => [widget.id, widget]));
    // With a, b and c known, [c, a, b] is whole and stored in that order. A body of only b
    // replaces b in its place and leaves the order a, b, c; ids that aren't known are then
    // ignored.
    const isWhole = known.every(({ id }) => changed.has(id));
    person.records.replace(address, isWhole ? widgets : known.map((widget) => changed.get(widget.id) ?? widget));
    // Answers only the widgets that were sent, not the stored list.
    return { payload: widgets.map((Attributes) => ({ Attributes })) };
  },
  getUnitMeasureWidget: saved(''),
  postUnitMeasure: kept(),
};

export const feature: Feature = () => ({
  clients: [serve('endpoint', configEndpoints, handlers, configDemoAnswers)],
  homeModules: {
    accessibilityBoxInfo: ({ headers }) => [
      { key: 'accessibility-box-info-enabled', value: 'true' },
      { key: 'accessibility-box-info-url', value: `http://${headers.host}/crm/accessibility` },
    ],
    // Falls back to the same list as `getWidgetList`, so both agree before anything is changed.
    widget: ({ person }) => person.records.read('api/configuration/widget') ?? demoWidgets,
  },
  dashboardModules: {
    adaptiveGoodNight: ({ person, body }) => person.records.read(`api/configuration/goodnight/${body.macAddress}`),
  },
});
