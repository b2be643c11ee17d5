import { AsyncStorageKeys } from '@/app/core/AsyncStorageKeys';
import { storage } from '@/platform/storage/storage';
import type { Notice } from '../model/Notice';
import { readNotice } from '../model/readNotice';

const { POSTPONED_NOTIFY } = AsyncStorageKeys;

async function read(): Promise<Notice[]> {
  try {
    const stored: unknown = JSON.parse((await storage.getItem(POSTPONED_NOTIFY)) ?? '[]');
    return [stored].flat().flatMap((value) => readNotice(value) ?? []);
  } catch {
    return [];
  }
}

let last: Promise<unknown> = Promise.resolve();

/** One arrival ends several reminders at once, so each change waits for the one before it. */
function change(edit: (notices: Notice[]) => Notice[]) {
  const done = last.then(async () => {
    const notices = edit(await read());
    if (notices.length === 0) await storage.removeItem(POSTPONED_NOTIFY);
    else await storage.setItem(POSTPONED_NOTIFY, JSON.stringify(notices));
  });
  last = done.catch(() => {});
  return done;
}

const without = (notices: Notice[], { macAddress, unit }: Notice) =>
  notices.filter((other) => other.macAddress !== macAddress || other.unit !== unit);

/** The ends of cycles of which the person is to be reminded at home: one for each drum. */
export const postponedNotices = {
  all: () => last.then(read),
  add: (notice: Notice) => change((notices) => [...without(notices, notice), notice]),
  remove: (notice: Notice) => change((notices) => without(notices, notice)),
  clear: () => change(() => []),
};
