import { CoreScreen } from '@/app/core/Screen';
import type { ScreenEntry, Subsystem } from '@/app/core/Subsystem';
import { addTexts } from '@/app/core/translate';
import { screensForTabs } from './lazyScreen';
import { addScreens } from './screens';
import type { KuvStore } from './store';

/** Also a page that can do without an appliance keeps the one it was opened for. Only the home is about all of them. */
const keepsAppliance = { activeAppliance: 'kept' } as const;

/** A screen is only shown after the late slices and epics of its subsystem are loaded. */
export function screensOf({ name, subject, screens = {} }: Subsystem, store: KuvStore): Record<string, ScreenEntry> {
  const whole = (route: string, entry: ScreenEntry): ScreenEntry => ({
    ...entry,
    subject: route === CoreScreen.MyAppliances ? entry.subject : { ...keepsAppliance, ...subject, ...entry.subject },
    load: async () => (await Promise.all([entry.load(), store.loadLogic(name)]))[0],
  });
  return Object.fromEntries(Object.entries(screens).map(([route, entry]) => [route, whole(route, entry)]));
}

/** Loads the subsystems beyond the sign-in, once, and registers their slices, epics, screens and texts. */
export function subsystemLoader(store: KuvStore): () => Promise<void> {
  let loading: Promise<void> | undefined;

  const load = async () => {
    const [{ subsystems }, { TranslationsService }, texts] = await Promise.all([
      import('./subsystems'),
      import('@/app/frame/translations/TranslationsService'),
      import('@/generated/texts/app.en.json'),
    ]);
    addTexts(texts.default);
    await TranslationsService.getInstance().prepare();
    store.register(subsystems);
    screensForTabs.bring();
    addScreens(Object.fromEntries(subsystems.flatMap((subsystem) => Object.entries(screensOf(subsystem, store)))));
  };

  return () => {
    loading ??= load().catch((error: unknown) => {
      loading = undefined;
      throw error;
    });
    return loading;
  };
}
