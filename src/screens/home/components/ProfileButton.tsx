import { Avatar } from '@/_shared/design-system/components/badges/Avatar';
import { useMonogram } from '@/account/profile/useMonogram';
import { useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { translate } from '@/app/core/translate';
import { demoSlice } from '@/appliances/state/demoSlice';
import { NotificationIds } from '@/notifications/model/NotificationIds';
import { useNotification } from '@/notifications/useNotification';

interface ProfileButtonProps {
  onPress?: () => void;
  testID?: string;
}

/** Opens the person's profile. Not shown in the demo. */
export function ProfileButton({ onPress, testID = 'user-profile-button' }: ProfileButtonProps) {
  const { letter, backgroundColorKey } = useMonogram();
  const isDemoMode = useAppSelector(demoSlice.selectors.getIsDemoMode);
  const { toastMessageV2 } = useNotification();
  if (!letter) return null;

  const press = () => {
    if (isDemoMode) {
      return toastMessageV2(NotificationIds.GENERAL.FEATURE_NOT_AVAILABLE, {
        text: translate('GLOBALS.GENERAL.FEATURE_NOT_AVAILABLE'),
        icon: { name: 'icon.cross.info' },
      });
    }
    if (onPress) return onPress();
    NavigationService.navigate(Screen.Profile);
  };
  return (
    <Avatar
      type="monogram"
      size="md"
      letter={letter}
      backgroundColorKey={backgroundColorKey}
      onPress={press}
      accessibilityLabel={translate('PROFILE.TITLE')}
      testID={testID}
    />
  );
}
ProfileButton.displayName = 'ProfileButton';
