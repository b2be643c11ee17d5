/*
 * Builds a table of typed request descriptions, in which each entry names a path and the options
 * that apply to it. The function type of an entry fixes what a caller passes and what comes back.
 * Option objects such as `utils`, `pets` and `profile` are shared, so a change to one of them
 * reaches every entry that takes it. Where an entry has its own `request` function, that function
 * sorts the arguments into path, query parameters and body.
 */
import type { Pet, WholePet } from './records/Pet';
import type { EcoDelayAppliances, EcoDelayStart } from './records/ecoDelay';
import { endpoints, type Body } from './endpoint';
import type { FileUpload } from './FileUpload';
import { aRecord, get, inDemo, keptFor, notInDemo, patch, post, put, remove, whole, type Done } from './rows';
import { demanded, text } from './shape';
import type { ServiceName, StoredFile, UploadAnswer } from './storedFile';
import type { WeatherForecast } from './WeatherForecast';

/**
 * The argument of a call about one appliance: its address is required, and More adds the rest.
 * Of<{ name: string }> is { macAddress: string; name: string }.
 */
type Of<More = {}> = { macAddress: string } & More;
/**
 * Unlike in `Of`, every member is optional here, so the compiler also accepts a query without an
 * address.
 */
type OfType = { country?: string; macAddress?: string; applianceType?: string };
type Claim = Of<{ timeZone: string; serialNumber?: string; name: string }>;
/**
 * The reset of a counter extends this type with a `counterValue`, so a member added here is also
 * demanded there.
 */
type Counter = Of<{ applianceType?: string; counterName: string }>;

const utils = { service: 'utils' } as const;
const pets = { service: 'pet', version: 'v3' } as const;
/**
 * For adding, editing and deleting a pet. It spreads `pets`, so that a change goes to the same
 * service and version as retrievePetData, and `drops` names the path which that call reads. A new
 * call that changes the list of pets needs this object and not `pets` alone.
 */
const petChange = { ...pets, drops: 'pet', ...inDemo };
/** Endpoints of the configuration service. */
const profile = { service: 'endpoint', ...inDemo } as const;

/** Some megabytes on a slow network. */
const FILE_MS = 60_000;

/** Small services of many features. */
export const utilityEndpoints = endpoints({
  retrieveWeatherForecast: get<(macAddress: string, phoneLanguage: string) => Body<WeatherForecast>>(
    'weather?macAddress=:macAddress&phoneLanguage=:phoneLanguage',
    { cached: true },
    keptFor(30),
    inDemo,
  ),

  getEcoDelayStart: get<(of: OfType) => Body<EcoDelayStart>>('eco-delay-start', utils, keptFor(0), aRecord, inDemo, {
    // Picks three members by name, so anything else on the object stays out of the query. The next
    // entry reads the same path, but its type also admits a brand, a series and a model.
    request: ({ country, macAddress, applianceType }) => ({ params: { country, macAddress, applianceType } }),
  }),
  retrieveEcoDelayStartAppliances: get<
    (of: OfType & { brand?: string; series?: string; applianceModel?: string }) => Body<EcoDelayAppliances>
  >('eco-delay-start', utils, keptFor(0), aRecord),
  setEcoDelayStart: post<(configuration: object) => { result: { resultCode: string; response: string } }>(
    'eco-delay-start',
    utils,
    { drops: 'eco-delay-start', sets: true },
    inDemo,
  ),

  /** 400 when there is no such file. */
  retrieveGenericDownload: get<(macAddress: string, serviceName: ServiceName) => Body<StoredFile | undefined>>(
    'file-download?macAddress=:macAddress&serviceName=:serviceName',
    utils,
    aRecord,
    { timeout: FILE_MS },
  ),
  updloadGenericFile: post<(file: FileUpload) => UploadAnswer>('file-upload', utils, { bare: true }),
  deleteGenericDownload: remove<(key: string) => Done>('files/:key', utils, notInDemo),
  /** The file in Base64, or its public address. */
  retrieveGenericFileDownload: get<(file: { key: string }) => string>('files/:key', utils, {
    holds: text,
    timeout: FILE_MS,
  }),
  /** The dates on the photo of a receipt, in their printed format. */
  readReceiptDates: post<(photo: FileUpload) => { dates: string[] }>('receipt-dates', utils, inDemo, {
    bare: true,
    holds: { dates: [] },
  }),

  retrievePetData: get<() => Pet[]>('pet', pets, keptFor(0), { holds: demanded([{}]) }, inDemo),
  addPet: post<(pet: Omit<Pet, 'id'>) => Done>('pet', petChange),
  editPet: put<(pet: WholePet) => Done>('pet/:id', petChange),
  uploadPetPhoto: post<(photo: FileUpload) => { url: string }>('pet-photo', pets, { bare: true }),
  deletePet: remove<(id: string) => Done>('pet/:id', petChange),

  retrieveFamilyRef: get<() => { familyType?: string }>('family-ref', profile),
  setFamilySizeRef: put<(familyType: string) => Done>('family-ref', profile, {
    // The caller passes a bare string, which is wrapped for the body: 'couple' is sent as {
    // familyType: 'couple' }.
    request: (familyType) => ({ body: { familyType } }),
  }),
  retrieveProfileRef: get<(macAddress: string) => { profile?: string; active?: boolean; defaultTemperature?: unknown }>(
    'profile-ref?macAddress=:macAddress',
    profile,
    { cached: true },
  ),
  setProfileRef: patch<(chosen: string, macAddress: string) => Done>('profile-ref/:macAddress', profile, {
    // The chosen profile comes first and the address second. Both are strings, so the compiler
    // can't notice when a caller swaps them.
    request: (chosen, macAddress) => ({ path: { macAddress }, body: { profile: chosen } }),
  }),
  setProfileTemperature: patch<(active: boolean, macAddress: string) => Done>('profile-ref/:macAddress', profile, {
    // Patches the same path as setProfileRef, but the body has only `active`, so neither call
    // sends the other's member. The argument is a switch and not a number of degrees.
    request: (active, macAddress) => ({ path: { macAddress }, body: { active } }),
  }),
  retrieveProactiveTemperatureModes: get<(macAddress: string) => { weatherEnabled?: boolean; weatherManual?: boolean }>(
    'proactive-temperature/:macAddress',
    utils,
    inDemo,
  ),
  saveProactiveTemperatureWeatherMode: put<
    (of: Of<{ proactiveModes: { weather: { enabled: boolean; manual: boolean } } }>) => Done
  >('proactive-temperature/:macAddress', utils, inDemo, whole),

  retrieveWatchdogStatus: get<(macAddress: string) => Body<boolean>>('watchdog?macAddress=:macAddress', inDemo),
  startFilterCleanClaimHood: post<(claim: Claim) => Done>('claims/filter', inDemo),
  startOVCleanClaim: post<(claim: Claim) => Done>('claims/oven', inDemo),
  startOVCleanClaimConfirmed: post<(counter: Counter) => Done>('claims/oven/confirmed', inDemo),
  resetCounterCleaningMaintenance: put<(counter: Counter & { counterValue: number }) => Done>(
    'maintenance-counter/:macAddress',
    inDemo,
    whole,
  ),
  setTabs: put<(macAddress: string, tabs: number) => { tabs?: number }>('maintenance-tabs/:macAddress', inDemo, {
    // Here the address comes first, unlike in the two profile setters above. It goes into the path
    // only, and 3 tabs are sent as { tabs: 3 }.
    request: (macAddress, tabs) => ({ path: { macAddress }, body: { tabs } }),
  }),
  setDustLevel: put<(macAddress: string, dustLevel: number) => Done>('dust-level/:macAddress', inDemo, {
    // Level 2 for the address A is a request to dust-level/A with the body { dustLevel: 2 }. No
    // range is checked here, so the caller has to pass a level that the appliance knows.
    request: (macAddress, dustLevel) => ({ path: { macAddress }, body: { dustLevel } }),
  }),
  sendEventToEudata: post<(event: object) => Done>('chatbot-event', utils),
});
