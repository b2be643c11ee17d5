import { FamilyNotice } from '@/account/family/model/familyNotices';
import type { Notice } from '@/notifications/model/Notice';

const toFamily = { confirmLabel: 'See the family', confirmAction: { type: 'IN_APP_SCREEN', screen: 'FamilySharing' } };

/** What the others read when a family changes. `name` is that of whom it's about. */
export const familyNews: { [Type in FamilyNotice]?: (name: string) => Partial<Notice> } = {
  [FamilyNotice.NEW_ACCESS_REQUEST]: (name) => ({
    title: `${name} wants to join your family`,
    message: 'Once you accept, you share all your appliances.',
    ...toFamily,
  }),
  [FamilyNotice.ACCESS_REQUEST_DECLINED]: () => ({
    title: "Your request wasn't accepted",
    message: 'Your own appliances stay as they are.',
  }),
  [FamilyNotice.NEW_USER_JOINED]: (name) => ({
    title: `${name} has joined the family`,
    message: "You now see each other's appliances.",
  }),
  [FamilyNotice.NEW_OWNER]: (name) => ({
    title: `${name} now looks after the family`,
    message: 'The former owner has left, with their appliances.',
    ...toFamily,
  }),
  [FamilyNotice.GROUP_CHANGE]: () => ({
    title: 'Your family has changed',
    message: 'Your home shows the appliances that you can use now.',
  }),
};
