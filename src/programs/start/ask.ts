import type { ButtonRecord } from '@/_shared/design-system/model/ButtonRecord';
import type { PopupStandardProps } from '@/_shared/design-system/model/PopupStandardProps';
import { translate, type TextVariables } from '@/app/core/translate';
import type { Asking } from '@/appliances/start/askInTurn';
import type { NotificationId } from '@/notifications/model/NotificationIds';
import { popupsSlice } from '@/notifications/state/popupsSlice';

interface Question<Answer extends string> extends Pick<PopupStandardProps, 'illustrationName' | 'mediaUrl'> {
  id: NotificationId;
  title: string;
  description: string;
  /** Maps each answer to the text key of its button, the primary one first. At most three. */
  buttons: Record<Answer, string>;
  /** Offers "Don't show this again". The choice is stored under `mark`, or else under the popup's id. */
  canBeHidden?: boolean | { mark?: string; label?: string };
  /** Milliseconds before it shows. */
  after?: number;
}

export const pause = (milliseconds: number) => new Promise((resolve) => setTimeout(resolve, milliseconds));

/** Asks in the standard dialog. "Don't show this again" is stored per person, but not with a "cancel". */
export async function ask<const Answer extends string>(
  { popup, getState, dispatch }: Asking,
  { id, title, description, buttons, canBeHidden = false, after, ...picture }: Question<Answer>,
): Promise<Answer | 'closed' | 'hidden'> {
  const { mark = id, label = 'GLOBALS.GENERAL.DONT_SHOW_THIS_MESSAGE_AGAIN' } =
    typeof canBeHidden === 'object' ? canBeHidden : {};
  if (canBeHidden && popupsSlice.selectors.getPopup(getState(), mark)) return 'hidden';
  if (after) await pause(after);

  let isTicked = false;
  const checkbox = { label: translate(label), onPress: (isSelected: boolean) => void (isTicked = isSelected) };
  const answer = await popup<Answer>((say) => {
    const records: ButtonRecord[] = [];
    for (const given in buttons)
      records.push({ label: translate(buttons[given]), onPress: () => say(given), testID: `answer-${given}` });
    const [primary, secondaryButton, ghostButton] = records;
    return {
      id,
      notificationTypes: 'immersivePopupV2',
      props: {
        ...picture,
        contents: [{ title, description, checkbox: canBeHidden ? checkbox : undefined }],
        primaryButton: primary && { ...primary, variant: 'primaryNeutral' },
        secondaryButton,
        ghostButton,
        onCloseHandler() {},
      },
    };
  });
  const isCancelled = 'cancel' in buttons && (answer === 'cancel' || answer === 'closed');
  if (isTicked && !isCancelled) dispatch(popupsSlice.actions.hidePopup(mark));
  return answer;
}

/** The title and the description under a common text key. */
export const textsAt = (key: string, variables?: TextVariables) => ({
  title: translate(`${key}.TITLE`, variables),
  description: translate(`${key}.DESCRIPTION`, variables),
});
