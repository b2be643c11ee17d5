import { utilityDemoAnswers } from '@/services/clients/UtilityDemoAnswers';
import type { Pet } from '@/services/model/records/Pet';
import { ServiceName, type StoredFile } from '@/services/model/storedFile';
import { utilityEndpoints } from '@/services/model/utilityEndpoints';
import type { Person } from '../accounts/Person';
import { kept, listed, merged, saved } from '../api/answers';
import { serve } from '../api/Client';
import type { Handlers } from '../api/Handlers';
import type { Feature } from '../Feature';
import { insidePicture } from '../food/insidePicture';
import { Refusal } from '../http/Refusal';

type Stored = StoredFile & { id: string; macAddress: string; serviceName: string };

const FILES = 'api/utils/files';
const filesOf = ({ records }: Person) => records.list(FILES) as Stored[];

const handlers: Handlers<typeof utilityEndpoints> = {
  async updloadGenericFile({ person, body }) {
    const file = body.get('file') as File;
    const id = crypto.randomUUID();
    person.records.add(FILES, {
      id,
      Key: id,
      macAddress: body.get('macAddress'),
      serviceName: body.get('serviceName'),
      ContentType: file.type,
      LastModified: new Date().toISOString(),
      Body: { data: [...new Uint8Array(await file.arrayBuffer())] },
    });
    return { payload: { key: id } };
  },
  async retrieveGenericDownload({ person, query }) {
    const file = filesOf(person).findLast(
      ({ macAddress, serviceName }) => macAddress === query.macAddress && serviceName === query.serviceName,
    );
    if (!file && query.serviceName === ServiceName.PANTROVO_WEBCAM) return { payload: await insidePicture() };
    if (!file) throw new Refusal(400, { message: 'No such file' });
    return { payload: file };
  },
  retrieveGenericFileDownload({ person, path }) {
    const file = filesOf(person).find(({ Key }) => Key === path.key);
    if (!file) throw new Refusal(404, { message: 'No such file' });
    return JSON.stringify(Buffer.from(file.Body.data).toString('base64'));
  },

  retrievePetData: listed(''),
  addPet: ({ person, address, body }) => ({
    payload: person.records.add(address, { createdAtUnix: Math.floor(Date.now() / 1000), ...body }) as Pet,
  }),
  editPet: merged(),

  retrieveFamilyRef: saved(''),
  setFamilySizeRef: kept(),
  retrieveProfileRef: ({ person, address, query }) =>
    (person.records.read(`${address}/${query.macAddress}`) ?? {}) as object,
  setProfileRef: merged(),
  setProfileTemperature: merged(),
  retrieveProactiveTemperatureModes({ person, address }) {
    const { weather = {} } = (person.records.read(address) ?? {}) as { weather?: Record<string, boolean> };
    return { weatherEnabled: weather.enabled, weatherManual: weather.manual };
  },
  saveProactiveTemperatureWeatherMode: ({ person, address, body }) => ({
    payload: person.records.replace(address, body.proactiveModes),
  }),
};

export const feature: Feature = () => ({
  clients: [serve('commands', utilityEndpoints, handlers, utilityDemoAnswers)],
});
