/*
 * Answers the app's configuration calls: languages, assets, campaigns, widgets, devices and
 * receipts. Some answers are fixed, some are built from files on each call, and the rest are
 * records of the signed-in person, stored under the request's address. The receipts also form the
 * categories: these have no records of their own and are gathered from the receipts whenever
 * they're asked for.
 */
import type { HubWidget } from '@/screens/home/model/HubWidget';
import type { Receipt } from '@/screens/home/model/Receipt';
import type { configEndpoints } from '@/services/model/configEndpoints';
import type { Language } from '@/services/model/Language';
import type { Person } from '../accounts/Person';
import { assetTree, documentAddress, translationFiles } from './assets';
import { Refusal } from '../http/Refusal';
import type { Request } from '../http/Request';
import { above, kept, listed, merged, saved } from './answers';
import { cmsPage } from './cmsPage';
import type { Call, Handlers } from './Handlers';

const receiptsOf = ({ records }: Person) => records.list('api/configuration/receipt') as Receipt[];

const languages = ({ headers }: Pick<Request, 'headers'>): Language[] => {
  const files = translationFiles(`http://${headers.host}`);
  const names = new Intl.DisplayNames('en', { type: 'language' });
  // A language is named in itself where possible, then in English, and otherwise by its code.
  const nameOf = (code: string) => new Intl.DisplayNames(code, { type: 'language' }).of(code) ?? names.of(code) ?? code;
  return ['en', ...Object.keys(files)].map((code) => ({ id: code, code, name: nameOf(code), file: files[code] }));
};

export const configHandlers: Handlers<typeof configEndpoints> = {
  fetchLanguagesList: languages,
  retrieveAssetsList: ({ headers }) => assetTree(`http://${headers.host}`),
  // No category, or "all", gives both items, while "LAUNDRY" gives only the first. The escaped
  // `${lang}` stays in the link as text.
  getDiscoverSection: ({ query }) => ({
    payload: {
      discover: [
        { id: 'spring-cleaning', title: 'Spring cleaning in an hour', category: 'LAUNDRY' },
        { id: 'summer-kitchen', title: 'A cool kitchen in July', category: 'CLIMATE' },
      ]
        .filter(({ category }) => !query.category || query.category === 'all' || query.category === category)
        .map(({ id, ...item }) => ({ id, ...item, link: `https://kuv.example/\${lang}/${id}` })),
    },
  }),
  getManual: ({ headers }) => ({
    manuals: [{ language: 'en', link: documentAddress(`http://${headers.host}`, 'example.pdf') }],
  }),
  getMaintenanceInstructions: () => ({ instructions: [] }),
  getProgramsInEvidence: () => ({ data: [] }),
  getCampaigns: () => ({ campaigns: [] }),
  retrieveCampaignsManager: cmsPage,
  retrieveExternalCampaigns: cmsPage,
  retrieveCouponCampaigns: cmsPage,
  retrieveAvailablePromoSpaces: () => ({}),
  promoCodeValidation: () => ({}),

  setGoodnightOptions: merged(''),
  updateRoom: merged(''),
  updateZone: merged(''),
  putApplicationProcess({ person, address, path, body }) {
    // The id comes last, so the one in the path wins over one in the payload.
    const process = { ...(body as { payload: object }).payload, id: path.id! };
    return { payload: person.records.replace(address, process) };
  },
  // Before anything has been stored, the answer is a process with just its id.
  getApplicationProcess: ({ path, ...call }) => saved('payload', { id: path.id })({ path, ...call }),
  getElectronicDevices: listed(''),
  updateElectronicDevice: ({ person, address, body }) => ({
    payload: person.records.add(address, { id: body.deviceId, ...body, userId: person.accountId }),
  }),

  /** The list comes in its order, so it's kept as one. */
  getWidgetList: saved('payload', []),
  updateWidgets({ person, address, body: widgets }: Call<HubWidget[]>) {
    const known = (person.records.read(address) ?? []) as HubWidget[];
    const changed = new Map(widgets.map((widget) => [widget.id, widget]));
    // Tells a new order from a change to some widgets. With A, B and C stored, a body of C, A, B
    // names them all and replaces the list, order included. A body of only B changes B in its
    // place and keeps A and C. On the first save nothing is known yet, so the body is stored as it
    // is.
    const isWhole = known.every(({ id }) => changed.has(id));
    person.records.replace(address, isWhole ? widgets : known.map((widget) => changed.get(widget.id) ?? widget));
    return { payload: widgets.map((Attributes) => ({ Attributes })) };
  },
  getUnitMeasureWidget: saved(''),
  postUnitMeasure: kept(),

  saveReceiptWidget({ person, address, body }) {
    const id = crypto.randomUUID();
    // The id is both the end of the address and the receipt's `uuid`, by which the other receipt
    // handlers find it. It follows the body, so a `uuid` sent along doesn't count.
    return { payload: person.records.replace(`${address}/${id}`, { ...body, uuid: id }) };
  },
  // Stores nothing, whatever its name says: it returns the receipts there are.
  saveAllReceipts: ({ person }) => receiptsOf(person),
  getSingleReceiptWallet({ person, path }) {
    const receipt = receiptsOf(person).find(({ uuid }) => uuid === path.uuid);
    if (!receipt) throw new Refusal(404, { message: 'No such receipt' });
    return receipt;
  },
  updateSingleReceiptWallet: merged(),
  // The set drops duplicates, so a category shared by several receipts is listed once, and it's
  // gone with its last receipt.
  saveAllCategories: ({ person }) => ({ categories: [...new Set(receiptsOf(person).map(({ category }) => category))] }),
  /** Its receipts go with it. */
  deleteCategoryWallet({ person, path, address }) {
    for (const { uuid, category } of receiptsOf(person))
      if (category === path.category) person.records.remove(`${above(address, 2)}/receipt/${uuid}`);
    return { payload: {} };
  },
};
