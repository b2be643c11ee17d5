/** "0aff": two digits for each byte. */
export const hexOf = (bytes: ArrayLike<number>, separator = '') =>
  Array.from(bytes, (byte) => byte.toString(16).padStart(2, '0')).join(separator);
