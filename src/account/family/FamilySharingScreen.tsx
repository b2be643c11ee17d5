import { useEffect, useState } from 'react';
import { Item } from '@/_shared/design-system/components/items/Item';
import { List } from '@/_shared/design-system/components/items/List';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { NavigationService } from '@/app/core/NavigationService';
import { CoreScreen, Screen } from '@/app/core/Screen';
import { translate } from '@/app/core/translate';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { NotificationIds } from '@/notifications/model/NotificationIds';
import { useNotification } from '@/notifications/useNotification';
import { AccountRoute } from '../model/accountRoutes';
import { AwaitedFamily } from './components/AwaitedFamily';
import { DrawerInfoFamilySharing } from './components/DrawerInfoFamilySharing';
import { MembersRequestsTab } from './components/MembersRequestsTab';
import { rowAction, type MemberRow } from './model/familyRows';
import { useAnswerRequest } from './useAnswerRequest';
import { useFamily } from './useFamily';
import { useRemoval } from './useRemoval';

const ids = NotificationIds.MULTIACCOUNT_ID;
const { navigate } = NavigationService;

/** Who shares the home: members, those who want to be, and the ways in and out. */
export function FamilySharingScreen() {
  const { showPopup, fromDeepLink } = useKuvRoute<{ showPopup: boolean; fromDeepLink: boolean }>().params;
  const { sharing, status, reload, members, requests, awaited } = useFamily();
  const notification = useNotification();
  const { remove } = useRemoval();
  const { answer, isAnswering } = useAnswerRequest();
  const [isInfoOpen, setIsInfoOpen] = useState(false);
  const [isRefreshing, setIsRefreshing] = useState(false);

  const isMissing = sharing === null || sharing?.groupExperience === false;
  const isClosed = !fromDeepLink && (!!showPopup || isMissing);
  const isWithoutInvitations = !fromDeepLink && !isClosed && !!sharing?.id && sharing.invitation === false;

  useEffect(() => {
    const toHome = () => {
      notification.closeNotificationsByTypeId(ids.FUNCTIONALITY_NOT_AVAILABLE_POPUP);
      navigate(CoreScreen.MyAppliances);
    };
    if (isClosed) {
      notification.immersivePopupV2(ids.FUNCTIONALITY_NOT_AVAILABLE_POPUP, {
        illustrationName: 'DANGER',
        contents: [
          {
            title: translate('MULTI_ACCOUNT.FUNCTIONALITY_NOT_AVAILABLE_MODAL_TITLE'),
            description: translate('MULTI_ACCOUNT.FUNCTIONALITY_NOT_AVAILABLE_MODAL_DESCRIPTION'),
          },
        ],
        primaryButton: {
          variant: 'primaryNeutral',
          label: translate('GLOBALS.GENERAL.GOT_IT_2'),
          onPress: toHome,
        },
        onCloseHandler: toHome,
      });
    } else if (isWithoutInvitations) {
      notification.toastMessageV2(NotificationIds.GENERAL_ID.FUNCTIONALITY_NOT_AVAILABLE_TOAST, {
        text: translate('MULTI_ACCOUNT.FUNCTIONALITY_NOT_AVAILABLE_TOAST'),
        icon: { name: 'icon.cross.info' },
      });
    }
    // Once for each answer, not for each notice that comes or goes.
    // oxlint-disable-next-line react-hooks/exhaustive-deps
  }, [isClosed, isWithoutInvitations]);

  const ask = (member: MemberRow, texts: { title: string; description: string }) => {
    const close = () => notification.closeNotificationsByTypeId(ids.REMOVE_USER_FROM_GROUP);
    notification.immersivePopupV2(ids.REMOVE_USER_FROM_GROUP, {
      contents: [texts],
      primaryButton: {
        variant: 'dangerPrimary',
        label: translate('MULTI_ACCOUNT.INVITATION_REQUEST_MODAL_CONFIRM'),
        onPress() {
          close();
          void remove(member);
        },
      },
      secondaryButton: { label: translate('MULTI_ACCOUNT.INVITATION_REQUEST_MODAL_CANCEL'), onPress: close },
      onCloseHandler: close,
    });
  };

  const press = (member: MemberRow) => {
    const { name } = member;
    switch (rowAction(member, members.length)) {
      case 'chooseOwner':
        return navigate(Screen.OwnerChoice);
      case 'leave':
        return ask(member, {
          title: translate('MULTI_ACCOUNT.LEAVE_THE_GROUP_MODAL_TITLE', { name }),
          description: translate('MULTI_ACCOUNT.LEAVE_THE_GROUP_MODAL_DESCRIPTION'),
        });
      case 'remove':
        return ask(member, {
          title: translate('MULTI_ACCOUNT.ARE_YOU_SURE_TO_REMOVE_MODAL_TITLE', { user: name }),
          description: translate('MULTI_ACCOUNT.ARE_YOU_SURE_TO_REMOVE_MODAL_DESCRIPTION', { user: name }),
        });
      case 'ownerStays':
        return notification.toastMessageV2(ids.MEMBER_REMOVE_OWNER, {
          text: translate('MULTI_ACCOUNT.OWNER_CANNOT_BE_REMOVED'),
          icon: { name: 'icon.cross.info' },
        });
    }
  };

  const refresh = async () => {
    setIsRefreshing(true);
    await reload();
    setIsRefreshing(false);
  };

  const isAlone = members.length === 1 && requests.length === 0;
  const canInvite = !status && !isClosed && !awaited && sharing?.invitation !== false;
  return (
    <PageFrame
      title={translate('MULTI_ACCOUNT.TITLE')}
      subtitle={translate('MULTI_ACCOUNT.SUBTITLE')}
      action={{
        iconMonochromeName: 'icon.cross.help',
        accessibilityLabel: translate('MULTI_ACCOUNT.HOW_SHARING_FAMILY_WORKS'),
        onPress: () => setIsInfoOpen(true),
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
                onPress: () => navigate(AccountRoute.ShareLinkFamilySharing),
                testID: 'invite',
              },
              buttonGhost: isAlone
                ? {
                    label: translate('MULTI_ACCOUNT.JOIN'),
                    onPress: () => navigate(AccountRoute.ScanQrFamilySharing),
                    testID: 'scan-invitation',
                  }
                : undefined,
            }
          : undefined
      }
    >
      {awaited ? (
        <AwaitedFamily owner={awaited} />
      ) : (
        <MembersRequestsTab
          members={members}
          requests={requests}
          onMemberPress={press}
          onAnswer={(person, isAccepted) => void answer(person, isAccepted)}
          isAnswering={isAnswering}
        />
      )}
      <List.Item>
        <Item.Semantic
          title={translate('MULTI_ACCOUNT.OWNERS_TITLE')}
          leadingIcon={{ iconMonochromeName: 'icon.common.home' }}
          interactionType="navigation"
          onPress={() => navigate(AccountRoute.ApplianceOwnerList)}
          testID="appliance-owners"
        />
        <Item.Semantic
          title={translate('MULTI_ACCOUNT.HOW_TO_TITLE')}
          leadingIcon={{ iconMonochromeName: 'icon.cross.help' }}
          interactionType="navigation"
          onPress={() => navigate(AccountRoute.FaqAndHowToFamilySharing)}
        />
      </List.Item>
      <DrawerInfoFamilySharing visible={isInfoOpen} closeAction={() => setIsInfoOpen(false)} />
    </PageFrame>
  );
}
