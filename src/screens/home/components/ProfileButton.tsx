/*
 * Shows the user's monogram as a button, with a notice dot laid over its edge. A press goes
 * through outsideDemo, which receives the caller's onPress or else the navigation to the profile.
 */
import { StyleSheet, View } from 'react-native';
import { Avatar } from '@/_shared/design-system/components/badges/Avatar';
import { useMonogram } from '@/account/profile/useMonogram';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { translate } from '@/app/core/translate';
import { useOutsideDemo } from '@/appliances/hooks/useOutsideDemo';
import { NO_APPLIANCE } from '@/notifications/state/unreadAppliances';
import { NoticeDot } from '../cards/NoticeDot';

interface ProfileButtonProps {
  onPress?: () => void;
  testID?: string;
}

/**
 * Kept outside the component so that NoticeDot gets the same array at each render.
 */
const familyNews = [NO_APPLIANCE];

/** Opens the person's profile. The demo has none, and says so. */
export function ProfileButton({ onPress, testID = 'user-profile-button' }: ProfileButtonProps) {
  const { letter, backgroundColorKey } = useMonogram();
  const outsideDemo = useOutsideDemo();
  // Without a letter there is no monogram to draw, so the button and its dot are both left out.
  if (!letter) return null;
  return (
    <View>
      <Avatar
        type="monogram"
        size="md"
        letter={letter}
        backgroundColorKey={backgroundColorKey}
        onPress={() => outsideDemo(onPress ?? (() => NavigationService.navigate(Screen.Profile)))}
        accessibilityLabel={translate('PROFILE.TITLE')}
        testID={testID}
      />
      <View style={styles.edge}>
        <NoticeDot members={familyNews} />
      </View>
    </View>
  );
}
ProfileButton.displayName = 'ProfileButton';

// The disc has no corner.
const styles = StyleSheet.create({ edge: { position: 'absolute', top: 5, end: 5 } });
