type Texts = Readonly<Record<string, string>>;
type Load = () => Promise<{ default: Texts }>;

/**
 * The languages that are bundled with the app, each in two parts: the texts of the sign-in, and the rest. English is
 * loaded separately, since it's the fallback of all others.
 */
export const packagedTexts: Readonly<Record<string, { start: Load; app: Load } | undefined>> = {
  de: { start: () => import('@/generated/texts/start.de.json'), app: () => import('@/generated/texts/app.de.json') },
  it: { start: () => import('@/generated/texts/start.it.json'), app: () => import('@/generated/texts/app.it.json') },
  fr: { start: () => import('@/generated/texts/start.fr.json'), app: () => import('@/generated/texts/app.fr.json') },
  pl: { start: () => import('@/generated/texts/start.pl.json'), app: () => import('@/generated/texts/app.pl.json') },
  es: { start: () => import('@/generated/texts/start.es.json'), app: () => import('@/generated/texts/app.es.json') },
};
