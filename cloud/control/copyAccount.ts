import type { Cloud } from '../Cloud';
import { furnish } from '../homes/furnish';
import type { Furnishing } from '../homes/Household';
import { households, PASSWORD } from '../homes/households';
import { Refusal } from '../http/Refusal';

/**
 * Makes an account that is furnished as a ready one was at the start, with appliances of its own. With `types` it only
 * has those of these types.
 */
export function copyAccount(cloud: Cloud, wish: Record<'email' | 'like' | 'types', unknown>) {
  const { email = `guest-${crypto.randomUUID().slice(0, 8)}@kuv.example`, like = households[0]!.email, types } = wish;
  const household = households.find((ready) => ready.email === like);
  if (!household) throw new Refusal(404, { error: 'No such ready account', like: households.map((one) => one.email) });
  if (typeof email !== 'string' || !email.includes('@')) throw new Refusal(400, { error: 'Not an e-mail address' });
  if (cloud.people.find(email)) throw new Refusal(409, { error: `There is an account ${email} already` });
  const isWanted = ({ model }: Furnishing) => !Array.isArray(types) || types.includes(model.record.applianceTypeName);
  furnish(cloud, { ...household, email, appliances: household.appliances.filter(isWanted) });
  return { email, password: PASSWORD };
}
