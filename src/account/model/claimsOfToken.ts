/** What an identity token (a JWT) can tell about its person. */
const NAMES = ['country', 'email', 'name'] as const;
type Claims = Partial<Record<(typeof NAMES)[number], string>>;

/** The claims that are there. A token that can't be parsed has none. */
export function claimsOfToken(token: string | undefined): Claims {
  try {
    const binary = atob((token?.split('.')[1] ?? '').replaceAll('-', '+').replaceAll('_', '/'));
    const text = new TextDecoder().decode(Uint8Array.from(binary, (byte) => byte.charCodeAt(0)));
    const all = JSON.parse(text) as Record<string, unknown>;
    const told = NAMES.filter((name) => all[name] && typeof all[name] === 'string');
    return Object.fromEntries(told.map((name) => [name, all[name]]));
  } catch {
    return {};
  }
}
