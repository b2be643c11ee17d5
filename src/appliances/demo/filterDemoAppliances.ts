import { HttpService } from '@/services/HttpService';
import type { Appliance } from '../model/Appliance';

/** Which types a demo shows in a language: their codes, joined by "|". */
export interface DemoLanguage {
  key: string;
  value?: string;
}

interface Selection {
  isDemoMode: boolean;
  /** By type. `demo` hides the type in the demo. */
  applianceConfigurations?: Record<string, { sections?: { demo?: boolean } } | undefined>;
  appliances?: unknown;
  demoExclusionLanguage?: readonly DemoLanguage[];
}

/** The types that are shown in the app's language; null when the language has no list of its own. */
export function getDemoLanguageToEnableFunction(languages: readonly DemoLanguage[] = []): string[] | null {
  const language = HttpService.getInstance().getLocalLanguage() || 'en';
  return languages.find(({ key }) => key === language)?.value?.split('|') ?? null;
}

/** The appliances to show. A language with a list of its own shows one of each type, in the list's order. */
export function filterDemoAppliances(selection: Selection): Appliance[] {
  const { isDemoMode, applianceConfigurations = {}, demoExclusionLanguage } = selection;
  const appliances = Array.isArray(selection.appliances) ? (selection.appliances as Appliance[]) : [];
  const shown = appliances.filter(
    ({ applianceTypeName: type }) => !isDemoMode || applianceConfigurations[type]?.sections?.demo !== true,
  );
  const types = getDemoLanguageToEnableFunction(demoExclusionLanguage);
  if (!types?.length) return shown;
  return types.flatMap((type) => shown.find(({ applianceTypeName }) => applianceTypeName === type) ?? []);
}
