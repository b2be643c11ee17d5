import { use, type ReactNode } from 'react';
import { View, type StyleProp, type ViewProps, type ViewStyle } from 'react-native';
import { ariaProps } from '../../model/ariaProps';
import { TellReasonContext } from '../TellReasonContext';

interface HeldKeyProps {
  accessibilityLabel: string;
  isHeld: boolean;
  isDisabled?: boolean;
  /** Told to whoever presses it while it's disabled. */
  disabledReason?: string;
  onHold: () => void;
  onRelease: () => void;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  children?: ReactNode;
}

type KeyEvent = Parameters<NonNullable<ViewProps['onKeyDown']>>[0];

/** Without a hand on it, a key is held for this long. */
const STEP_MS = 600;
const presses = ({ nativeEvent }: KeyEvent) => nativeEvent.key === 'Enter' || nativeEvent.key === ' ';

// In a browser the page would scroll, and a long touch would select.
const untouched = { touchAction: 'none', userSelect: 'none', cursor: 'pointer' } as object;

/** Acts from the moment it's touched until the finger is gone. A usual button waits to see what the touch becomes. */
export function HeldKey(props: HeldKeyProps) {
  const { accessibilityLabel, isHeld, isDisabled = false, disabledReason, onHold, onRelease, style, testID } = props;
  const tellReason = use(TellReasonContext);
  // A key that is disabled while it's held has still to be let go.
  const isOff = isDisabled && !isHeld;
  const isDeaf = isOff && !disabledReason;
  const tell = () => disabledReason && tellReason(disabledReason);
  return (
    <View
      {...ariaProps({
        accessible: true,
        accessibilityRole: 'button',
        accessibilityLabel,
        accessibilityHint: isOff ? disabledReason : undefined,
        accessibilityState: { disabled: isDeaf },
      })}
      tabIndex={isDeaf ? -1 : 0}
      onStartShouldSetResponder={() => !isDeaf}
      onResponderTerminationRequest={() => isOff}
      onResponderGrant={() => {
        if (!isOff) onHold();
        // Else a page that scrolls takes the finger away as soon as it trembles.
        return !isOff;
      }}
      onResponderRelease={() => (isOff ? tell() : onRelease())}
      onResponderTerminate={() => !isOff && onRelease()}
      accessibilityActions={[{ name: 'activate' }]}
      onAccessibilityAction={() => {
        if (isOff) return tell();
        onHold();
        setTimeout(onRelease, STEP_MS);
      }}
      onKeyDown={(event: KeyEvent) => {
        if (!presses(event) || isDeaf) return;
        event.preventDefault();
        if (isOff) tell();
        else if (!isHeld) onHold();
      }}
      onKeyUp={(event: KeyEvent) => presses(event) && !isOff && onRelease()}
      onBlur={() => isHeld && onRelease()}
      style={[untouched, style]}
      testID={testID}
    >
      {props.children}
    </View>
  );
}
