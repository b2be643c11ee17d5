/*
 * Keeps a person's receipts, the categories they are sorted into, and files that belong to
 * appliances. Uploaded files carry their bytes in the record, whereas sample files hold only a key
 * from which their content is produced on download. Receipts refer to categories by name, so
 * changing one collection may require changing the other. Furnishing a lived-in home fills the
 * wallet, and furnishing its appliances then links some of them to a sample receipt.
 */
import type { ApplianceType } from '@/appliances/model/ApplianceType';
import { receiptSamples } from '@/services/clients/receiptSamples';
import { configEndpoints } from '@/services/model/configEndpoints';
import { OTHER_RECEIPTS, type Receipt } from '@/services/model/records/Receipt';
import { ServiceName, type StoredFile } from '@/services/model/storedFile';
import { utilityEndpoints } from '@/services/model/utilityEndpoints';
import type { Person } from '../accounts/Person';
import { serve } from '../api/Client';
import type { Handlers } from '../api/Handlers';
import { pickByPhoto } from '../api/pickByPhoto';
import type { Feature } from '../Feature';
import { insidePicture } from '../food/insidePicture';
import { Refusal } from '../http/Refusal';
import { receiptPaper } from '../receipts/receiptPaper';

/** A sample has no bytes: its paper is drawn when it's asked for. */
type Stored = { id: string; macAddress: string | null; serviceName: string | null } & (
  | StoredFile
  | { Key: string; Body?: undefined }
);

const WALLET = 'api/configuration/receipt';
const CATEGORIES = 'api/configuration/receipt-categories';
const FILES = 'api/utils/files';
const usualCategories = ['Appliances', 'Electronics', 'Furniture', 'Kitchen'];

/** The sample receipts, by type of appliance. */
const papers: { [Type in ApplianceType]?: string } = { WD: 'washer-dryer.jpg', OV: 'oven-and-hob.pdf' };

const receiptsOf = ({ records }: Person) => records.list(WALLET) as Receipt[];
const filesOf = ({ records }: Person) => records.list(FILES) as Stored[];
/**
 * The usual categories apply only until a list has been stored. An empty stored list stays empty,
 * so deleted categories don't come back.
 */
const categoriesOf = ({ records }: Person) => (records.read(CATEGORIES) ?? usualCategories) as string[];

/**
 * The set keeps a known category from appearing twice and leaves the order unchanged; a new one
 * goes to the end. An undefined or empty category stores nothing.
 */
const keepCategory = (person: Person, category: string | undefined) =>
  category && person.records.replace(CATEGORIES, [...new Set([...categoriesOf(person), category])]);

const walletHandlers: Handlers<typeof configEndpoints> = {
  // The server's `uuid` is spread last, so it replaces any in the body and matches the address of
  // the record.
  saveReceiptWidget({ person, body }) {
    const uuid = crypto.randomUUID();
    keepCategory(person, body.category);
    return { payload: person.records.replace(`${WALLET}/${uuid}`, { ...body, uuid }) };
  },
  saveAllReceipts: ({ person }) => receiptsOf(person),
  // The receipt itself is the answer, without the `payload` wrapper that saving and updating use.
  getSingleReceiptWallet({ person, path }) {
    const receipt = receiptsOf(person).find(({ uuid }) => uuid === path.uuid);
    if (!receipt) throw new Refusal(404, { message: 'No such receipt' });
    return receipt;
  },
  updateSingleReceiptWallet({ person, address, body }) {
    keepCategory(person, body.category);
    return { payload: person.records.merge(address, body) };
  },
  saveAllCategories: ({ person }) => ({ categories: categoriesOf(person) }),
  // Receipts outlive their category: they move to `OTHER_RECEIPTS`.
  deleteCategoryWallet({ person, path }) {
    const left = categoriesOf(person).filter((category) => category !== path.category);
    // Must come before the loop, because `keepCategory` reads the stored list again and adds to
    // it. Storing `left` afterwards would drop the category that was just added.
    person.records.replace(CATEGORIES, left);
    for (const { uuid, category } of receiptsOf(person)) {
      if (category !== path.category) continue;
      // The fallback category is added only if a receipt needs it. Deleting `OTHER_RECEIPTS`
      // itself while receipts use it therefore puts it back at the end of the list.
      person.records.merge(`${WALLET}/${uuid}`, { category: OTHER_RECEIPTS });
      keepCategory(person, OTHER_RECEIPTS);
    }
    return { payload: {} };
  },
};

/**
 * Steps back in days of 86,400,000 milliseconds and keeps the first ten characters of the ISO
 * text, so the date is the UTC one, as year-month-day. `readDates` reverses one of them into
 * day/month/year, so that both notations occur.
 */
const dayBefore = (days: number) => new Date(Date.now() - days * 86_400_000).toISOString().slice(0, 10);

/** The possible results of reading a photo: no date, one, or several. */
const readDates = () => [[], [dayBefore(3).split('-').toReversed().join('/')], [dayBefore(3), dayBefore(33)]];

/**
 * Draws the file on every call. An unknown key gives undefined, which the callers turn into their
 * own answer.
 */
async function sampleFile(Key: string): Promise<StoredFile | undefined> {
  const paper = await receiptPaper(Key);
  if (!paper) return undefined;
  // The bytes become a plain array of numbers, the same form in which uploaded files are stored.
  return {
    Key,
    ContentType: paper.contentType,
    LastModified: new Date().toISOString(),
    Body: { data: [...paper.body] },
  };
}

const fileHandlers: Handlers<typeof utilityEndpoints> = {
  readReceiptDates: ({ body }) => ({ dates: pickByPhoto(body, readDates()) }),

  // The former file is replaced only if the upload names an appliance. Files without a
  // `macAddress` pile up, each reachable by its own key.
  async updloadGenericFile({ person, body }) {
    const file = body.get('file') as File;
    const [macAddress, serviceName] = [body.get('macAddress'), body.get('serviceName')];
    // A new file replaces the appliance's former one of the same kind.
    for (const former of filesOf(person))
      if (macAddress && former.macAddress === macAddress && former.serviceName === serviceName)
        person.records.remove(`${FILES}/${former.id}`);
    // Serves as both record id and `Key`: the first is needed to remove the file later, the second
    // to download it.
    const id = crypto.randomUUID();
    person.records.add(FILES, {
      id,
      Key: id,
      macAddress,
      serviceName,
      ContentType: file.type,
      LastModified: new Date().toISOString(),
      Body: { data: [...new Uint8Array(await file.arrayBuffer())] },
    });
    return { payload: { Key: id } };
  },

  // Finds a file by appliance and kind, in contrast to the download by key below.
  async retrieveGenericDownload({ person, query }) {
    const { macAddress, serviceName } = query;
    const file = filesOf(person).find((each) => each.macAddress === macAddress && each.serviceName === serviceName);
    // A record without a `Body` is a sample, so its content is drawn now.
    if (file) return { payload: file.Body ? file : await sampleFile(file.Key) };
    // The camera picture needs no record; a stored file of that kind takes precedence, as it was
    // looked for first.
    if (serviceName === ServiceName.PANTROVO_WEBCAM) return { payload: await insidePicture() };
    throw new Refusal(400, { message: 'No such file' });
  },

  async retrieveGenericFileDownload({ person, path }) {
    const file = filesOf(person).find(({ Key }) => Key === path.key);
    // Without a stored body, the key itself is tried as the name of a sample, even if the person
    // has no record of it. The empty object lets `Body` be undefined instead of failing on the
    // destructuring.
    const { Body } = file?.Body ? file : ((await sampleFile(path.key!)) ?? {});
    if (!Body) throw new Refusal(404, { message: 'No such file' });
    // The answer is the bare base64 text, not an object.
    return Buffer.from(Body.data).toString('base64');
  },
};

export const feature: Feature = () => ({
  clients: [serve('endpoint', configEndpoints, walletHandlers), serve('commands', utilityEndpoints, fileHandlers)],
  furnishHome({ person, isLivedIn }) {
    if (!isLivedIn) return;
    // Shop and items are taken out, so that the stored receipt has only the remaining fields.
    for (const { shop: _shop, items: _items, ...receipt } of receiptSamples())
      person.records.replace(`${WALLET}/${receipt.uuid}`, receipt);
  },
  furnishAppliance({ record }, { person, isLivedIn }) {
    // False in a home that isn't lived in, and undefined for a type without a paper. Only `WD` and
    // `OV` can get further.
    const Key = isLivedIn && papers[record.applianceTypeName as ApplianceType];
    const sample = receiptSamples().find(({ imgs }) => imgs?.some(({ key }) => key === Key));
    // `Key` is tested too, since an undefined key could equal that of an image without one.
    if (!Key || !sample) return;
    // It has no file name in the record, like one that was stored without this app.
    record.purchaseDate = sample.purchaseDate;
    const { macAddress } = record;
    // Has no `Body`, which marks it as a sample. The file name is also its id, so an upload for
    // the same appliance and kind can remove it.
    person.records.add(FILES, { id: Key, Key, macAddress, serviceName: ServiceName.RECEIPTS });
  },
});
