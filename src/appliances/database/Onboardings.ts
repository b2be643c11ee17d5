import { logger } from '@/app/core/logger';
import { decode, ownQuery } from './rows';

/** A short introduction to an appliance or a feature, as the cloud gave it. */
interface OnboardingRow {
  /** The appliance or the event that it's for. */
  id: string | null;
  eventCode: string | null;
  steps: unknown[];
  isShown: number | null;
}

export const Onboardings = {
  async readOne(eventCode: string): Promise<OnboardingRow | undefined> {
    const [row] = await ownQuery()<OnboardingRow>('READ', 'SELECT * FROM Onboardings WHERE eventCode = ?', eventCode);
    return row && decode(row, ['steps']);
  },
};

export async function getOnboarding(eventCode: string | null | undefined): Promise<OnboardingRow | null> {
  if (!eventCode) {
    logger.warn('Missing or undefined eventCode passed to getOnboarding function');
    return null;
  }
  const row = await Onboardings.readOne(eventCode).catch(() => undefined);
  return row?.eventCode ? row : null;
}

export async function checkIfOnboardingShowed(id: string): Promise<boolean> {
  const rows = await ownQuery()('READ', 'SELECT id FROM Onboardings WHERE id = ? AND isShown = 1', id);
  return rows.length > 0;
}
