/*
 * Chooses the title, description and help texts around the drawer's picker. The picker's type
 * decides the branch: directions depend on the draft's step and the unit's outlet, choices collect
 * the explanations of their options, and the rest put a measured room value into their heading.
 */
import { translate } from '@/app/core/translate';
import { numberText } from '@/app/core/units';
import { mainParameters } from './acParameters';
import type { MainEditableParameters } from './acProgramEnums';
import type { AcUnit } from './AcUnit';
import { bladeValues } from './blades';
import { getCACBlades } from './directions';
import type { DrawerDraft } from './parameterChange';

export interface Room {
  tempIndoor?: string;
  humidityIndoor?: string;
}

interface DrawerTexts {
  title: string;
  description?: string;
  /** Shown on demand instead of the picker. */
  information: readonly string[];
}

const flapInformation = [
  'AC.PROGRAM_DETAIL.AIR_FLOW_DIRECTION_DESCRIPTION',
  'AC.PROGRAM_DETAIL.AIR_FLOW_DIRECTION_VERTICAL_DESCRIPTION',
  'AC.PROGRAM_DETAIL.AIR_FLOW_DIRECTION_HORIZONTAL_DESCRIPTION',
];

/**
 * Only a `cassette` has texts about blades. Other outlets, the compact cassette included, get the
 * flap texts in both steps.
 */
function directionTexts(draft: DrawerDraft, { outlet }: AcUnit, isExplaining: boolean): DrawerTexts {
  const isFirstStep = draft.step === 'SWING_TYPE';
  const title = translate(isFirstStep ? 'AC.PROGRAM_DETAIL.AIR_FLOW_DIRECTION' : 'AC.PROGRAM_DETAIL.POSITION');
  if (outlet !== 'cassette') return { title, information: flapInformation.map((key) => translate(key)) };
  if (isFirstStep) return { title, information: [translate('AC.PROGRAM_DETAIL.AIR_FLOW_DIRECTION_DESCRIPTION_CAC')] };
  // The draft holds numbers, but `getCACBlades` reads parameters, hence the conversion. The '0'
  // affects only the shared position, which the titles don't use. Without a selected blade nothing
  // is found and the general title is used.
  const blade = getCACBlades(bladeValues(draft.positionBladeCAC, '0')).find(({ id }) => id === draft.selectedBlade);
  return {
    title: blade && !isExplaining ? blade.title : translate('AC.PROGRAM_DETAIL.BLADE'),
    information: [translate('AC.PROGRAM_DETAIL.BLADE_DESCRIPTION_CAC')],
  };
}

/** The texts around the parameter drawer's picker. */
export function drawerTexts(
  content: MainEditableParameters,
  draft: DrawerDraft,
  unit: AcUnit,
  room: Room,
  isExplaining: boolean,
): DrawerTexts {
  const { title: titleKey, picker } = mainParameters[content];
  if (picker.type === 'direction') return directionTexts(draft, unit, isExplaining);
  const title = translate(isExplaining ? 'AC.PROGRAM_DETAIL.LABELS_INFO' : titleKey);
  if (picker.type === 'choices') {
    // Options without an explanation add no entry, so the list can be shorter than the options.
    const information = picker.options.flatMap(({ explanation }) => (explanation ? translate(explanation) : []));
    return { title, description: translate(picker.heading), information };
  }
  // `measuredAs` names the field of `Room` to insert, which may be undefined.
  const value = numberText(room[picker.measuredAs]);
  return { title, description: translate(picker.heading, { value, unit: picker.unit }), information: [] };
}
