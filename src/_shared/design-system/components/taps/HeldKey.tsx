import { use, useRef, type ReactNode } from 'react';
import {
  Platform,
  View,
  type GestureResponderEvent,
  type StyleProp,
  type ViewProps,
  type ViewStyle,
} from 'react-native';
import { endWaiting } from '@/app/core/awaitOpening';
import { ariaProps } from '../../model/ariaProps';
import { TellReasonContext } from '../TellReasonContext';

interface HeldKeyProps {
  accessibilityLabel: string;
  isHeld: boolean;
  isDisabled?: boolean;
  /** Shown when it's pressed while disabled. */
  disabledReason?: string;
  onHold: () => void;
  onRelease: () => void;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  children?: ReactNode;
}

type KeyEvent = Parameters<NonNullable<ViewProps['onKeyDown']>>[0];

/** How long a press by keyboard or screen reader lasts. */
const STEP_MS = 600;
const presses = ({ nativeEvent }: KeyEvent) => nativeEvent.key === 'Enter' || nativeEvent.key === ' ';

const fingersOf = ({ nativeEvent }: GestureResponderEvent) =>
  nativeEvent.changedTouches.map(({ identifier }) => identifier);

// Otherwise a browser would scroll the page, or select text on a long touch.
const untouched = { touchAction: 'none', userSelect: 'none', cursor: 'pointer' } as object;

/** A button that is active from the touch until the release. A normal button only reacts after the release. */
export function HeldKey(props: HeldKeyProps) {
  const { accessibilityLabel, isHeld, isDisabled = false, disabledReason, onHold, onRelease, style, testID } = props;
  const tellReason = use(TellReasonContext);
  // A key that becomes disabled while it's held still has to be released.
  const isOff = isDisabled && !isHeld;
  const isDeaf = isOff && !disabledReason;
  const hold = () => {
    endWaiting();
    onHold();
  };
  const tell = () => {
    endWaiting();
    if (disabledReason) tellReason(disabledReason);
  };
  const step = () => {
    if (isOff) return tell();
    hold();
    setTimeout(onRelease, STEP_MS);
  };

  /** Several if they came down together. The first one to be lifted then lets go. */
  const fingers = useRef<readonly number[]>([]);
  const letGo = () => {
    if (!fingers.current.length) return;
    fingers.current = [];
    onRelease();
  };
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
      onResponderGrant={(event) => {
        if (isOff) return false;
        fingers.current = fingersOf(event);
        hold();
        // Keeps the touch: otherwise a scrollable page would take it over at the slightest movement.
        return true;
      }}
      // Phones tell of a release only when no finger at all is left on the screen, and of the end of every touch there.
      onResponderEnd={(event) => fingersOf(event).some((finger) => fingers.current.includes(finger)) && letGo()}
      onResponderRelease={() => isOff && tell()}
      onResponderTerminate={letGo}
      // An iPhone would offer it as one more action, by its English name.
      accessibilityActions={Platform.OS === 'ios' ? undefined : [{ name: 'activate' }]}
      onAccessibilityAction={step}
      onAccessibilityTap={step}
      onKeyDown={(event: KeyEvent) => {
        if (!presses(event) || isDeaf) return;
        event.preventDefault();
        if (isOff) tell();
        else if (!isHeld) hold();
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
