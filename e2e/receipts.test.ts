/*
 * Drives the app through the life of a receipt: it is added as a picture or a PDF, cut, sorted
 * into a category, renamed, replaced and deleted. `paper` takes sample files from the test cloud
 * and gives them the shape that Playwright's `setFiles` accepts, so nothing is read from disk. The
 * first two journeys check what the pages show. The last two check what the app does with the file
 * itself: which bytes of a gallery picture remain, and for which appliance the upload is sent.
 */
import { expect } from 'vitest';
import { connected, enterHome, findAppliance, inHomeWith, journey, visitWasher } from './journey';

inHomeWith('WD');

/** A receipt of the demo, as a file of the phone. */
async function paper(cloud: string, name: string, mimeType = 'image/jpeg') {
  // The file goes to the page with the given MIME type, not with one read from its bytes. The
  // default fits the pictures; a PDF has to name its own.
  const answer = await fetch(`${cloud}/receipts/${name}`);
  return { name, mimeType, buffer: Buffer.from(await answer.arrayBuffer()) };
}

journey('a receipt is photographed, adjusted, kept by category, renamed and deleted', async ({ page, served }) => {
  // A name given as a string matches parts of a label too, so several buttons can fit. `last`
  // takes the one furthest down the document; without it Playwright refuses to click when there is
  // more than one.
  const button = (name: string) => page.getByRole('button', { name }).last();
  const pick = async (name: string, press: () => Promise<void>) => {
    // The wait begins before `press` runs, which is why `press` comes as a function and not as a
    // click already under way. A chooser that opened before anyone listened would be missed.
    const chooser = page.waitForEvent('filechooser');
    await press();
    await (await chooser).setFiles(await paper(served.cloud, `${name}.jpg`));
  };
  await enterHome(page, served);
  await page.goto('/HubReceiptWalletWidget');
  await button('Add receipt').click();
  await page.getByText('Photograph receipt').last().click();
  await pick('headphones', () => button('Choose a picture').click());

  // The second one is cancelled, and the first one cut.
  await page.getByTestId('add-page').click();
  // In the browser this button is answered with a file chooser as well, so the same helper serves
  // for the camera.
  await pick('coffee-grinder', () => button('Take the picture').click());
  await button('Take it again').click();
  await button('Adjust picture 1').click();
  await page.getByTestId('tool-crop').click();
  await page.getByRole('button', { name: 'Crop' }).first().click();
  // What is drawn since then counts without a further press.
  const frame = (await page.getByTestId('crop-frame').boundingBox())!;
  // The mouse goes down 4 pixels inside the top left corner and is drawn straight down to half the
  // height. For a frame of 300 by 400 at (0, 0) that is from (4, 4) to (4, 200). `steps` sends
  // five moves on the way instead of one jump.
  await page.mouse.move(frame.x + 4, frame.y + 4);
  await page.mouse.down();
  await page.mouse.move(frame.x + 4, frame.y + frame.height / 2, { steps: 5 });
  await page.mouse.up();
  await button('Confirm').click();
  const cut = button('Adjust picture 1').locator('img');
  const shape = () => cut.evaluate((img: HTMLImageElement) => img.naturalWidth / img.naturalHeight);
  // Half the height doubles the ratio: 300 by 400 becomes about 300 by 200, and 2 * 300 / 400 is
  // 1.5. The 4 pixels make it nearer 300 by 204, or 1.47, which still passes, as one digit allows
  // a difference below 0.05. Polling bridges the time until the new image has loaded; before that,
  // 0 / 0 gives NaN, which doesn't pass.
  await expect.poll(shape).toBeCloseTo((2 * frame.width) / frame.height, 1);
  // The number in the label shows that the cancelled second picture isn't counted.
  await button('Use 1 picture').click();

  await page.getByTestId('edit-name').click();
  await page.getByTestId('receipt-name').fill('Loudspeaker');
  expect(await page.getByTestId('receipt-picture').count()).toBe(1);
  await page.getByTestId('category').click();
  await page.getByTestId('add-category').click();
  // Written small here and looked for as “Music” at the end. That fits, because a button's name
  // given as a string is compared without regard to case.
  await page.getByTestId('new-category').fill('music');
  await page.getByTestId('confirm-new-category').click();
  await page.getByTestId('save').click();

  const row = page.getByTestId('receipt').filter({ hasText: 'Loudspeaker' });
  await row.click();
  await page.getByTestId('receipt-photo').locator('img').waitFor();
  await page.getByTestId('edit').click();
  await page.getByTestId('edit-name').click();
  await page.getByTestId('receipt-name').fill('Soundbar');
  await page.getByTestId('save').click();
  // The new heading shows that the change has been saved, so the deletion below meets the renamed
  // receipt.
  await page.getByRole('heading', { name: 'Soundbar' }).waitFor();
  await button('Delete receipt').click();
  await page.getByTestId('confirm-warning').click();
  await page.getByRole('heading', { name: 'Receipts' }).waitFor();
  await expect.poll(() => page.getByTestId('receipt').filter({ hasText: 'Soundbar' }).count()).toBe(0);
  // Its category is empty now, and can go as well.
  await button('Delete “Music”').waitFor();
});

journey('a receipt belongs to its appliance after it has been uploaded', async ({ page, served, control }) => {
  const washer = await findAppliance(control, served.email, 'WD');
  await enterHome(page, served);
  await page.getByTestId(`appliance-${washer}`).click();
  await page.getByText('More', { exact: true }).click();
  await page.getByText('Settings', { exact: true }).click();
  await page.getByText('Name, model, connection and removal').click();
  await page.getByText('Receipt and warranty').click();
  // A `mimeType` left out is passed on as undefined, for which `paper` uses its default.
  const choose = async (source: string, name: string, mimeType?: string) => {
    await page.getByTestId('add').click();
    const chooser = page.waitForEvent('filechooser');
    await page.getByText(source).click();
    await (await chooser).setFiles(await paper(served.cloud, name, mimeType));
  };
  // The present one goes only after a question.
  await page.getByTestId('receipt-photo').waitFor();
  await choose('Choose from your photos', 'headphones.jpg');
  // Declining leaves the present receipt in place, so the next `choose` has something to replace
  // and the question comes up again.
  await page.getByRole('button', { name: 'Keep the old one' }).click();
  // Set after the picture was declined, so that it is the upload of the PDF that meets the fault.
  await control('faults', { path: 'file-upload', status: 400 });
  await choose('Choose a PDF', 'oven-and-hob.pdf', 'application/pdf');
  await page.getByTestId('confirm-replacing').click();
  await page.getByText('This receipt may not be saved yet').waitFor();
  await page.getByRole('button', { name: 'Try again' }).click();
  await page.getByTestId('receipt-document').waitFor();
});

journey('of a picture from the gallery only the picture is kept, not where it was taken', async ({ page, served }) => {
  const button = (name: string) => page.getByRole('button', { name }).last();
  await enterHome(page, served);
  await page.goto('/HubReceiptWalletWidget');
  await button('Add receipt').click();
  await page.getByText('Photograph receipt').last().click();
  // The page draws the picture because the browser brings a JPEG encoder. `toDataURL` gives a
  // header, a comma and the content in Base64, of which the part after the comma is needed.
  const jpeg = await page.evaluate(() => {
    const canvas = Object.assign(document.createElement('canvas'), { width: 300, height: 300 });
    canvas.getContext('2d')!.fillRect(50, 50, 100, 100);
    return canvas.toDataURL('image/jpeg').split(',')[1]!;
  });
  // The first two bytes of a JPEG are its start marker, and the metadata belongs right behind it.
  // So the file is split there.
  const [start, rest] = [Buffer.from(jpeg, 'base64').subarray(0, 2), Buffer.from(jpeg, 'base64').subarray(2)];
  const place = Buffer.from('Exif 41.89 N');
  // An APP1 segment is the marker FF E1, a length of two bytes and the content. The length counts
  // itself but not the marker: the text has 12 bytes, so 0 and 14 are written. With the high byte
  // fixed at 0, the text may have 253 bytes at most.
  const segment = Buffer.concat([Buffer.from([0xff, 0xe1, 0, place.length + 2]), place]);

  const chooser = page.waitForEvent('filechooser');
  await button('Choose a picture').click();
  const buffer = Buffer.concat([start, segment, rest]);
  await (await chooser).setFiles({ name: 'receipt.jpg', mimeType: 'image/jpeg', buffer });
  await button('Use the picture').click();
  const shown = page.getByTestId('receipt-picture').locator('img');
  // Read as text, since the place is plain ASCII and would show up in it if the segment had been
  // copied along.
  const kept = await shown.evaluate(async (image: HTMLImageElement) => (await fetch(image.src)).text());
  // An empty or broken picture wouldn't contain the place either, so the size is checked first.
  expect(kept.length).toBeGreaterThan(500);
  expect(kept).not.toContain('41.89');
});

journey("a receipt stays with its washer after another one's notice", async ({ page, served, control }) => {
  const own = await findAppliance(control, served.email, 'WD');
  const other = await control<{ macAddress: string }>('appliances', { email: served.email, model: 'WD-kormelPro' });
  const button = (name: string) => page.getByRole('button', { name }).last();
  await enterHome(page, served);
  await connected(control);
  await page.getByTestId(`appliance-${own}`).click();
  await page.getByTestId('about').click();
  await page.getByText('Receipt and warranty').click();
  await page.getByTestId('add').click();
  await page.getByText('Photograph').click();
  await button('Choose a picture').waitFor();

  // The page for the first washer's receipt is open when the other washer comes up. The button
  // below is pressed without any navigation in between, so the visit has to end where it began.
  await visitWasher(page, control, other.macAddress);

  const chooser = page.waitForEvent('filechooser');
  await button('Choose a picture').click();
  await (await chooser).setFiles(await paper(served.cloud, 'headphones.jpg'));
  // The upload is recognised by a field name in its body, because its address is what the check
  // below is about. `postData` is null for a request without a body, which counts as no match.
  const named = page.waitForRequest((request) => request.postData()?.includes('receiptPhotoFilename') ?? false);
  await button('Use the picture').click();
  expect((await named).url()).toContain(own);
});
