import { isContentsOnly, type Appliance } from '../model/Appliance';
import type { ApplianceType } from '../model/ApplianceType';
import type { SECTION_ENUM } from '../model/SECTION_ENUM';
import type { Notes, Programs } from './programTable';
import { readValues } from './readValues';

type Values = Readonly<Record<string, string>>;

/** What the record of every appliance of a model says. */
export type ModelRecord = Pick<
  Appliance,
  'brand' | 'series' | 'seriesVersion' | 'connectivity' | 'applianceInstallationType' | 'dvTransitionStatus'
>;

/** Features that the configuration switches. Whether `true` means on or off depends on the feature. */
export type Sections = { readonly [Name in SECTION_ENUM | 'quickPair_enabled']?: boolean };

/**
 * A row of the catalogue. Its attributes, settings, status and sections are merged over the common ones of its type.
 */
export interface ModelRow extends ModelRecord {
  attributes?: Values;
  /** A function, so that the programs are only created when they are needed. */
  programs?: (attributes: Values) => Programs;
  /** Settings that can be changed without starting a program. The defaults are reported until they are changed. */
  settings?: Notes;
  /** Its options, by the cloud's slots. */
  options?: Values;
  /** Further initial status values: "machMode=1 errors=00". "$mac" is replaced by the appliance's own address. */
  status?: string;
  sections?: Sections;
}

/** A type and the name of a row: "WD-kormelPro". */
export type ModelId = `${ApplianceType}-${string}`;

/** A model that the demo and the local cloud can create appliances of. */
export interface Model extends Required<Pick<ModelRow, 'attributes' | 'settings' | 'options' | 'sections'>> {
  id: ModelId;
  modelName: string;
  record: ModelRecord & { applianceTypeName: ApplianceType };
  programs: (attributes: Values) => Programs;
  status: Values;
}

type NamedRow = readonly [modelName: string, row?: ModelRow];

function toModel(applianceTypeName: ApplianceType, name: string, common: ModelRow, [modelName, own = {}]: NamedRow) {
  const {
    programs,
    options = {},
    attributes: _a,
    settings: _b,
    status: _c,
    sections: _d,
    ...given
  } = { ...common, ...own };
  const record = { applianceTypeName, connectivity: 'wifible', ...given };
  const { seriesVersion } = record;
  const attributes = { ...(seriesVersion && { seriesVersion }), ...common.attributes, ...own.attributes };
  const isDriven = !isContentsOnly(record);
  return {
    id: `${applianceTypeName}-${name}`,
    modelName,
    record,
    attributes,
    options,
    sections: { ...common.sections, ...own.sections },
    programs: isDriven && programs ? programs : () => ({}),
    settings: isDriven ? { ...common.settings, ...own.settings } : {},
    status: isDriven ? readValues(`errors=00 ${common.status ?? ''} ${own.status ?? ''}`) : {},
  } satisfies Model;
}

/** The models of a type, by the names of their rows. The first one is the default. */
export const modelsOf = <Name extends string>(type: ApplianceType, common: ModelRow, rows: Record<Name, NamedRow>) =>
  Object.fromEntries<Model>(
    Object.entries<NamedRow>(rows).map(([name, row]) => [name, toModel(type, name, common, row)]),
  ) as Record<Name, Model>;
