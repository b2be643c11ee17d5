import { ownQuery } from '@/appliances/database/rows';
import { logger } from '@/app/core/logger';

export interface NotificationRow {
  /** The id of what the notice says, whatever the column is called. */
  uuid: string;
  dontShowAgain: number;
}

interface Choice {
  uuid: string;
  dontShowAgain: boolean;
}

const log = (error: unknown) => logger.log(error);

/** The rows of the table `notifications`: which notices the person doesn't want to see again. */
export const Notification = {
  /** A later choice for the same notice replaces the earlier one. */
  insert: ({ uuid, dontShowAgain }: Choice) =>
    ownQuery()('INSERT', 'INSERT OR REPLACE INTO notifications (uuid, dontShowAgain) VALUES ($uuid, $dontShowAgain)', {
      $uuid: uuid,
      $dontShowAgain: dontShowAgain ? 1 : 0,
    }).catch((error: unknown) => logger.log('=====================', error)),
  update: ({ uuid, dontShowAgain }: Choice) =>
    ownQuery()('UPDATE', 'UPDATE notifications SET dontShowAgain = ? WHERE uuid = ?', dontShowAgain, uuid).catch(log),
  deleteAll: () => ownQuery()('DELETE', 'DELETE FROM notifications', {}).catch(log),
  read: () => ownQuery()<NotificationRow>('READ', 'SELECT * FROM notifications', []),
  async readOne({ uuid }: { uuid: string }) {
    const [row] = await ownQuery()<NotificationRow>('READ', 'SELECT * FROM notifications WHERE uuid = ?', uuid);
    if (!row) throw new Error(`Notification.readOne(): notifications not found for ${uuid}`);
    return row;
  },
};
