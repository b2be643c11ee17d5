type Texts = Readonly<Record<string, string>>;
type Load = () => Promise<{ default: Texts }>;

/**
 * The languages that come with the app, each in two parts: what the sign-in shows, and the rest. English is its own
 * matter, since it stands in for every other.
 */
export const packagedTexts: Readonly<Record<string, { start: Load; app: Load } | undefined>> = {
  it: { start: () => import('@/generated/texts/start.it.json'), app: () => import('@/generated/texts/app.it.json') },
  fr: { start: () => import('@/generated/texts/start.fr.json'), app: () => import('@/generated/texts/app.fr.json') },
  pl: { start: () => import('@/generated/texts/start.pl.json'), app: () => import('@/generated/texts/app.pl.json') },
  es: { start: () => import('@/generated/texts/start.es.json'), app: () => import('@/generated/texts/app.es.json') },
};
