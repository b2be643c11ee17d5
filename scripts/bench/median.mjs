const part = (share) => (values) => values.toSorted((a, b) => a - b)[Math.floor(values.length * share)];

export const median = part(1 / 2);
/** Three of four values are at least as large. */
export const quartile = part(1 / 4);
