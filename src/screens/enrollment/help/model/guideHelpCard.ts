/*
 * Turns a type of failure and its circumstances into the card of a help page: texts, steps or
 * hints, and a button. A table maps each type to a builder. The builders combine the cloud's
 * tutorial, a shared retry button and locally worded hints, and fields spread later replace
 * earlier ones.
 */
import { translate } from '@/app/core/translate';
import { GuideHelpType } from '@/app/frame/headers/model/enrollmentHelp';
import { isInverter } from '@/appliances/model/ApplianceType';
import type { HelpStep, HelpTutorial } from '@/services/model/records/supportRecords';
import {
  descriptionsFirstCard,
  descriptionsSecondCard,
  getRightCardTitle,
  pageSubtitle,
  pageTitle,
} from './errorInformation';

export interface GuideHelpCard {
  title?: string;
  description?: string;
  /** The steps of the cloud's guide. */
  steps?: readonly HelpStep[];
  /** Used if there is no guide: text keys of titles and lines. */
  hints?: readonly { title?: string; items: readonly { text: string }[] }[];
  /**
   * Only the fallback for a Wi-Fi failure sets it, as `getRightCardTitle` returns just two titles
   * otherwise.
   */
  assistanceTitle?: string;
  btnTitle?: string;
  btnAction?: 'retry' | 'pairAgain' | 'home';
}

export interface Circumstances {
  /** The error was caused by what the person has entered. */
  isUserError?: boolean;
  isWifi?: boolean;
  isAlternative?: boolean;
  /** The appliance may still be installing an update. */
  mayBeInstalling?: boolean;
  /** An appliance that has been added before, and has to be woken up for each attempt. */
  needsPairing?: boolean;
  tutorial?: HelpTutorial;
  applianceTypeName?: string;
  ownerEmail?: string;
}

const TRY_AGAIN = 'GLOBALS.GENERAL.TRY_AGAIN';

/**
 * Without a tutorial all three fields are undefined. Steps that aren't an array are dropped, so a
 * page can rely on a list or nothing.
 */
const fromTutorial = ({ tutorial }: Circumstances): GuideHelpCard => ({
  title: tutorial?.title,
  description: tutorial?.description && translate(tutorial.description),
  steps: Array.isArray(tutorial?.steps) ? tutorial.steps : undefined,
});

/**
 * Pairing again needs both flags. A user error on an appliance that needs no pairing gets the
 * plain retry.
 */
const retryOf = ({ isUserError, needsPairing }: Circumstances): GuideHelpCard => ({
  btnTitle: TRY_AGAIN,
  btnAction: isUserError && needsPairing ? 'pairAgain' : 'retry',
});

function fallback(known: Circumstances): GuideHelpCard {
  // Missing flags count as false. With none set, the first card lists errors 1, 2 and 3, and the
  // second one 4 and 5.
  const { isWifi = false, isAlternative = false, mayBeInstalling = false } = known;
  const [first, second, assistanceTitle] = getRightCardTitle(isWifi);
  const hints = [
    { title: first, items: descriptionsFirstCard(isWifi, isAlternative, mayBeInstalling) },
    { title: second, items: descriptionsSecondCard(isWifi, isAlternative, mayBeInstalling) },
  ];
  return { title: pageTitle(isWifi), description: pageSubtitle(isWifi), hints, assistanceTitle, ...retryOf(known) };
}

function alreadyEnrolled(known: Circumstances): GuideHelpCard {
  const { applianceTypeName, ownerEmail, isUserError } = known;
  const guide = fromTutorial(known);
  const owner = ownerEmail && translate('ENROLLMENT_COMMON.FAILURE.OWNER', { ownerEmail });
  // The description of the guide is replaced, not the rest. An inverter gets a generic text
  // without the owner; for others the guide's text and the owner are joined, and a missing part
  // leaves no stray space.
  return {
    ...guide,
    description: isInverter(applianceTypeName)
      ? translate('ENROLLMENT_COMMON.APPLIANCE_CONNECTION_STATUS_ERROR_USER.GENERIC')
      : [guide.description, owner].filter(Boolean).join(' '),
    btnTitle: isUserError
      ? 'ENROLLMENT_COMMON.APPLIANCE_CONNECTION_STATUS_ERROR_USER.BUTTON'
      : 'GLOBALS.GENERAL.BACK_TO_HOMEPAGE',
    btnAction: 'home',
  };
}

const cards: Record<GuideHelpType, (known: Circumstances) => GuideHelpCard> = {
  [GuideHelpType.FALLBACK]: fallback,
  [GuideHelpType.HELP_TUTORIAL_ENROLL_FAILED]: (known) => ({ ...fromTutorial(known), ...retryOf(known) }),
  // The circumstances are left out on purpose of the button: with `{}` it is 'retry' even if the
  // known flags would lead to 'pairAgain'.
  [GuideHelpType.HELP_TUTORIAL_ENROLL_INSERT_SERIAL]: (known) => ({ ...fromTutorial(known), ...retryOf({}) }),
  [GuideHelpType.HELP_TUTORIAL_APP_ALREADY_ENROLLED]: alreadyEnrolled,
  // Unless it's a user error, the card has only a description, with no title, steps or button.
  [GuideHelpType.APPLIANCE_NOT_CONNECTED]: (known) =>
    known.isUserError
      ? fallback(known)
      : { description: translate('GLOBALS.APPLIANCE_STATUS.NOT_CONNECTED_TROUBLESHOOTING') },
};

/** An unknown type, which a link may contain, gets the fallback. */
export const guideHelpCard = (errorType: GuideHelpType, known: Circumstances) =>
  (Object.hasOwn(cards, errorType) ? cards[errorType] : fallback)(known);
