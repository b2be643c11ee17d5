/*
 * Draws a toast bar and runs its life from sliding in to sliding out. One animated value drives
 * both opacity and position, and the swipe adds its own offset. The buttons, the swipe and the
 * timeout all go through the same leaving function, which plays the exit animation and only then
 * calls the matching callback. The parent should therefore keep the bar mounted until that
 * callback arrives.
 */
import { useEffect, useEffectEvent, useState, type ReactNode } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { Button } from '@/_shared/design-system/components/button/Button';
import { CustomPressable } from '@/_shared/design-system/components/CustomPressable';
import { useDesignSystem } from '@/_shared/design-system/components/DesignSystemProvider';
import { useSwipeDown } from '@/_shared/design-system/components/sheet/useSwipeDown';
import { Shield } from '@/_shared/design-system/components/taps/Shield';
import { Typography } from '@/_shared/design-system/components/Typography';
import { patience } from '@/app/core/patience';
import { useSpoken } from '@/app/core/useSpoken';
import { translate } from '@/app/core/translate';
import { useOnce } from './useOnce';

interface NoticeBarProps {
  /**
   * Announced to screen readers only if it's a plain string.
   */
  text: ReactNode;
  icon?: ReactNode;
  /**
   * Falls back to the snackbar token if left out.
   */
  backgroundColor?: string;
  /** A button before the one that closes. */
  action?: { label: string; onPress: () => void };
  /** Replaces the cross of the close button. */
  closeLabel?: string;
  /** Called when the person closes the bar: by the close button, or by swiping it down. */
  onClose: () => void;
  /** Closes the bar after this number of milliseconds, but never unseen. */
  timeout?: number;
  /**
   * Called instead of onClose when the time is up, after the bar has slid out.
   */
  onTimeout?: () => void;
}

/**
 * The native driver can animate opacity and transforms but no layout properties such as height, so
 * anything animated with these settings has to keep to those.
 */
const MOVE = { duration: 200, useNativeDriver: true };

/**
 * The visible label is cut to one line, but the accessibility label keeps the full text.
 */
function TextButton({ label, onPress }: { label: string; onPress: () => void }) {
  return (
    <CustomPressable accessibilityLabel={label} onPress={onPress} style={styles.textButton}>
      <Typography variant="body_sm_bold" colorKey="kuv_sem_color_indicator_tertiary" numberOfLines={1}>
        {label}
      </Typography>
    </CustomPressable>
  );
}

/** The dark bar of every toast. It slides in, and is closed after a timeout or by the person. */
export function NoticeBar(props: NoticeBarProps) {
  const { text, icon, backgroundColor, action, closeLabel, onClose, timeout, onTimeout } = props;
  const { semanticTkn, componentTkn } = useDesignSystem();
  const { snackbar } = componentTkn;
  const color = snackbar.kuv_comp_snackbar_foreground;
  // Held in state with an initializer so that the same value survives re-renders; a new one would
  // start again at 0, hidden.
  const [shown] = useState(() => new Animated.Value(0));
  const once = useOnce();

  // The callback waits for the end of the animation, because a parent that removes the bar in it
  // would otherwise cut the exit short. All ways out share this one guard, so a press during a
  // timeout's exit meets the same guard.
  const leave = (then?: () => void) =>
    once(() => Animated.timing(shown, { toValue: 0, ...MOVE }).start(() => then?.()));
  const { offset, panHandlers } = useSwipeDown(() => leave(onClose));

  useEffect(() => Animated.timing(shown, { toValue: 1, ...MOVE }).start(), [shown]);
  useSpoken(typeof text === 'string' && text);

  // An effect event sees the latest onTimeout without being a dependency, so a re-render with a
  // new callback doesn't restart the wait.
  const goByItself = useEffectEvent(() => leave(onTimeout));
  useEffect(() => {
    // Without a timeout the bar stays until the person closes it. A timeout of 0 isn't treated as
    // missing.
    if (timeout === undefined) return undefined;
    const end = patience(timeout).subscribe(() => goByItself());
    // Ends the wait on unmounting or when the timeout changes, so that an old one can't close the
    // bar.
    return () => end.unsubscribe();
  }, [timeout]);

  // Runs against the visibility: at 0 the bar is 24 lower and transparent, at 0.5 it's 12 lower,
  // and at 1 it's in place. The swipe offset is added to this.
  const slide = shown.interpolate({ inputRange: [0, 1], outputRange: [24, 0] });
  return (
    <Animated.View
      {...panHandlers}
      role="alert"
      style={[
        styles.bar,
        {
          backgroundColor: backgroundColor ?? snackbar.kuv_comp_snackbar_background,
          borderRadius: snackbar.kuv_comp_snackbar_cornerRadius,
          minHeight: snackbar.kuv_comp_snackbar_minHeight,
          minWidth: snackbar.kuv_comp_snackbar_minWidth,
          gap: snackbar.kuv_comp_snackbar_gap,
          paddingStart: snackbar.kuv_comp_snackbar_padding,
          boxShadow: `0 4px 16px ${semanticTkn.colors.kuv_sem_color_elevation_shadowHigh}40`,
          opacity: shown,
          transform: [{ translateY: Animated.add(slide, offset) }],
        },
      ]}
    >
      {icon}
      <Typography variant="body_sm_regular" color={color} style={styles.text}>
        {text}
      </Typography>
      <View style={styles.buttons}>
        {action && <TextButton label={action.label} onPress={() => leave(action.onPress)} />}
        {closeLabel ? (
          <TextButton label={closeLabel} onPress={() => leave(onClose)} />
        ) : (
          <Button.Icon
            iconMonochromeName="icon.common.close"
            accessibilityLabel={translate('DS.ACCESSIBILITY.CLOSE')}
            color={color}
            onPress={() => leave(onClose)}
          />
        )}
      </View>
      <Shield />
    </Animated.View>
  );
}

/**
 * The text takes the remaining width and wraps, while the buttons keep their size next to it.
 */
const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', width: '100%', maxWidth: 480, alignSelf: 'center' },
  text: { flex: 1, paddingVertical: 12 },
  buttons: { flexDirection: 'row', alignItems: 'center', flexShrink: 0 },
  textButton: { minHeight: 44, justifyContent: 'center', paddingHorizontal: 12 },
});
