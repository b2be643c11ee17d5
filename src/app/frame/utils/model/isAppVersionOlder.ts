const pieces = (version = '') => version.split('.').map((piece) => (piece ? Number(piece) : Number.NaN));

/** Compares the first three segments. A missing segment counts as equal: "3.0" isn't older than "3.0.1". */
export function isAppVersionOlder(version: string | undefined, minimum: string | undefined): boolean {
  const [own, wanted] = [pieces(version), pieces(minimum)];
  for (const index of [0, 1, 2]) {
    const [piece, least] = [own[index] ?? Number.NaN, wanted[index] ?? Number.NaN];
    if (piece < least) return true;
    if (piece > least) return false;
  }
  return false;
}
