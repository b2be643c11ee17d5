/** The country claim of an identity token (a JWT); undefined when the token can't be parsed. */
export function countryOfToken(token: string | undefined): string | undefined {
  try {
    const claims = atob((token?.split('.')[1] ?? '').replaceAll('-', '+').replaceAll('_', '/'));
    const { country } = JSON.parse(claims) as { country?: unknown };
    return typeof country === 'string' && country ? country : undefined;
  } catch {
    return undefined;
  }
}
