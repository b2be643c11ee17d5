import type { Model, Sections } from './Model';

/** The configuration is by type, not by model: if a type has several models, the first one's section flags are used. */
export function configurationsOf(models: readonly Model[]) {
  const byType: Record<string, { sections: Sections }> = {};
  for (const { record, sections } of models) byType[record.applianceTypeName] ??= { sections };
  return byType;
}
