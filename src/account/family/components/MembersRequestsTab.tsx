/*
 * Switches between the family's members and the requests to join it. The rows and all actions come
 * from the parent, and just the chosen tab is kept here. As long as nobody has pressed a tab, the
 * requests decide which one is seen.
 */
import { useState } from 'react';
import { Box } from '@/_shared/design-system/components/Box';
import { List } from '@/_shared/design-system/components/items/List';
import { TabBar } from '@/_shared/design-system/components/navigation/TabBar';
import { EmptyState } from '@/_shared/design-system/components/page/EmptyState';
import { Shield } from '@/_shared/design-system/components/taps/Shield';
import { translate } from '@/app/core/translate';
import type { FamilyPerson, MemberRow } from '../model/familyRows';
import { FamilyMemberItem } from './FamilyMemberItem';
import { FamilyRequestCard } from './FamilyRequestCard';

interface MembersRequestsTabProps {
  members: readonly MemberRow[];
  requests: readonly FamilyPerson[];
  /**
   * Only handed on for members with a userGroupId; the others are listed without an action.
   */
  onMemberPress: (member: MemberRow) => void;
  /**
   * True accepts the person and false denies them.
   */
  onAnswer: (person: FamilyPerson, isAccepted: boolean) => void;
  /**
   * One flag for the whole list, so answering one request disables the buttons of the others too.
   */
  isAnswering: boolean;
}

/** Who belongs to the family, and who wants to. A request that waits is shown first. */
export function MembersRequestsTab(props: MembersRequestsTabProps) {
  const { members, requests, onMemberPress, onAnswer, isAnswering } = props;
  // Undefined until a tab is pressed. From then on that choice stays, whatever happens to the
  // requests.
  const [chosen, setChosen] = useState<'members' | 'requests'>();
  // With 2 requests and no choice the requests are open; once both are answered the page turns to
  // the members by itself. After a press on the requests tab it would stay there and show the
  // empty state.
  const selected = chosen ?? (requests.length > 0 ? 'requests' : 'members');
  const count = requests.length;
  // Whether the person using the app owns the family, not whether the family has an owner. It only
  // changes the text shown when there are no requests.
  const isOwner = members.some((member) => member.isCurrentUser && member.isOwner);
  return (
    <Box gap={16}>
      <TabBar
        selected={selected}
        onSelect={setChosen}
        tabs={[
          { id: 'members', label: translate('MULTI_ACCOUNT.MEMBERS') },
          {
            id: 'requests',
            label:
              count > 0 ? translate('MULTI_ACCOUNT.REQUESTS_COUNT', { count }) : translate('MULTI_ACCOUNT.REQUESTS'),
          },
        ]}
      />
      {selected === 'members' && (
        <List.Item>
          {members.map((member) => (
            <FamilyMemberItem
              key={member.userGroupId}
              {...member}
              onPress={member.userGroupId ? () => onMemberPress(member) : undefined}
            />
          ))}
        </List.Item>
      )}
      {selected === 'requests' &&
        requests.map((person) => (
          <FamilyRequestCard
            key={person.userGroupId}
            name={person.name}
            email={person.email}
            isAnswering={isAnswering}
            onConfirmPress={() => onAnswer(person, true)}
            onCancelPress={() => onAnswer(person, false)}
          />
        ))}
      {selected === 'requests' && count === 0 && (
        <EmptyState
          illustrationName="MAIL"
          title={translate('MULTI_ACCOUNT.NO_REQUESTS_TITLE')}
          description={translate(
            isOwner ? 'MULTI_ACCOUNT.NO_REQUESTS_DESCRIPTION' : 'MULTI_ACCOUNT.REQUESTS_ARE_THE_OWNERS',
          )}
        />
      )}
      {/* An answered request leaves the list, and somebody else's comes under the finger. */}
      <Shield key={requests.map(({ userGroupId }) => userGroupId).join()} />
    </Box>
  );
}
