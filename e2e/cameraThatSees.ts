/*
 * Turns a screenshot into a video file of a single frame and returns the Chromium arguments that
 * play it as the camera's picture. The page draws the frame itself, as a browser has the canvas
 * for it. The arguments only take effect in a browser launched with them afterwards.
 */
import { mkdtempSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import type { Page } from 'playwright';

const [WIDTH, HEIGHT] = [640, 480];

/** The launch arguments of a browser whose fake camera shows a screenshot of the page, slightly rotated. */
export async function cameraThatSees(page: Page): Promise<string[]> {
  const shot = (await page.screenshot()).toString('base64');
  const frame = await page.evaluate(
    async ([picture, width, height]) => {
      const image = new Image();
      image.src = `data:image/png;base64,${picture}`;
      await image.decode();
      const canvas = new OffscreenCanvas(width, height).getContext('2d')!;
      canvas.translate(width / 2, height / 2);
      canvas.rotate(0.1);
      // The picture becomes 400 wide and keeps its proportions. A page of 390 by 844 is drawn
      // about 866 high, so its lower part falls outside the frame.
      canvas.drawImage(image, -200, -250, 400, (400 * image.height) / image.width);
      // The frame takes 640 × 480 × 1.5 = 460800 bytes: 307200 for brightness and 76800 for each
      // of two colour planes at half the width and height. Red stands in for brightness and is
      // squeezed into video range, from 0 → 16 to 255 → 235.
      const { data } = canvas.getImageData(0, 0, width, height);
      // The brightness of each pixel, followed by neutral colour values.
      return Array.from({ length: width * height * 1.5 }, (_, point) =>
        point < width * height ? 16 + Math.round(data[point * 4]! * 0.86) : 128,
      );
    },
    [shot, WIDTH, HEIGHT] as const,
  );
  const file = join(mkdtempSync(join(tmpdir(), 'kuv-camera-')), 'seen.y4m');
  const head = `YUV4MPEG2 W${WIDTH} H${HEIGHT} F10:1 Ip A1:1 C420\nFRAME\n`;
  writeFileSync(file, Buffer.concat([Buffer.from(head), Buffer.from(frame)]));
  return [
    '--use-fake-ui-for-media-stream',
    '--use-fake-device-for-media-stream',
    `--use-file-for-fake-video-capture=${file}`,
  ];
}
