/*
 * Maps dictionary keys of certain programs to the title, description and porthole animation shown
 * for them. The lookup goes by the full key text, such as 'PROGRAMS.TD.CHECKUP', and several keys
 * lead to one shared description object. A key without an entry, such as that of E_STROVA, gives
 * undefined, so a caller has to be ready for that.
 */
import type { PhaseDescription } from './PhaseDescription';

/** Programs that don't wash, under the names that the appliances' dictionaries give them. */
export const specialProgramKeys = {
  TUMBLING: 'PROGRAMS.WM_WD.TUMBLING',
  CHECKUP: 'PROGRAMS.WM_WD.CHECKUP',
  CHECKUP_LC_WM: 'PROGRAMS.LC.WM_CHECKUP',
  CHECKUP_LC_TD: 'PROGRAMS.LC.TD_CHECKUP',
  CHECKUP_TD: 'PROGRAMS.TD.CHECKUP',
  CHECKUP_TD_KW63: 'PROGRAMS.TD.KW63_CHECKUP',
  PLOVENDAR_CHECKUP: 'PROGRAMS.WM_WD.PLOVENDAR_CHECKUP',
  CHECKUP_DW: 'PROGRAMS.DW.CHECKUP',
  AUTOCLEAN: 'PROGRAMS.WM_WD.AUTOCLEAN',
  AUTOCLEAN_LC: 'PROGRAMS.LC.AUTOCLEAN',
  AUTOCLEAN_SD: 'PROGRAMS.WM_WD.PLOVENDAR_AUTOCLEAN',
  E_STROVA: 'PROGRAMS.WM_WD.VQP_E_STROVA',
} as const;

/**
 * The picked fields keep the types they have in PhaseDescription, so a change there reaches these
 * entries too.
 */
type SpecialProgram = Pick<
  PhaseDescription,
  'title' | 'hideProgressBar' | 'portholeAnimationJson' | 'variantProgressBar'
> & {
  /** Text keys. */
  description?: string;
  duration?: string;
};

/**
 * The ampersand belongs to the key: `${TITLES}.CHECKUP` becomes
 * 'WASHING_CMD&CTRL.SPECIAL_PROGRAMS_TITLES.CHECKUP'.
 */
const TITLES = 'WASHING_CMD&CTRL.SPECIAL_PROGRAMS_TITLES';

/**
 * One object serves all seven check-up keys, so an edit here changes each of them.
 */
const checkUp: SpecialProgram = {
  title: `${TITLES}.CHECKUP`,
  description: 'WASHING_CMD&CTRL.SPECIAL_PROGRAMS_DESCRIPTIONS.CHECKUP',
  hideProgressBar: true,
  portholeAnimationJson: 'processing',
};
/**
 * Shared by the three AUTOCLEAN keys. Unlike checkUp, it leaves hideProgressBar unset.
 */
const cleaning: SpecialProgram = {
  title: `${TITLES}.AUTOCLEAN`,
  description: 'WASHING_CMD&CTRL.SPECIAL_PROGRAMS_DESCRIPTIONS.AUTOCLEAN',
  portholeAnimationJson: 'washing',
};

/** What is shown of these programs in place of the phase that they run through. */
export const specialProgramsDescription: Readonly<Record<string, SpecialProgram | undefined>> = {
  [specialProgramKeys.TUMBLING]: {
    title: `${TITLES}.TUMBLING`,
    description: 'WASHING_CMD&CTRL.SPECIAL_PROGRAMS_DESCRIPTIONS.TUMBLING',
    hideProgressBar: true,
    portholeAnimationJson: 'dry',
  },
  [specialProgramKeys.CHECKUP]: checkUp,
  [specialProgramKeys.CHECKUP_LC_WM]: checkUp,
  [specialProgramKeys.CHECKUP_LC_TD]: checkUp,
  [specialProgramKeys.CHECKUP_TD]: checkUp,
  [specialProgramKeys.CHECKUP_TD_KW63]: checkUp,
  [specialProgramKeys.PLOVENDAR_CHECKUP]: checkUp,
  [specialProgramKeys.CHECKUP_DW]: checkUp,
  [specialProgramKeys.AUTOCLEAN]: cleaning,
  [specialProgramKeys.AUTOCLEAN_LC]: cleaning,
  [specialProgramKeys.AUTOCLEAN_SD]: cleaning,
};
