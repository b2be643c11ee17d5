import { Pressable, StyleSheet, Text } from 'react-native';
import { NavigationService } from './NavigationService';
import { Spoken } from './Spoken';
import { translate } from './translate';

interface Props {
  onRetry: () => void;
  /** The text key of what is known about the reason. */
  title?: string;
  /** Replaces a whole screen, so it has its own back button. */
  isScreen?: boolean;
}

/** Says that something went wrong. Made of the simplest parts, since anything else may be what failed. */
export function FailureView(props: Props) {
  const { onRetry, title = 'GLOBALS.GENERAL.SOMETHING_WENT_WRONG', isScreen = false } = props;
  const text = translate(title);
  const canGoBack = isScreen && NavigationService.getNavigation()?.canGoBack();
  return (
    <Spoken text={text} style={styles.page}>
      <Text style={styles.title}>{text}</Text>
      <Pressable style={styles.button} onPress={onRetry} accessibilityRole="button">
        <Text style={styles.label}>{translate('GLOBALS.GENERAL.TRY_AGAIN')}</Text>
      </Pressable>
      {canGoBack && (
        <Pressable style={styles.back} onPress={NavigationService.goBack} accessibilityRole="button">
          <Text style={[styles.label, styles.backLabel]}>{translate('GLOBALS.GENERAL.BACK')}</Text>
        </Pressable>
      )}
    </Spoken>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 24, padding: 24, backgroundColor: '#F4F3EF' },
  title: { fontFamily: 'Lato-Regular', fontSize: 18, lineHeight: 24, color: '#313131', textAlign: 'center' },
  button: {
    minHeight: 44,
    justifyContent: 'center',
    paddingHorizontal: 24,
    borderRadius: 12,
    backgroundColor: '#0A648B',
  },
  back: { minHeight: 44, justifyContent: 'center', paddingHorizontal: 24, marginTop: -12 },
  backLabel: { color: '#0A648B' },
  label: { fontFamily: 'Lato-Bold', fontSize: 16, color: '#FFFFFF' },
});
