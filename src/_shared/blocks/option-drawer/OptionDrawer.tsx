import { useState, type ReactNode } from 'react';
import { MoreLink } from '@/_shared/design-system/components/button/MoreLink';
import { ItemCore } from '@/_shared/design-system/components/lists/ItemCore';
import { BottomSheet } from '@/_shared/design-system/components/sheet/BottomSheet';
import { Typography } from '@/_shared/design-system/components/Typography';
import type { ButtonRecord } from '@/_shared/design-system/model/ButtonRecord';
import { Spoken } from '@/app/core/Spoken';
import { translate } from '@/app/core/translate';

export interface DrawerProps<Value> {
  isVisible: boolean;
  title: string;
  description?: string;
  /** Longer explanations, collapsed at first. */
  information?: readonly { title?: string; description: string }[];
  confirmLabel?: string;
  /** An alternative to choosing a value, such as removing it. */
  secondaryButton?: ButtonRecord;
  /** Returns why a value can't be confirmed; undefined if it can. */
  problemOf?: (value: Value) => string | undefined;
  /** Called with the confirmed value. All other changes inside the drawer are discarded. */
  onConfirm: (value: Value) => void;
  /** Called whenever the drawer has to close, also just before `onConfirm`. */
  onClose: () => void;
}

interface OptionDrawerProps<Value> extends DrawerProps<Value> {
  /** The value at each opening. If it's undefined, a choice is required before confirming. */
  value: Value | undefined;
  children: (value: Value | undefined, onChange: (value: Value) => void) => ReactNode;
}

/**
 * A drawer that changes one value. The change only takes effect when it's confirmed, and is discarded when the drawer
 * closes otherwise.
 */
export function OptionDrawer<Value>(props: OptionDrawerProps<Value>) {
  const { isVisible, title, description, information = [], problemOf, onConfirm, onClose, children } = props;
  const [tried, setTried] = useState<Value>();
  const [isExplaining, setIsExplaining] = useState(false);
  const [wasVisible, setWasVisible] = useState(isVisible);
  if (isVisible !== wasVisible) {
    setWasVisible(isVisible);
    if (isVisible) {
      setTried(undefined);
      setIsExplaining(false);
    }
  }

  // Not `??`, since null may be a valid choice, such as "None".
  const value = tried === undefined ? props.value : tried;
  const problem = value === undefined ? undefined : problemOf?.(value);
  const confirm = () => {
    // The button can still be pressed during the closing animation.
    if (!isVisible || value === undefined) return;
    onClose();
    onConfirm(value);
  };

  return (
    <BottomSheet.Standard
      isVisible={isVisible}
      title={title}
      description={description}
      onClose={onClose}
      primaryButton={{
        label: props.confirmLabel ?? translate('GLOBALS.GENERAL.CONFIRM'),
        isDisabled: value === undefined || problem !== undefined,
        disabledReason: problem ?? translate('BLOCKS.DRAWER.CHOOSE_FIRST'),
        onPress: confirm,
        testID: 'confirm-option',
      }}
      secondaryButton={props.secondaryButton}
    >
      {information.length > 0 && (
        <MoreLink isUnfolded={isExplaining} onChange={setIsExplaining} label="DS.GENERAL.MORE_INFO" />
      )}
      {isExplaining && information.map((entry) => <ItemCore key={entry.title ?? entry.description} {...entry} />)}
      {children(value, setTried)}
      {problemOf && (
        // Always takes up one line, so that a wheel doesn't move under the finger.
        <Spoken text={problem} role="status">
          <Typography variant="body_sm_bold" textAlign="center" colorKey="kuv_sem_color_state_error">
            {problem ?? '\u00A0'}
          </Typography>
        </Spoken>
      )}
    </BottomSheet.Standard>
  );
}
