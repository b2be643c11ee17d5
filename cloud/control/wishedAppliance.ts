import { catalogue, usualModelOf } from '../appliances/catalogue';
import type { Furnishing } from '../homes/Household';
import { Refusal } from '../http/Refusal';

/** Whatever else the wish holds goes into the appliance's record. */
interface Wish extends Omit<Furnishing, 'model' | 'status'> {
  /** A model's id, or a type for its usual model. */
  model?: string;
  status?: object;
}

export const asTexts = (values: object) =>
  Object.fromEntries(Object.entries(values).map(([name, value]) => [name, String(value)]));

export function wishedAppliance({ model: name, status = {}, ...own }: Wish): Furnishing {
  const model = catalogue.find(({ id }) => id === name) ?? usualModelOf(name);
  if (!model) throw new Refusal(404, { error: `No model ${name}: GET /control/models lists them` });
  return { ...own, model, status: asTexts(status) };
}
