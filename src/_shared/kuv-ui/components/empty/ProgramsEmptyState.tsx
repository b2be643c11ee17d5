/*
 * Draws a white block with a tinted picture behind an optional title and an optional button. Both
 * texts are given as translation keys and translated here. A disabled button still reacts to
 * presses, but through a handler of its own, so the caller can say what is missing.
 */
import { Image, StyleSheet, View, type ImageStyle, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { families } from '@/_shared/design-system/model/legacyTheme';
import { translate } from '@/app/core/translate';
import { ButtonTextPrimary } from '../text-buttons/ButtonTextPrimary';
import { IconSvgChar } from '../visuals/IconSvgChar';
import type { IconName } from '../visuals/model/IconName';
import { TypedText } from '../visuals/TypedText';

interface ProgramsEmptyStateProps {
  /** A key, as is `buttonName`. */
  title?: string;
  styleText?: StyleProp<TextStyle>;
  /** The URL of a picture; with `svgMode` the name of an icon. */
  icon?: string;
  /**
   * Decides how `icon` is read. The name is cast to `IconName` without a check, so the compiler
   * won't notice a wrong one.
   */
  svgMode?: boolean;
  /**
   * Applies only to a picture from a URL; an icon keeps its fixed width.
   */
  imageStyle?: StyleProp<ImageStyle>;
  /**
   * Without it there is no button, even if `buttonAction` is given.
   */
  buttonName?: string;
  buttonDisabled?: boolean;
  buttonAction?: () => void;
  /** Called by a press on the disabled button, to explain why. */
  buttonDisabledAction?: () => void;
  style?: StyleProp<ViewStyle>;
}

/** What a list of programs, favourites or recipes shows while it's empty. */
export function ProgramsEmptyState(props: ProgramsEmptyStateProps) {
  // The texts and the URL are tested with `!!` below, since an empty string left directly inside a
  // View is an error in React Native.
  const { title, icon, svgMode = false, buttonName, buttonDisabled = false } = props;
  return (
    <View style={[styles.block, props.style]}>
      <View style={styles.picture}>
        {svgMode ? (
          <IconSvgChar iconName={icon as IconName} width={SIDE} color={colors.botticelli} />
        ) : (
          !!icon && (
            <Image source={{ uri: icon }} tintColor={colors.botticelli} style={[styles.image, props.imageStyle]} />
          )
        )}
      </View>
      {!!title && <TypedText style={[styles.title, props.styleText]}>{translate(title)}</TypedText>}
      {!!buttonName && (
        <ButtonTextPrimary
          withShadow
          disabled={buttonDisabled}
          onPress={props.buttonAction}
          onDisablePress={props.buttonDisabledAction}
          style={styles.button}
        >
          {translate(buttonName)}
        </ButtonTextPrimary>
      )}
    </View>
  );
}

/**
 * Has to stay above `styles`, which reads it while the module loads. The component may come
 * earlier because it reads it only when it renders.
 */
const SIDE = 184;

/**
 * The picture fills the block absolutely and so adds no height, which is why the block has a
 * `minHeight` equal to the picture's side. It comes first in the block and lies behind the texts,
 * and `pointerEvents: 'none'` lets presses through.
 */
const styles = StyleSheet.create({
  block: {
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: SIDE,
    padding: 16,
    borderRadius: 8,
    backgroundColor: colors.solidWhite,
  },
  picture: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  image: { width: SIDE, height: SIDE },
  title: { marginBottom: 10, fontFamily: families.bold, fontSize: 16, textAlign: 'center' },
  button: { alignSelf: 'center', minWidth: 200, minHeight: 32 },
});
