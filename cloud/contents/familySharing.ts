/*
 * Supplies the two articles about sharing a household, one on setting the group up and one on
 * leaving it, as the records of a single content type.
 */
import { served, type Contents } from '../api/Contents';

/**
 * Newest first, like the other articles. Both set contentType to undefined explicitly, and a field
 * with that value disappears when the record is written as JSON.
 */
export const contents: Contents = {
  'family-sharing': served([
    {
      id: 401,
      day: '2026-10-21',
      topics: ['Family'],
      picture: 'article-family',
      more: { contentType: undefined },
      title: 'One home, everybody’s phone',
      description: 'Set up the household in an evening.',
      body: `Each person needs an account of their own. Nobody has to share a password.

1. Open **Family sharing** and create an invitation.
2. Send the link, or let the other person scan its code.
3. Accept their request when it comes.

From then on they see the family's appliances on their own home screen.`,
    },
    {
      id: 402,
      day: '2026-07-15',
      topics: ['Family'],
      picture: 'article-moving',
      more: { contentType: undefined },
      title: 'When somebody moves out',
      description: 'Leave the group, or hand it over first.',
      body: `A member leaves with the button beside their own name, or is removed by the owner.

If it's the **owner** who moves out, the app first asks who is to take the group over. The others needn't be invited again.`,
    },
  ]),
};
