/*
 * Lists the members who aren't owners as choices and, on confirmation, removes the current owner
 * with the chosen person named as successor. The choice is kept as an id, and the person behind it
 * is looked up in the current members on each render. From the same members it is derived whether
 * there is anything to choose at all.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { Box } from '@/_shared/design-system/components/Box';
import { Item } from '@/_shared/design-system/components/items/Item';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { translate } from '@/app/core/translate';
import { useFamily } from './useFamily';
import { useRemoval } from './useRemoval';

/**
 * An owner who leaves has to choose the next owner. The members are loaded again, since somebody may just have left.
 */
export function OwnerChoiceScreen() {
  const { members, status, reload } = useFamily();
  const { remove, isRemoving } = useRemoval();
  const { isFocused } = useNavigation();
  // A userGroupId and not the member itself, so it can outlive a reload in which that member
  // disappears.
  const [chosen, setChosen] = useState<string>();
  const me = members.find(({ isCurrentUser, isOwner }) => isCurrentUser && isOwner);
  const others = members.filter(({ isOwner }) => !isOwner);
  // A status from useFamily goes first, so emptiness is claimed only without one. An owner who is
  // alone in the family has no others and gets the empty page, as does somebody who isn't the
  // owner.
  const isEmpty = !status && !(me && others.length > 0);
  // Undefined before a choice and also when the chosen member has gone since, which disables the
  // button again.
  const next = others.find(({ userGroupId }) => userGroupId === chosen);

  const leave = async () => {
    // The focus is checked after the removal has been awaited, so somebody who has gone to another
    // page meanwhile isn't pulled away from it.
    if (me && next && (await remove({ ...me, newOwnerId: next.userGroupId })) && isFocused())
      NavigationService.navigate(Screen.FamilySharing);
  };
  return (
    <PageFrame
      title={translate('MULTI_ACCOUNT.OWNER_CHOICE_TITLE')}
      subtitle={[
        translate('MULTI_ACCOUNT.OWNER_CHOICE_SUBTITLE'),
        translate('MULTI_ACCOUNT.LEAVE_THE_GROUP_MODAL_DESCRIPTION'),
      ].join(' ')}
      status={isEmpty ? 'empty' : status}
      emptyState={{
        illustrationName: 'SEARCH',
        title: translate('MULTI_ACCOUNT.NO_CHOICE_TITLE'),
        description: translate('MULTI_ACCOUNT.NO_CHOICE_DESCRIPTION'),
      }}
      onRetry={() => void reload()}
      buttons={
        isEmpty
          ? undefined
          : {
              buttonPrimary: {
                variant: 'dangerPrimary',
                label: translate('MULTI_ACCOUNT.HAND_OVER'),
                isDisabled: !next,
                isLoading: isRemoving,
                onPress: () => void leave(),
                testID: 'hand-over',
              },
            }
      }
    >
      <Box accessibilityRole="radiogroup" gap={8}>
        {others.map(({ userGroupId, name, email }) => (
          <Item.Select
            key={userGroupId}
            title={name}
            description={email === name ? undefined : email}
            isSelected={userGroupId === chosen}
            onPress={() => setChosen(userGroupId)}
          />
        ))}
      </Box>
    </PageFrame>
  );
}
