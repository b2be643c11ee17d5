import { Avatar } from '@/_shared/design-system/components/badges/Avatar';
import { useMonogram } from '@/account/profile/useMonogram';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { translate } from '@/app/core/translate';
import { demoSlice } from '@/appliances/state/demoSlice';

interface ProfileButtonProps {
  onPress?: () => void;
  testID?: string;
}

/** Opens the person's profile. The demo has none, and says so. */
export function ProfileButton({ onPress, testID = 'user-profile-button' }: ProfileButtonProps) {
  const { letter, backgroundColorKey } = useMonogram();
  const isDemoMode = useAppSelector(demoSlice.selectors.getIsDemoMode);
  const dispatch = useAppDispatch();
  if (!letter) return null;

  const press = () => {
    if (isDemoMode) return void dispatch(demoSlice.actions.setShowToast(true));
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
