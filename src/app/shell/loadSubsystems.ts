import { addTexts } from '@/app/core/translate';
import { addScreens } from './screens';
import type { Persistor } from './persistor';
import type { KuvStore } from './store';

/** Loads the subsystems beyond the sign-in, once, and makes their slices, epics, screens and texts known. */
export function subsystemLoader(store: KuvStore, persistor: Persistor): () => Promise<void> {
  let loading: Promise<void> | undefined;

  const load = async () => {
    const [{ subsystems }, { TranslationsService }, texts] = await Promise.all([
      import('./subsystems'),
      import('@/app/frame/translations/TranslationsService'),
      import('@/generated/texts/app.en.json'),
    ]);
    addTexts(texts.default);
    await TranslationsService.getInstance().prepare();
    const names = subsystems.flatMap(({ slices = [] }) => slices.map((slice) => slice.name));
    store.register(subsystems, persistor.storedOf(names));
    for (const { screens } of subsystems) if (screens) addScreens(screens);
  };

  return () => {
    loading ??= load().catch((error: unknown) => {
      loading = undefined;
      throw error;
    });
    return loading;
  };
}
