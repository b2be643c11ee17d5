import { personalValue } from '@/account/session/personalStorage';
import { logger } from '@/app/core/logger';

export interface NotificationRow {
  /** The id of the notice's content, despite the member's name. */
  uuid: string;
  dontShowAgain: number;
}

interface Choice {
  uuid: string;
  dontShowAgain: boolean;
}

/** The hidden notices by id. They aren't in the database, since that is deleted at sign-out. */
const marks = personalValue<Record<string, number>>('notifications');

const log = (error: unknown) => logger.log(error);

const read = async (): Promise<NotificationRow[]> =>
  Object.entries((await marks.get()) ?? {}).map(([uuid, dontShowAgain]) => ({ uuid, dontShowAgain }));

/** Which notices the person doesn't want to see again. */
export const Notification = {
  /** A later choice for the same notice overwrites the earlier one. */
  insert: ({ uuid, dontShowAgain }: Choice) =>
    marks.change((all) => ({ ...all, [uuid]: Number(dontShowAgain) })).catch(log),
  update: ({ uuid, dontShowAgain }: Choice) =>
    marks.change((all = {}) => (uuid in all ? { ...all, [uuid]: Number(dontShowAgain) } : all)).catch(log),
  deleteAll: () => marks.set(undefined).catch(log),
  read,
  async readOne({ uuid }: { uuid: string }) {
    const row = (await read()).find((candidate) => candidate.uuid === uuid);
    if (!row) throw new Error(`Notification.readOne(): notifications not found for ${uuid}`);
    return row;
  },
};
