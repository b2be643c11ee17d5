/*
 * Puts the family page together from what its hooks supply: the people and requests, the
 * availability, and the actions on them. A closed feature shows as an empty state. Otherwise the
 * page holds either the request that the person is waiting on or the members with the requests to
 * answer, never both. The same values decide whether inviting and joining are offered, and the
 * rows at the end lead on to the appliance owners and the help.
 */
import { useState } from 'react';
import { ExplainedPage } from '@/_shared/blocks/explained-page/ExplainedPage';
import { Item } from '@/_shared/design-system/components/items/Item';
import { List } from '@/_shared/design-system/components/items/List';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { rowTo } from '@/app/frame/navigation/rowTo';
import { AwaitedFamily } from './components/AwaitedFamily';
import { MembersRequestsTab } from './components/MembersRequestsTab';
import { useAnswerRequest } from './useAnswerRequest';
import { useAvailability } from './useAvailability';
import { useFamily } from './useFamily';
import { useMemberPress } from './useMemberPress';

const { navigate } = NavigationService;

/** Who shares the home: members, those who want to be, and the ways in and out. */
export function FamilySharingScreen() {
  const { sharing, status, reload, members, requests, ownRequest } = useFamily();
  // Outranks the loading status: when closed, the page shows its empty state even if the family is
  // still loading or has failed to load.
  const { isClosed } = useAvailability(sharing);
  const pressMember = useMemberPress(members.length);
  const { answer, isAnswering } = useAnswerRequest();
  // Separate from the status, so that only pulling down shows the refresh indicator. A retry calls
  // reload directly and leaves this alone.
  const [isRefreshing, setIsRefreshing] = useState(false);

  const refresh = async () => {
    setIsRefreshing(true);
    await reload();
    setIsRefreshing(false);
  };

  // Offers joining another family only to someone without company. One member and no request count
  // as alone. One member and one request don't, as somebody is already waiting to come in.
  const isAlone = members.length === 1 && requests.length === 0;
  // Needs all four: no status such as loading or failed, an open feature, no request of one's own
  // and no ban on invitations. Only an explicit false is a ban, so a missing setting still allows
  // inviting. Without this the button for joining is gone too, as both are in the same set.
  const canInvite = !status && !isClosed && !ownRequest && sharing?.invitation !== false;
  return (
    <ExplainedPage
      title={translate('MULTI_ACCOUNT.TITLE')}
      subtitle={translate('MULTI_ACCOUNT.SUBTITLE')}
      information={{
        title: translate('MULTI_ACCOUNT.HOW_SHARING_FAMILY_WORKS'),
        description: translate('MULTI_ACCOUNT.WELCOME_MESSAGE_DESCRIPTION'),
      }}
      status={isClosed ? 'empty' : status}
      emptyState={{
        illustrationName: 'DANGER',
        title: translate('MULTI_ACCOUNT.FUNCTIONALITY_NOT_AVAILABLE_MODAL_TITLE'),
        description: translate('MULTI_ACCOUNT.FUNCTIONALITY_NOT_AVAILABLE_MODAL_DESCRIPTION'),
      }}
      onRetry={() => void reload()}
      onRefresh={() => void refresh()}
      isRefreshing={isRefreshing}
      buttons={
        canInvite
          ? {
              buttonPrimary: {
                variant: 'primaryBrand',
                label: translate('MULTI_ACCOUNT.INVITE'),
                onPress: () => navigate('ShareLinkFamilySharing'),
                testID: 'invite',
              },
              buttonGhost: isAlone
                ? {
                    label: translate('MULTI_ACCOUNT.JOIN'),
                    onPress: () => navigate('ScanQrFamilySharing'),
                    testID: 'scan-invitation',
                  }
                : undefined,
            }
          : undefined
      }
    >
      {ownRequest ? (
        <AwaitedFamily request={ownRequest} />
      ) : (
        <MembersRequestsTab
          members={members}
          requests={requests}
          onMemberPress={pressMember}
          onAnswer={(person, isAccepted) => void answer(person, isAccepted)}
          isAnswering={isAnswering}
        />
      )}
      <List.Item>
        <Item.Semantic
          {...rowTo('MULTI_ACCOUNT.OWNERS_TITLE', 'icon.common.home', 'ApplianceOwnerList')}
          testID="appliance-owners"
        />
        <Item.Semantic {...rowTo('MULTI_ACCOUNT.HOW_TO_TITLE', 'icon.cross.help', 'FaqAndHowToFamilySharing')} />
      </List.Item>
    </ExplainedPage>
  );
}
