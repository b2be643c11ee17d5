/*
 * Shows one person of the family with a badge for the owner, a mark for oneself and at most one
 * action. Which action it is depends on who is shown, while the parent's single onPress carries it
 * out.
 */
import { Badges } from '@/_shared/design-system/components/badges/Badges';
import { Item } from '@/_shared/design-system/components/items/Item';
import { translate } from '@/app/core/translate';

interface FamilyMemberItemProps {
  name: string;
  email: string;
  isCurrentUser: boolean;
  isOwner: boolean;
  /**
   * Without it the row has no action, whatever the person's role is.
   */
  onPress?: () => void;
  isVisible?: boolean;
}

/** Somebody who belongs to the family. Everybody can leave, and remove others except the owner. */
export function FamilyMemberItem(props: FamilyMemberItemProps) {
  const { name, email, isCurrentUser, isOwner, onPress, isVisible } = props;
  const leave = {
    iconMonochromeName: 'icon.cross.logout',
    accessibilityLabel: translate('MULTI_ACCOUNT.LEAVE'),
  } as const;
  const remove = {
    iconMonochromeName: 'icon.cross.delete',
    accessibilityLabel: translate('MULTI_ACCOUNT.REMOVE', { user: name }),
  } as const;
  // Being oneself is checked first, so an owner sees leaving on their own row. Another person's
  // row offers removal, except the owner's, which offers nothing.
  const action = isCurrentUser ? leave : isOwner ? undefined : remove;
  return (
    <Item.Info
      isVisible={isVisible}
      title={name}
      description={email === name ? undefined : email}
      feedback={{
        label: isCurrentUser ? translate('MULTI_ACCOUNT.YOU') : undefined,
        badges: isOwner
          ? [<Badges.Standard key="owner" type="extended" label={translate('MULTI_ACCOUNT.OWNER')} />]
          : undefined,
      }}
      trailingAction={action && onPress && { ...action, onPress }}
      testID={`member-${email}`}
    />
  );
}

// Set on the function itself, so it can be read from an element's type before the element is
// rendered.
FamilyMemberItem.isItemInfoComponent = true;
