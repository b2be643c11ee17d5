/*
 * Checks the family rules in model/ by calling them with plain data and comparing what they
 * return. One group serves most tests and is seen through the eyes of different people, since the
 * rows and actions depend on who is signed in. Further tables cover the owner of an appliance and
 * the text of a scanned code. The last block compares translated texts, for which the English ones
 * are loaded before the first test.
 */
import { beforeAll, describe, expect, test } from 'vitest';
import { addTexts, translate } from '@/app/core/translate';
import texts from '@/generated/texts/app.en.json';
import type { SharingGroup } from '../model/SharingGroup';
import { getApplianceOwnerInfo } from './model/getApplianceOwnerInfo';
import { memberRows, ownRequest, requestRows, rowAction } from './model/familyRows';
import { invitationLink, readInvitation } from './model/invitationLink';
import { invitationProblem } from './model/invitationProblems';
import { outcomeToasts } from './model/outcomeToasts';
import { SharingRefusal } from './model/sharingRefusals';

beforeAll(() => addTexts(texts));

/**
 * An owner, two other members and one person still waiting. The second has no name, so rows have
 * to fall back to the email address.
 */
const group: SharingGroup = {
  id: 'g',
  users: [
    { id: 'a', email: 'ann@x', name: 'Ann', status: 'MEMBER', isOwner: true, userGroupId: '1' },
    { id: 'b', email: 'ben@x', status: 'MEMBER', isOwner: false, userGroupId: '2' },
    { id: 'c', email: 'cem@x', name: 'Cem', status: 'MEMBER', isOwner: false, userGroupId: '3' },
    { id: 'd', email: 'dan@x', name: 'Dan', status: 'PENDING', isOwner: false, userGroupId: '4' },
  ],
};

/**
 * With no identity given, ownRecord can match by email address only.
 */
const me = (email: string, cognitoIdentityId: string | null = null) => ({ email, cognitoIdentityId });

test.each([
  [me('Ann@X'), ['chooseOwner', 'remove', 'remove']],
  [me('ben@x'), ['ownerStays', 'leave', 'remove']],
  // The identity decides: an address may have been changed.
  [me('ann@x', 'c'), ['ownerStays', 'remove', 'leave']],
])('what %o can do with each member', (person, actions) => {
  // The waiting person gets no row, so rows.length is 3 and an owner has to choose a successor
  // before leaving.
  const rows = memberRows(group, person);
  expect(rows.map((row) => rowAction(row, rows.length))).toEqual(actions);
});

test('an owner without other members can leave directly', () => {
  const rows = memberRows({ id: 'g', users: group.users.slice(0, 1) }, me('ann@x'));
  expect(rows.map((row) => rowAction(row, 1))).toEqual(['leave']);
});

test('a person with a pending request is not a member yet', () => {
  expect(memberRows(group, me('dan@x')).map(({ name }) => name)).toEqual(['Ann', 'ben@x', 'Cem']);
  expect(ownRequest(group, me('dan@x'))).toEqual({ userGroupId: '4', ownerName: 'Ann' });
  // Only the waiting person is left, so no owner is found and the name comes from the translated
  // general text.
  const alone = { id: 'g', users: group.users.slice(-1) };
  expect(ownRequest(alone, me('dan@x'))).toEqual({ userGroupId: '4', ownerName: 'The owner of the family' });
  expect(ownRequest(group, me('ann@x'))).toBeUndefined();
  // Neither a missing group nor one without a users list may throw.
  expect([memberRows(null, me('x')), requestRows({ id: 'g' } as SharingGroup, me('x'))]).toEqual([[], []]);
});

test('only the owner decides on people who want to join, whoever gets to know of them', () => {
  const waiting = [{ userGroupId: '4', name: 'Dan', email: 'dan@x' }];
  const shown = [me('Ann@x'), me('ben@x'), me('dan@x'), undefined].map((person) => requestRows(group, person));
  expect(shown).toEqual([waiting, [], [], []]);
});

// The prefix "user#" is optional: "user#b" and "b" both look up the id "b".
test.each([
  ['user#b', group, 'ben@x'],
  ['b', group, 'ben@x'],
  ['user#z', group, undefined],
  [undefined, group, undefined],
  ['user#b', null, undefined],
])('the owner of an appliance filed under %s', (PK, family, email) => {
  expect(getApplianceOwnerInfo({ PK }, family)?.email).toBe(email);
});

const code = '6a54afd2-7ca4-4333-a707-95d4e8db85d3';
test.each([
  [invitationLink(code), { code }],
  [`  ${invitationLink(code)}&utm=mail `, { code }],
  [invitationLink(''), 'damaged'],
  [invitationLink(code).slice(0, -code.length + 2), 'damaged'],
  [invitationLink('../../commands'), 'damaged'],
  ['https://shop.example/?invitation=1234', 'foreign'],
  ['WIFI:S:Home;T:WPA;P:secret;;', 'foreign'],
  ['', 'foreign'],
])('a QR code that says "%s"', (text, read) => {
  expect(readInvitation(text)).toEqual(read);
});

describe('in words', () => {
  test('each toast about a person names them', () => {
    for (const { textKey, variable } of Object.values(outcomeToasts)) {
      const text = translate(textKey, variable && { [variable]: 'Ann' });
      // A text without a variable mustn't contain the name, and one with a variable must, which
      // also catches a wrong capital in "user" or "User".
      expect(text.includes('Ann'), text).toBe(variable !== undefined);
    }
  });

  test('everything that is wrong with an invitation has its own explanation', () => {
    // Of the eight refusals, the three that invitationProblem doesn't know give undefined and are
    // dropped here. Five different titles must remain, so two refusals with the same title would
    // fail the test.
    const told = Object.values(SharingRefusal).flatMap((refusal) => invitationProblem(refusal) ?? []);
    expect(new Set(told.map(({ title }) => translate(title))).size).toBe(5);
    expect(invitationProblem('FAILED')).toBeUndefined();
  });
});
