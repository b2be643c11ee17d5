import type { IllustrationName } from '@/media/icons/model/illustrations';
import type { SharingRefusal } from './sharingRefusals';

/** What the page of an invitation says when it can't be answered. texts: MULTI_ACCOUNT.PROBLEM.* */
const problems: Partial<Record<SharingRefusal, IllustrationName>> = {
  INVITATION_NOT_FOUND: 'SEARCH',
  INVITATION_EXPIRED: 'NO_NOTIFICATIONS',
  INVITATION_USED: 'ERROR',
  INVITATION_NOT_FOR_YOU: 'ERROR',
  ALREADY_IN_FAMILY: 'DANGER',
};

/** Undefined for errors that don't concern the invitation itself: the request can be repeated. */
export function invitationProblem(code: string) {
  const illustrationName = Object.hasOwn(problems, code) ? problems[code as SharingRefusal] : undefined;
  return (
    illustrationName && {
      illustrationName,
      title: `MULTI_ACCOUNT.PROBLEM.${code}_TITLE`,
      description: `MULTI_ACCOUNT.PROBLEM.${code}_DESCRIPTION`,
    }
  );
}
