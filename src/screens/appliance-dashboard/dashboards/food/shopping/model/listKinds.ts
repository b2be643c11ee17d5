type Id = string | number;

/**
 * A refrigerator also keeps shopping lists of its own, whose requests have other paths. Their ids and those of their
 * entries may be the same as others, so in the store they begin with this.
 */
const OWN = 'refrigerator-';

export const isOfRefrigerator = (id: Id) => String(id).startsWith(OWN);
export const refrigeratorKey = (id: Id) => `${OWN}${id}`;
/** The id that the service knows. */
export const serviceId = (id: Id) => (isOfRefrigerator(id) ? String(id).slice(OWN.length) : id);
