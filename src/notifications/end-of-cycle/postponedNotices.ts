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

/** Queues the changes, since one arrival may end several reminders at once. */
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

/** The finished cycles for which the person gets a reminder at home: one per drum. */
export const postponedNotices = {
  all: () => last.then(read),
  add: (notice: Notice) => change((notices) => [...without(notices, notice), notice]),
  remove: (notice: Notice) => change((notices) => without(notices, notice)),
  clear: () => change(() => []),
};
