import type { Model, Sections } from './Model';

/** The configuration knows types, not models: of several models of a type the first one gives the section flags. */
export function configurationsOf(models: readonly Model[]) {
  const byType: Record<string, { sections: Sections }> = {};
  for (const { record, sections } of models) byType[record.applianceTypeName] ??= { sections };
  return byType;
}
