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
import type { Cloud } from '../Cloud';
import type { Feature } from '../Feature';
import { insidePicture } from '../food/insidePicture';
import { Refusal } from '../http/Refusal';
import { receiptPaper } from '../receipts/receiptPaper';

type Stored = StoredFile & { id: string; macAddress: string | null; serviceName: string | null };

const WALLET = 'api/configuration/receipt';
const CATEGORIES = 'api/configuration/receipt-categories';
const FILES = 'api/utils/files';
const usualCategories = ['Appliances', 'Electronics', 'Furniture', 'Kitchen'];

/** The sample receipts, by type of appliance. */
const papers: { [Type in ApplianceType]?: string } = { WD: 'washer-dryer.jpg', OV: 'oven-and-hob.pdf' };

const receiptsOf = ({ records }: Person) => records.list(WALLET) as Receipt[];
const filesOf = ({ records }: Person) => records.list(FILES) as Stored[];
const categoriesOf = ({ records }: Person) => (records.read(CATEGORIES) ?? usualCategories) as string[];

const keepCategory = (person: Person, category: string | undefined) =>
  category && person.records.replace(CATEGORIES, [...new Set([...categoriesOf(person), category])]);

const walletHandlers: Handlers<typeof configEndpoints> = {
  saveReceiptWidget({ person, body }) {
    const uuid = crypto.randomUUID();
    keepCategory(person, body.category);
    return { payload: person.records.replace(`${WALLET}/${uuid}`, { ...body, uuid }) };
  },
  saveAllReceipts: ({ person }) => receiptsOf(person),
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
  deleteCategoryWallet({ person, path }) {
    const left = categoriesOf(person).filter((category) => category !== path.category);
    person.records.replace(CATEGORIES, left);
    for (const { uuid, category } of receiptsOf(person)) {
      if (category !== path.category) continue;
      person.records.merge(`${WALLET}/${uuid}`, { category: OTHER_RECEIPTS });
      keepCategory(person, OTHER_RECEIPTS);
    }
    return { payload: {} };
  },
};

const dayBefore = (days: number) => new Date(Date.now() - days * 86_400_000).toISOString().slice(0, 10);

/** The possible results of reading a photo: no date, one, or several. */
const readDates = () => [[], [dayBefore(3).split('-').toReversed().join('/')], [dayBefore(3), dayBefore(33)]];

const fileHandlers = ({ homes }: Cloud): Handlers<typeof utilityEndpoints> => ({
  readReceiptDates: ({ body }) => ({ dates: pickByPhoto(body, readDates()) }),

  async updloadGenericFile({ person, body }) {
    const file = body.get('file') as File;
    const [macAddress, serviceName] = [body.get('macAddress'), body.get('serviceName')];
    // A new file replaces the appliance's former one of the same kind.
    for (const former of filesOf(person))
      if (macAddress && former.macAddress === macAddress && former.serviceName === serviceName)
        person.records.remove(`${FILES}/${former.id}`);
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
    return { payload: { key: id } };
  },

  async retrieveGenericDownload({ person, query }) {
    const { macAddress, serviceName } = query;
    const file = filesOf(person).find((each) => each.macAddress === macAddress && each.serviceName === serviceName);
    if (file) return { payload: file };
    if (serviceName === ServiceName.PANTROVO_WEBCAM) return { payload: await insidePicture() };

    const record = serviceName === ServiceName.RECEIPTS ? homes.find(macAddress, person)?.record : undefined;
    const key = record?.receiptPhotoFilename ? papers[record.applianceTypeName as ApplianceType] : undefined;
    const paper = key && (await receiptPaper(key));
    if (!paper) throw new Refusal(400, { message: 'No such file' });
    const LastModified = new Date().toISOString();
    return { payload: { Key: key, ContentType: paper.contentType, LastModified, Body: { data: [...paper.body] } } };
  },

  async retrieveGenericFileDownload({ person, path }) {
    const file = filesOf(person).find(({ Key }) => Key === path.key);
    const bytes = file ? Buffer.from(file.Body.data) : (await receiptPaper(path.key!))?.body;
    if (!bytes) throw new Refusal(404, { message: 'No such file' });
    return bytes.toString('base64');
  },
});

export const feature: Feature = (cloud) => ({
  clients: [
    serve('endpoint', configEndpoints, walletHandlers),
    serve('commands', utilityEndpoints, fileHandlers(cloud)),
  ],
  furnishHome({ person, isLivedIn }) {
    if (!isLivedIn) return;
    for (const { shop: _shop, items: _items, ...receipt } of receiptSamples())
      person.records.replace(`${WALLET}/${receipt.uuid}`, receipt);
  },
  furnishAppliance({ record }, { isLivedIn }) {
    const paper = isLivedIn && papers[record.applianceTypeName as ApplianceType];
    const sample = receiptSamples().find(({ imgs }) => imgs?.some(({ key }) => key === paper));
    if (sample) Object.assign(record, { purchaseDate: sample.purchaseDate, receiptPhotoFilename: sample.receiptName });
  },
});
