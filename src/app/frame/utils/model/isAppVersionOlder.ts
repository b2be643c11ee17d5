const pieces = (version = '') => version.split('.').map((piece) => (piece ? Number(piece) : Number.NaN));

/** Three pieces count. One that is missing decides nothing: "3.0" isn't older than "3.0.1". */
export function isAppVersionOlder(version: string | undefined, minimum: string | undefined): boolean {
  const [own, wanted] = [pieces(version), pieces(minimum)];
  for (const index of [0, 1, 2]) {
    const [piece, least] = [own[index] ?? Number.NaN, wanted[index] ?? Number.NaN];
    if (piece < least) return true;
    if (piece > least) return false;
  }
  return false;
}
