import { Avatar } from '@/_shared/design-system/components/badges/Avatar';
import { useMonogram } from '@/account/profile/useMonogram';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { translate } from '@/app/core/translate';
import { useOutsideDemo } from '@/appliances/hooks/useOutsideDemo';

interface ProfileButtonProps {
  onPress?: () => void;
  testID?: string;
}

/** Opens the person's profile. The demo has none, and says so. */
export function ProfileButton({ onPress, testID = 'user-profile-button' }: ProfileButtonProps) {
  const { letter, backgroundColorKey } = useMonogram();
  const outsideDemo = useOutsideDemo();
  if (!letter) return null;
  return (
    <Avatar
      type="monogram"
      size="md"
      letter={letter}
      backgroundColorKey={backgroundColorKey}
      onPress={() => outsideDemo(onPress ?? (() => NavigationService.navigate(Screen.Profile)))}
      accessibilityLabel={translate('PROFILE.TITLE')}
      testID={testID}
    />
  );
}
ProfileButton.displayName = 'ProfileButton';
