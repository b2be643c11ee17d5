import { setTimeout as pause } from 'node:timers/promises';
import type { Phone } from './openPhone';

/** Two taps on one spot within this time count as one. */
export const DOUBLE_TAP_MS = 600;

export async function pressInTurn(phone: Phone, ...names: string[]) {
  for (const name of names) {
    await phone.see(name);
    await pause(DOUBLE_TAP_MS);
    await phone.press(name);
  }
}
