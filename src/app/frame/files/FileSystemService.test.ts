/*
 * Runs the file service against a cloud started on this machine, with the phone's file modules
 * replaced by test ones. Requests really go out through fetch, which is only spied on, so the
 * tests read headers and form data from the recorded calls and the results from the test phone's
 * storage. Each test begins with a new sign-in, while files and recorded calls carry over from one
 * test to the next. The last tests check the naming rules alone.
 */
import { firstValueFrom } from 'rxjs';
import { afterAll, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { AuthDataService } from '@/account/session/AuthDataService';
import { env } from '@/app/core/rootConfig';
import { Service } from '@/app/core/Service';
import { files } from '@/platform/files/files';
import { outside } from '@/platform/files/outside';
import { transfers } from '@/platform/files/transfers';
import { exchange } from '@/services/exchange';
import { FileUpload } from '@/services/model/FileUpload';
import { startCloud } from '../../../../cloud/startCloud';
import { controlOf } from '../../../../cloud/test/controlOf';
import { cachedNameOf } from './checkFileCache';
import { FileSystemService } from './FileSystemService';
import { filenameOf } from './model/fileNames';

// Vitest moves these mocks above the imports, so the service and this test share the same native
// variants.
vi.mock('expo-file-system', () => import('@/platform/files/test/phoneLibrary'));
vi.mock('@/platform/files/files', () => import('@/platform/files/files.native'));
vi.mock('@/platform/files/transfers', () => import('@/platform/files/transfers.native'));

let cloud: Awaited<ReturnType<typeof startCloud>>;
/**
 * Without an implementation of its own the spy passes each call on, so the cloud still answers.
 */
const sent = vi.spyOn(globalThis, 'fetch');
/**
 * Reads the latest fetch only, so call it right after the transfer in question. A download has no
 * form.
 */
const lastSent = () => {
  const { headers, body } = sent.mock.lastCall![1]!;
  return { headers: headers as Record<string, string>, form: body as FormData };
};
/**
 * Looked up at each use, because destroying the services ends the instance that a constant would
 * still hold.
 */
const service = () => FileSystemService.getInstance();
const cached = (name: string) => service().appDirs.CacheDir + name;
const uploadTo = (path: string, source: string, parameters?: Record<string, string>) =>
  service().uploadMultipartAsync(cloud.url + path, source, { fieldName: 'file', parameters });

// The cloud's address is known only after the start, so the API address has to be set here.
beforeAll(async () => {
  cloud = await startCloud();
  env.API_URL = `${cloud.url}/api/`;
});
afterAll(() => cloud.close());

// The default value lets an update that completes without emitting pass; firstValueFrom would
// otherwise reject.
beforeEach(async () => {
  const { headers } = await controlOf(cloud)('sessions', { email: cloud.email });
  const session = { sessionId: 's', sfIdToken: headers['id-token'], cognitoIdToken: headers['cognito-token'] };
  await firstValueFrom(AuthDataService.getInstance().updateAuthData(session as never), { defaultValue: undefined });
});

test("session tokens are only sent to the maker's cloud, where they replace the caller's headers", async () => {
  const address = `${cloud.url}/assets/documents/example.pdf`;
  const headers = { 'id-token': 'mine', lang: 'de' };
  expect(await service().fetch(address, cached('a.pdf'), { headers })).toBe(cached('a.pdf'));
  // The caller's 'mine' has four characters and can't match the pattern, so the session's token
  // must have replaced it. `lang` stays.
  expect(lastSent().headers).toEqual({
    'id-token': expect.stringMatching(/.{20}/),
    'cognito-token': expect.any(String),
    lang: 'de',
  });
  await service().fetch(address, cached('a.pdf'), { headers, authenticated: false });
  expect(lastSent().headers).toEqual(headers);
  // This reaches the same machine under another host name, which is enough for the tokens to be
  // left out.
  await service().fetch(address.replace('127.0.0.1', 'localhost'), cached('a.pdf'));
  expect(lastSent().headers).toEqual({});
});

test('an upload uses the given name, and fails without the file', async () => {
  const { DocumentDir } = service().appDirs;
  await service().writeFile(`${DocumentDir}my.photo.jpg`, 'photo');
  const upload = (parameters?: Record<string, string>) =>
    uploadTo('/api/utils/file-upload', `${DocumentDir}my.photo.jpg`, parameters);

  expect(await upload()).toMatchObject({ status: 200 });
  // The original already lies in the document folder under its own name, so the copy gets a suffix
  // before the last dot. 'photo' makes the 5 bytes.
  expect(lastSent().form.get('file')).toMatchObject({ name: 'my.photo_copy.jpg', size: 5 });
  await upload({ fileName: 'image.jpeg' });
  expect(lastSent().form.get('file')).toMatchObject({ name: 'image.jpeg' });
  // The given name is also sent as a field, since the parameters become the form's fields
  // unchanged.
  expect(lastSent().form.get('fileName')).toBe('image.jpeg');

  // Copying the file to its upload folder fails first, so the caller gets a rejection and not an
  // answer with a status.
  await expect(uploadTo('/api/utils/file-upload', `${DocumentDir}none.jpg`)).rejects.toThrow();
  expect(await service().exists(`${DocumentDir}none.jpg`)).toBe(false);
});

test('two uploads at a time may have the same name', async () => {
  const send = async (content: string) => {
    await service().writeFile(cached(content), content);
    await uploadTo('/api/utils/file-upload', cached(content), { fileName: 'image.jpeg' });
  };
  // Both copies are called image.jpeg and exist at the same time. In one shared folder, one upload
  // could overwrite or delete the other's copy.
  await Promise.all([send('a'), send('b')]);
  // Earlier tests' calls are still recorded, hence the last two. Either upload may be sent first,
  // hence the sorting.
  const contents = sent.mock.calls.slice(-2).map(([, init]) => ((init!.body as FormData).get('file') as File).text());
  expect((await Promise.all(contents)).sort()).toEqual(['a', 'b']);
});

test('a refused upload returns the response, and an HTML page as the response is an error', async () => {
  await service().writeFile(cached('a.jpg'), 'photo');
  const refuse = (answer?: string) => controlOf(cloud)('faults', { status: 500, answer });
  await refuse();
  // A status other than 200 doesn't reject. The service parses the body for its warning, though,
  // so a body that isn't JSON does.
  expect(await uploadTo('/api/utils/file-upload', cached('a.jpg'))).toMatchObject({ status: 500 });
  await refuse('html');
  await expect(uploadTo('/api/utils/file-upload', cached('a.jpg'))).rejects.toThrow('JSON');
});

test('an exported file keeps its name and type, and the dialog starts in a folder that can be chosen', async () => {
  const save = vi.spyOn(outside, 'save').mockResolvedValue('content://saved');
  const address = `${cloud.url}/assets/documents/example.pdf`;
  // downloadResumable overrides `onlyPath: false`, as saving needs the plain address.
  expect(await service().downloadResumable(address, cached('Manual-1.pdf'), { onlyPath: false })).toBe(
    'content://saved',
  );
  // The name comes from the target, not from example.pdf in the address, and the type from its
  // ending.
  const copy = { name: 'Manual-1.pdf', mimeType: 'application/pdf', folder: 'Documents' };
  expect(save).toHaveBeenLastCalledWith(cached('Manual-1.pdf'), copy);
  // The address now ends in no.pdf, and the failed download must reject before a second dialog
  // opens.
  await expect(service().downloadResumable(`${address}?`.replace('example', 'no'), cached('b.pdf'))).rejects.toThrow();
  expect(save).toHaveBeenCalledOnce();
});

test.each(['download', 'upload'] as const)('a silent %s is given up, and never arrives', async (kind) => {
  const path = cached('manual.pdf');
  await service().writeFile(path, 'manual');
  vi.useFakeTimers();
  let signal: AbortSignal | undefined;
  // The transfer never settles and only hands out its signal, so nothing but the silence limit can
  // end it.
  const start = vi.spyOn(transfers, kind).mockImplementation((transfer: { signal?: AbortSignal }) => {
    ({ signal } = transfer);
    return new Promise<never>(() => {});
  });
  const data = new FileUpload({ path, fieldName: 'file', mimeType: 'application/pdf' });
  const under = { baseURL: 'https://files.example', url: 'manual.pdf' };
  const begun =
    kind === 'download'
      ? service().fetch('https://files.example/manual.pdf', path)
      : exchange({ ...under, method: 'POST', data, timeout: 1000 });
  // Attached before the clock moves; the rejection would otherwise come while nobody handles it.
  const failure = begun.catch((error: Error) => error.message);
  // The async variant also lets promises continue between timers, which the download needs to get
  // past its wait for `ready`.
  await vi.advanceTimersByTimeAsync(60_000);
  vi.useRealTimers();
  start.mockRestore();
  // The aborted signal shows that the transfer itself was cancelled, not merely no longer awaited.
  expect([await failure, signal?.aborted]).toEqual(['The transfer has fallen silent', true]);
});

test("after another person has signed in, the former one's files are gone", async () => {
  const path = cached('pet.jpg');
  await service().writeFile(path, 'a pet');
  // Deliberately not awaited: it has to be under way when the session ends.
  const late = service().fetch(`${cloud.url}/assets/documents/example.pdf`, cached('late.pdf'));
  void late.catch(() => undefined);
  // Lies beside the `person/` folder, not in it, so it has to outlive the session.
  await files.write(`${files.folders.documents}texts.json`, '{}', 'utf8');
  Service.destroyServices();
  // The new instance waits for the deletion that the old one began, so this can't see the file too
  // early.
  expect(await service().exists(path)).toBe(false);
  // The old instance notices the end after its transfer, removes the target and throws.
  await expect(late).rejects.toThrow('ended');
  expect(await service().exists(cached('late.pdf'))).toBe(false);
  await service().writeFile(path, 'another');
  expect(await service().readFile(path)).toBe('another');
  expect(await service().exists(`${files.folders.documents}texts.json`)).toBe(true);
});

// A slash in the query doesn't count, and encoded slashes become underscores, so the name can't
// contain a path. Only web addresses are cut at '#', which is why the blob address keeps its name.
test.each([
  ['https://cdn.example/a/anim.json?sig=a/b#c', 'anim.json'],
  ['https://cdn.example/..%2F..%2Fdatabase', '.._.._database'],
  ['blob:http://localhost/1234#/cache/person/photo.png', 'photo.png'],
  ['data:image/jpeg;base64,/9j/4AAQ', 'image.jpeg'],
])('the name in %s is %s', (path, name) => {
  expect(filenameOf(path)).toBe(name);
});

test('files of the same name have a copy each, whatever signs their addresses', () => {
  const names = ['tips/STEP_1.json', 'tips/STEP_1.json?sig=a/b', 'tour/STEP_1.json'].map((path) =>
    cachedNameOf(`https://cdn.example/${path}`),
  );
  // Host and folders become part of the name, so tips and tour differ. The query is dropped, so a
  // new signature finds the same copy.
  expect(names).toEqual(['cdn.example_tips_STEP_1.json', names[0], 'cdn.example_tour_STEP_1.json']);
});
