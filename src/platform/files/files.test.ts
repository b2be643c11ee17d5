/*
 * Runs the same tests on the phone's and the browser's implementation of files and transfers, then
 * a few that concern only one of them. All share one local cloud, one browser page and a line to
 * the cloud that can be cut after a number of bytes. Tests that change the line or the page
 * therefore restore them at their end. The check for incomplete files on a phone has to follow the
 * tests that could leave some.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { fileURLToPath } from 'node:url';
import { afterAll, beforeAll, describe, expect, test, vi } from 'vitest';
import { startCloud } from '../../../cloud/startCloud';
import { chromiumOptions } from '../../../scripts/chromium.mjs';
import { startBrowserForm } from './test/browserForm';
import { Directory, Paths } from './test/phoneLibrary';
import { startLine } from './test/startLine';
import type { Files, Transfers } from './types';

vi.mock('expo-file-system', () => import('./test/phoneLibrary'));

let cloud: Awaited<ReturnType<typeof startCloud>>;
/**
 * Its bytesLeft is the number of bytes it still lets through; Infinity means no limit.
 */
let line: Awaited<ReturnType<typeof startLine>>;
let browser: Awaited<ReturnType<typeof startBrowserForm>>;
let headers: Record<string, string>;
/** The URL of a picture in the local cloud. */
let picture: string;
/**
 * Plain ASCII, so its 300,000 characters are also 300,000 bytes and its length can be compared
 * with byte counts.
 */
const photo = 'x'.repeat(300_000);

/**
 * Sends a POST if there is a body, otherwise a GET. The headers are read at the time of the call,
 * so the first call, which fetches them, goes without.
 */
const ask = async (path: string, body?: object) =>
  (await fetch(cloud.url + path, { method: body ? 'POST' : 'GET', body: JSON.stringify(body), headers })).json();

beforeAll(async () => {
  cloud = await startCloud();
  line = await startLine(cloud.url);
  browser = await startBrowserForm(await chromiumOptions());
  // The parentheses are needed to destructure into a variable that already exists. The upload
  // below depends on these headers.
  ({ headers } = await ask('/control/sessions', { email: cloud.email }));
  const body = new FormData();
  body.append('image', new File([photo], 'photo.jpg', { type: 'image/jpeg' }));
  const answer = await fetch(`${cloud.url}/api/winecellar/uploadWineImage`, { method: 'POST', headers, body });
  // Only the path is kept, so that the picture can be requested through the line instead of
  // directly from the cloud.
  picture = new URL((await answer.json()).url).pathname;
});

afterAll(async () => {
  await browser.close();
  line.close();
  await cloud.close();
});

/**
 * The name is built at run time, so that the type check doesn't follow the import: these files have the types of
 * phones.
 */
const native = (name: string) => import(`./${name}.native.ts`);

/**
 * Opened inside each test rather than here, since the browser only exists after beforeAll.
 */
const forms: Record<string, () => Promise<{ folder: string; files: Files; transfers: Transfers }>> = {
  async phone() {
    const { files } = await native('files');
    const { transfers } = await native('transfers');
    return { folder: files.folders.documents, files, transfers };
  },
  browser: async () => ({ folder: 'file:///documents/', ...browser }),
};

describe.each(Object.entries(forms))('on a %s', (_, open) => {
  test('files are kept in both encodings, and copies are files of their own', async () => {
    const { folder, files } = await open();
    // The folder "new" doesn't exist yet: writing has to create it.
    await files.write(`${folder}new/a.txt`, 'Grüße', 'utf8');
    // The five letters are seven bytes in UTF-8, as ü and ß take two each.
    expect(await files.read(`${folder}new/a.txt`, 'base64')).toBe('R3LDvMOfZQ==');
    await files.copy(`${folder}new/a.txt`, `${folder}b.txt`);
    // Decodes to the two bytes FF 00. The size of 2 below shows that the text was decoded, not
    // stored as its four characters.
    await files.write(`${folder}new/a.txt`, '/wA=', 'base64');
    expect(await files.read(`${folder}b.txt`, 'utf8')).toBe('Grüße');
    expect(await files.info(`${folder}new/a.txt`)).toMatchObject({ exists: true, isDirectory: false, size: 2 });
    expect(await files.info(`${folder}new`)).toMatchObject({ exists: true, isDirectory: true });

    await files.remove(`${folder}new`);
    expect(await files.info(`${folder}new/a.txt`)).toMatchObject({ exists: false });
    // The source went with its folder, and the failed copy must not leave an empty target.
    await expect(files.copy(`${folder}new/a.txt`, `${folder}c.txt`)).rejects.toThrow();
    expect(await files.info(`${folder}c.txt`)).toMatchObject({ exists: false });
  });

  test('a download reports its progress, and only succeeds when it is complete', async () => {
    const { folder, files, transfers } = await open();
    const progress: number[] = [];
    // The query has a raw space as well as an encoded one, "%20" followed by a 1, so both have to
    // get through.
    const download = (name: string) =>
      transfers.download({
        address: `${line.url}${picture}?name=my photo%201`,
        target: folder + name,
        headers: {},
        onProgress: (bytes) => progress.push(bytes),
      });
    await download('whole.jpg');
    expect(await files.read(`${folder}whole.jpg`, 'utf8')).toBe(photo);
    expect(progress.at(-1)).toBe(photo.length);

    // The first name already has a complete file, which must survive the failure; the second has
    // none, and none may appear.
    for (const name of ['whole.jpg', 'cut.jpg']) {
      line.bytesLeft = photo.length / 2;
      await expect(download(name)).rejects.toThrow();
      // Shows that the transfer broke because the line was used up, not for an earlier reason.
      expect(line.bytesLeft).toBe(0);
    }
    // The line is shared, so a limit left here would break later transfers.
    line.bytesLeft = Infinity;
    expect(await files.read(`${folder}whole.jpg`, 'utf8')).toBe(photo);
    expect(await files.info(`${folder}cut.jpg`)).toMatchObject({ exists: false });
  });

  test('an error or an HTML page is not saved as the file', async () => {
    const { folder, files, transfers } = await open();
    const target = `${folder}picture.png`;
    // Goes directly to the cloud, since the line plays no part here.
    const download = (path: string) => transfers.download({ address: cloud.url + path, target, headers: {} });
    await expect(download('/assets/nothing.png')).rejects.toThrow('404');
    await ask('/control/faults', { path: 'picture', answer: 'html' });
    await expect(download('/api/picture')).rejects.toThrow('page');
    expect(await files.info(target)).toMatchObject({ exists: false });
  });

  test('an upload arrives whole with its fields, or fails', async () => {
    const { folder, files, transfers } = await open();
    const source = `${folder}receipt.jpg`;
    await files.write(source, photo, 'utf8');
    const progress: number[] = [];
    // The address serves as the key under which the upload is found again. Passing the folder
    // keeps the uploads of phone and browser apart.
    const upload = (macAddress: string) =>
      transfers.upload({
        address: `${line.url}/api/utils/file-upload`,
        source,
        method: 'POST',
        headers,
        fieldName: 'file',
        mimeType: 'image/jpeg',
        fields: { macAddress, serviceName: 'receipts' },
        onProgress: (bytes) => progress.push(bytes),
      });
    expect(await upload(folder)).toMatchObject({ status: 200 });
    // The request also carries the other fields and the separators of the form, so more than
    // 300,000 bytes may be counted.
    expect(progress.at(-1)).toBeGreaterThanOrEqual(photo.length);
    const path = '/api/utils/file-download?serviceName=receipts&macAddress=';
    const { payload } = await ask(path + encodeURIComponent(folder));
    expect(payload).toMatchObject({ ContentType: 'image/jpeg', Body: { data: { length: photo.length } } });

    // A third of the photo's size, so the line breaks in the middle of the upload.
    line.bytesLeft = 100_000;
    // The local cloud also logs this error.
    vi.spyOn(console, 'error').mockReturnValue();
    await expect(upload('cut')).rejects.toThrow();
    line.bytesLeft = Infinity;
    // Asks the cloud itself: a partial upload must not have been stored.
    expect((await ask(`${path}cut`)).payload).toBeUndefined();
  });
});

test('closing the folder picker of an Android phone is no failure', async () => {
  const { outside } = await native('outside');
  const pick = vi.fn<() => Promise<never>>().mockRejectedValue(new Error('File picking was cancelled'));
  Object.assign(Directory, { pickDirectoryAsync: pick });
  const copy = { name: 'Manual-de-1.pdf', mimeType: 'application/pdf', folder: 'Documents' };
  expect(await outside.save('file:///manual.pdf', copy)).toBeUndefined();
  // Without this, a save that never opened the picker would pass as well.
  expect(pick).toHaveBeenCalledOnce();
});

// The tests above keep their files in the documents folder, so anything in the cache would be left
// over from a write or transfer. It only proves something after they have run.
test('on a phone no incomplete file is left', () => {
  expect(readdirSync(fileURLToPath(Paths.cache.uri))).toEqual([]);
});

test('in a browser the URL of a file displays it, and still belongs to its person after a restart', async () => {
  const { files, page } = browser;
  await files.write('file:///cache/a.svg', '<svg xmlns="http://www.w3.org/2000/svg" width="7" height="5"/>', 'utf8');
  const address = await files.addressOf('file:///cache/a.svg');
  // The image is decoded in the page itself; a width of 7, as in the SVG, shows that the address
  // really displays the file.
  const width = await page.evaluate(async (src) => {
    const image = new Image();
    image.src = src;
    await image.decode();
    return image.naturalWidth;
  }, address);
  expect(width).toBe(7);
  expect(address).toMatch(/\/a\.svg$/);
  // The reload ends the blob URL, so the file can only be found by the path after its "#".
  await page.reload();
  expect(await files.read(address, 'utf8')).toContain('<svg');
});

test('in a browser files are exported as downloads and imported by the file dialog, with their names', async () => {
  const { files, outside, page } = browser;
  const path = 'file:///documents/Manual-de-1.pdf';
  await files.write(path, '%PDF', 'utf8');
  // The wait starts before the save, or the event could be over before anyone listens.
  const download = page.waitForEvent('download');
  await outside.save(path, { name: 'Manual-de-1.pdf', mimeType: 'application/pdf', folder: 'Documents' });
  expect((await download).suggestedFilename()).toBe('Manual-de-1.pdf');
  expect(readFileSync(await (await download).path(), 'utf8')).toBe('%PDF');

  const chooser = page.waitForEvent('filechooser');
  // Not awaited yet: it can't settle until the dialog that it opens has been answered below.
  const picked = outside.pick(['application/vnd.ms-excel']);
  await (
    await chooser
  ).setFiles({ name: 'wines.xls', mimeType: 'application/vnd.ms-excel', buffer: Buffer.from('wine') });
  const { uri, ...wines } = (await picked)!;
  expect(wines).toEqual({ name: 'wines.xls', mimeType: 'application/vnd.ms-excel', size: 4 });
  expect(uri).toMatch(/\/wines\.xls$/);
  // A picked file has an address outside the app's own folders, and copying must accept it as a
  // source.
  await files.copy(uri, 'file:///documents/copy.xls');
  expect(await files.read('file:///documents/copy.xls', 'utf8')).toBe('wine');
});

test('in a browser a file that is deleted right after the press is still written whole', async () => {
  const { files, outside, page } = browser;
  const path = 'file:///cache/timelapse.mp4';
  await files.write(path, 'film', 'utf8');
  // A slow browser: it reads the file only once the app is done with it.
  await page.evaluate(`HTMLAnchorElement.prototype.click = function () { globalThis.pressed = this.href }`);
  await outside.save(path, { name: 'timelapse.mp4', mimeType: 'video/mp4', folder: 'Documents' });
  // Removed before the page has fetched anything, so the address that was pressed has to keep its
  // content by itself.
  await files.remove(path);
  const written = await page.evaluate(
    `fetch(pressed).then(async (film) => [film.headers.get('content-type'), await film.text()])`,
  );
  // Brings back the real click. It comes before the check, so that a failure doesn't affect the
  // next test.
  await page.reload();
  // Without a type browsers don't share it.
  expect(written).toEqual(['video/mp4', 'film']);
});

test('in a browser that refuses the new tab, a file is downloaded instead', async () => {
  const { files, outside, page } = browser;
  const path = 'file:///documents/receipt.pdf';
  await files.write(path, '%PDF', 'utf8');
  // Behaves like a popup blocker, for which window.open returns null.
  await page.evaluate(`window.open = () => null`);
  const download = page.waitForEvent('download');
  await outside.open(path);
  expect((await download).suggestedFilename()).toBe('receipt.pdf');
  // Restores the page's own window.open.
  await page.reload();
});
