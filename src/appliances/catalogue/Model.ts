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

/** Features that the configuration switches. Whether true means on or off is each reader's own. */
export type Sections = { readonly [Name in SECTION_ENUM | 'quickPair_enabled']?: boolean };

/** A row of the catalogue. Attributes, settings, status and sections add to those that its type has in common. */
export interface ModelRow extends ModelRecord {
  attributes?: Values;
  /** They are made when they are asked for. */
  programs?: (attributes: Values) => Programs;
  /** What it takes outside a program's start. It reports their defaults until it's told otherwise. */
  settings?: Notes;
  /** Its options, by the cloud's slots. */
  options?: Values;
  /** What else it reports before anybody has touched it: "machMode=1 errors=00". "$mac" is its own address. */
  status?: string;
  sections?: Sections;
}

/** A type and the name of a row: "WD-kormelPro". */
export type ModelId = `${ApplianceType}-${string}`;

/** A kind of appliance that the demo and the local cloud can put into a home. */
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

/** The models of a type, by the names of their rows. The first one is the usual one. */
export const modelsOf = <Name extends string>(type: ApplianceType, common: ModelRow, rows: Record<Name, NamedRow>) =>
  Object.fromEntries<Model>(
    Object.entries<NamedRow>(rows).map(([name, row]) => [name, toModel(type, name, common, row)]),
  ) as Record<Name, Model>;
