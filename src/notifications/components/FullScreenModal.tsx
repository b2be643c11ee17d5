/*
 * Draws a page that covers the whole window: a scrolling part with an optional illustration,
 * title, description and children, and below it a button group that stays in place. Closing is
 * left to the caller. The same callback goes to the overlay window and to the primary button, so
 * both lead to one way out, and the component keeps no state of its own.
 */
import { StyleSheet } from 'react-native';
import { Box } from '@/_shared/design-system/components/Box';
import { ButtonGroup } from '@/_shared/design-system/components/button/ButtonGroup';
import { DSScrollView } from '@/_shared/design-system/components/DSScrollView';
import { Illustration } from '@/_shared/design-system/components/icon/Illustration';
import { OverlayWindow } from '@/_shared/design-system/components/overlay/OverlayWindow';
import { useWindowInsets } from '@/_shared/design-system/components/overlay/windows';
import { Typography } from '@/_shared/design-system/components/Typography';
import { translate } from '@/app/core/translate';
import type { ButtonRecord } from '@/_shared/design-system/model/ButtonRecord';
import type { FullScreenPopupProps } from '../model/NotificationRequest';

interface FullScreenModalProps extends FullScreenPopupProps {
  /** Called by the button at the bottom, the back button and Escape. Without it the page can't be closed. */
  closeModalPopup?: () => void;
  /**
   * Passed on unchanged as the ghost button, so pressing it closes the page only if its own
   * handler does so.
   */
  secondaryButton?: ButtonRecord;
}

/** A page over the whole window, with its button at the foot. */
export function FullScreenModal(props: FullScreenModalProps) {
  const { title, description, illustrationName, children, closeModalPopup, secondaryButton } = props;
  // The default only replaces undefined; an empty string from the caller would be kept as the
  // label.
  const { buttonText = translate('GLOBALS.GENERAL.GOT_IT_2') } = props;
  // The page fills the window edge to edge, so these insets keep its content clear of the edges at
  // the top and bottom.
  const { top, bottom } = useWindowInsets();

  return (
    <OverlayWindow onClose={closeModalPopup} accessibilityLabel={title} isFocusedFirst>
      <Box flex={1} paddingTop={top} paddingBottom={bottom} backgroundColorKey="kuv_sem_color_surface_low">
        <DSScrollView style={styles.scroll} contentContainerStyle={styles.content}>
          {illustrationName && <Illustration name={illustrationName} size="xl" />}
          {!!title && (
            <Typography variant="title_lg" headingLevel={1} textAlign="center">
              {title}
            </Typography>
          )}
          {!!description && (
            <Typography variant="body_md_regular" textAlign="center" colorKey="kuv_sem_color_onSurface_secondary">
              {description}
            </Typography>
          )}
          {children}
        </DSScrollView>
        <Box padding={16} width="100%" maxWidth={480} alignSelf="center">
          <ButtonGroup
            buttonPrimary={closeModalPopup && { label: buttonText, onPress: closeModalPopup }}
            buttonGhost={secondaryButton}
          />
        </Box>
      </Box>
    </OverlayWindow>
  );
}

/**
 * The scroll view takes the height that the button area leaves over. Its content grows to at least
 * that height, which centres a short text vertically, while a longer one scrolls.
 */
const styles = StyleSheet.create({
  scroll: { flex: 1 },
  content: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 16,
    padding: 32,
    width: '100%',
    maxWidth: 480,
    alignSelf: 'center',
  },
});
