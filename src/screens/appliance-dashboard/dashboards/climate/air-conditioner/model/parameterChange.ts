import { mainParameters } from './acParameters';
import type { MainEditableParameters, SelectionSteps } from './acProgramEnums';
import { hasBlades, type AcUnit } from './AcUnit';
import type { AcValues } from './AcValues';
import {
  ALL_BLADES,
  bladeParameter,
  bladePositionsOf,
  BLADES,
  NO_POSITION,
  sharedPosition,
  windTypeOf,
} from './blades';
import type { Blade, BladePositions, FourSidesWindType } from './blades';

/** What the parameter drawer returns. An empty object means that nothing has changed. */
export interface ParameterChange {
  /** All values, including the changed one. */
  params?: AcValues;
  /** Undefined if only the selection of the blades has changed. */
  changedParam?: string;
  positionBladeCAC?: BladePositions;
  fourSidesWindType?: FourSidesWindType;
}

/** The drawer's unconfirmed state. */
export interface DrawerDraft {
  values: AcValues;
  step: SelectionSteps;
  selectedBlade?: Blade;
  positionBladeCAC: BladePositions;
  fourSidesWindType: FourSidesWindType;
}

export function draftOf(values: AcValues, unit: AcUnit): DrawerDraft {
  const positionBladeCAC = bladePositionsOf(values, unit);
  const areFixed = BLADES.every((blade) => positionBladeCAC[blade] === 0);
  return { values, step: 'SWING_TYPE', positionBladeCAC, fourSidesWindType: areFixed ? '1' : windTypeOf(values) };
}

export const toFirstStep = (draft: DrawerDraft): DrawerDraft => ({
  ...draft,
  step: 'SWING_TYPE',
  selectedBlade: undefined,
});

/**
 * On a room unit, confirming a single position returns to the list of flaps or blades, without reporting a change yet.
 */
export const confirmLeadsBack = ({ step, fourSidesWindType }: DrawerDraft, { installationType }: AcUnit) =>
  installationType !== 'CAC' && fourSidesWindType === '0' && step === 'POSITION';

/** A commercial cassette reports each blade separately, so a position has to be selected first. */
export const lacksPosition = ({ selectedBlade, positionBladeCAC }: DrawerDraft, { outlet }: AcUnit) =>
  outlet === 'cassette' && selectedBlade !== undefined && positionBladeCAC[selectedBlade] === undefined;

function bladesChange({ values, step, selectedBlade, ...arrangement }: DrawerDraft): ParameterChange {
  const { positionBladeCAC, fourSidesWindType } = arrangement;
  const changing = (changedParam: string, value: string) => ({
    params: { ...values, [changedParam]: value },
    changedParam,
    ...arrangement,
  });
  if (fourSidesWindType === '1') return changing(ALL_BLADES, sharedPosition(positionBladeCAC));
  if (step === 'SWING_TYPE' || !selectedBlade) return { params: values, ...arrangement };
  return changing(bladeParameter(selectedBlade), String(positionBladeCAC[selectedBlade] ?? NO_POSITION));
}

export function changeOf(
  content: MainEditableParameters | undefined,
  draft: DrawerDraft,
  unit: AcUnit,
): ParameterChange {
  if (!content) return {};
  const { values } = draft;
  const change = { params: values, changedParam: mainParameters[content].parameter };
  if (content !== 'FAN_DIRECTION') return change;
  if (hasBlades(unit)) return bladesChange(draft);
  return values.windDirectionVertical && (values.windDirectionHorizontal || unit.outlet === 'console') ? change : {};
}
