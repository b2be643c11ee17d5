/*
 * Chooses the texts of the cards and popups that lead a person through the taste survey and the
 * first bottle. The functions return translation keys and not finished texts, so whoever renders
 * them has to translate.
 */
import { BehavioralTutorialId } from '../../model/wineEnums';

/** Keys. */
interface PopupTexts {
  title: string;
  description: string;
  primaryButtonText: string;
  /**
   * Set just for the first bottle popup, which can be put off. The other popups have a single
   * button.
   */
  secondaryButtonText?: string;
}

/**
 * Shared by the card and the popup, so that both name the same step alike.
 */
const ADD_WINE = 'WC.BLOG.BEHAVIORAL_ADD_WINE_TUTORIAL_BUTTON';

/** The card that invites to tell one's taste, or to add a first wine. */
export const getBehavioralTutorialData = (isProfiling: boolean) =>
  isProfiling
    ? {
        title: 'WC.BLOG.BEHAVIORAL_PROFILING_TUTORIAL_DESCRIPTION',
        buttonText: 'WC.BLOG.BEHAVIORAL_PROFILING_TUTORIAL_BUTTON',
        id: BehavioralTutorialId.PROFILATION,
      }
    : {
        title: 'WC.BLOG.BEHAVIORAL_ADD_WINE_TUTORIAL_DESCRIPTION',
        buttonText: ADD_WINE,
        id: BehavioralTutorialId.ADD_WINE_TUTORIAL,
      };

/**
 * A completed survey gets a confirmation; otherwise the popup asks for a first bottle.
 */
export const getPopupData = (isProfilingCompleted: boolean): PopupTexts =>
  isProfilingCompleted
    ? {
        title: 'WC.BLOG.PROFILING_COMPLETED_POPUP_TITLE',
        description: 'WC.BLOG.PROFILING_COMPLETED_POPUP_DESCRIPTION',
        primaryButtonText: 'GLOBALS.GENERAL.CONTINUE',
      }
    : {
        title: 'WC.BLOG.ADD_FIRST_BOTTLE_POPUP_TITLE',
        description: 'WC.BLOG.ADD_FIRST_BOTTLE_POPUP_DESCRIPTION',
        primaryButtonText: ADD_WINE,
        secondaryButtonText: 'GLOBALS.GENERAL.ILL_DO_IT_LATER',
      };

/**
 * Has the same shape as the other popup data, with one button to dismiss it.
 */
export const getPopupErrorData = (): PopupTexts => ({
  title: 'WC.BLOG.ERROR_POPUP_TITLE',
  description: 'WC.BLOG.ERROR_POPUP_DESCRIPTION',
  primaryButtonText: 'GLOBALS.GENERAL.GOT_IT_2',
});
