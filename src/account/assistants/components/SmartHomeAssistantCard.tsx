/*
 * Draws a card with an assistant's picture as one pressable area and, for a linked assistant, a
 * button below it that ends the link. It holds no state: the parent supplies the link state, the
 * texts and both actions. Without an image address the name takes the picture's place, so the card
 * can still be recognised and pressed.
 */
import { memo } from 'react';
import { Image, StyleSheet, useWindowDimensions } from 'react-native';
import { CustomPressable } from '@/_shared/design-system/components/CustomPressable';
import { Typography } from '@/_shared/design-system/components/Typography';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { shadows } from '@/_shared/design-system/model/legacyTheme';
import { ButtonTextDark } from '@/_shared/kuv-ui/components/text-buttons/ButtonTextDark';
import { CardView } from '@/_shared/kuv-ui/components/tiles/CardView';

interface SmartHomeAssistantCardProps {
  /** The address of the assistant's picture. */
  assistantImage?: string;
  /**
   * Decides whether the unlink button is there at all; isUnlinking merely disables it.
   */
  linked: boolean;
  isUnlinking?: boolean;
  /**
   * The card is memoised with a shallow comparison of its props, so a parent that passes a new
   * function on each render makes it render again too.
   */
  onAssistantPress: () => void;
  onAssistantUnlinkPress: () => void;
  unlinkButtonText: string;
  /**
   * Narrows the picture, and the area that can be pressed, to 55% of the card's inner width.
   */
  isAlisaCard?: boolean;
  /** What the assistant is called: read out for the picture, and shown without one. */
  accessibilityLabel: string;
}

/** A voice assistant by its picture, with the way to end its link. */
export const SmartHomeAssistantCard = memo(function SmartHomeAssistantCard(props: SmartHomeAssistantCardProps) {
  const { assistantImage, linked, onAssistantPress, onAssistantUnlinkPress, unlinkButtonText, isAlisaCard } = props;
  // A quarter of the window's width, so a window 400 wide gives a picture 100 high. The hook
  // renders the card again when the window changes, for example on rotation.
  const height = useWindowDimensions().width / 4;
  return (
    <CardView style={[styles.card, shadows.little]}>
      <CustomPressable
        accessibilityLabel={props.accessibilityLabel}
        onPress={onAssistantPress}
        style={[styles.picture, { width: isAlisaCard ? '55%' : '100%', height }]}
      >
        {assistantImage ? (
          <Image source={{ uri: assistantImage }} resizeMode="contain" style={StyleSheet.absoluteFill} />
        ) : (
          <Typography variant="title_md" textAlign="center">
            {props.accessibilityLabel}
          </Typography>
        )}
      </CustomPressable>
      {linked && (
        <ButtonTextDark
          style={{ backgroundColor: colors.thunderbird }}
          onPress={onAssistantUnlinkPress}
          disabled={props.isUnlinking}
        >
          {unlinkButtonText}
        </ButtonTextDark>
      )}
    </CardView>
  );
});

const styles = StyleSheet.create({
  card: { padding: 16, gap: 12, alignItems: 'center' },
  picture: { justifyContent: 'center' },
});
