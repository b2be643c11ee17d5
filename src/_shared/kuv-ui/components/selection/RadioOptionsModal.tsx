/*
 * Shows options in a bottom sheet and keeps the tapped one as a draft until the button confirms
 * it. The draft lives here, while the confirmed value and the visibility belong to the parent.
 * Both ways out, confirming and closing, run through `end`, which drops the draft before telling
 * the parent.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CustomPressable } from '@/_shared/design-system/components/CustomPressable';
import { BottomSheet } from '@/_shared/design-system/components/sheet/BottomSheet';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { translate } from '@/app/core/translate';
import { TypedText } from '../visuals/TypedText';

interface RadioOptionsModalProps {
  isVisible?: boolean;
  title?: string;
  description?: string;
  /**
   * Each `id` serves as the React key and as the answer, so it must be unique.
   */
  options: readonly { id: string; label: string }[];
  selectedId?: string;
  /**
   * The sheet doesn't hide itself after this. The parent has to set `isVisible` to false.
   */
  onConfirm: (id: string) => void;
  onClose: () => void;
  confirmText?: string;
}

/** Asks for one of several options, and takes it only when it's confirmed. */
export function RadioOptionsModal(props: RadioOptionsModalProps) {
  const { isVisible, title, description, options, selectedId, onConfirm, onClose, confirmText } = props;
  // The draft. `undefined` means that nothing was tapped since the last `end`.
  const [chosenId, setChosenId] = useState<string>();
  // The draft goes before the parent's value: with `selectedId` 'mild' and a tap on 'strong' it's
  // 'strong', and after closing it's 'mild' again.
  const currentId = chosenId ?? selectedId;
  // Without the reset, an abandoned draft would show up at the next opening, as the state outlives
  // a hidden sheet while this component stays mounted.
  const end = (action: () => void) => {
    setChosenId(undefined);
    action();
  };
  return (
    <BottomSheet.Standard
      isVisible={isVisible}
      title={title}
      description={description}
      onClose={() => end(onClose)}
      primaryButton={{
        label: confirmText ?? translate('GLOBALS.GENERAL.CONFIRM'),
        variant: 'primaryBrand',
        isDisabled: currentId === undefined,
        // `currentId` is the constant of this render, so the reset in `end` doesn't take it away
        // before it's passed on.
        onPress: () => end(() => currentId !== undefined && onConfirm(currentId)),
      }}
    >
      <View role="radiogroup" accessibilityLabel={title} style={styles.options}>
        {options.map(({ id, label }) => (
          <CustomPressable
            key={id}
            accessibilityRole="radio"
            accessibilityState={{ checked: id === currentId }}
            onPress={() => setChosenId(id)}
            style={[styles.option, id === currentId && styles.selected]}
            pressableStyle={styles.pressed}
          >
            <TypedText type="SUBTITLE" color={id === currentId ? colors.veniceBlu : colors.mineShaft}>
              {label}
            </TypedText>
          </CustomPressable>
        ))}
      </View>
    </BottomSheet.Standard>
  );
}

/**
 * The selected option keeps its border and only makes it transparent, so that its size doesn't
 * jump by the border's width.
 */
const styles = StyleSheet.create({
  options: { gap: 8, paddingTop: 8 },
  option: {
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: 40,
    padding: 8,
    borderWidth: 1,
    borderColor: colors.darkGrey,
    borderRadius: 8,
    backgroundColor: colors.solidWhite,
  },
  selected: { borderColor: colors.transparent, backgroundColor: colors.botticelli },
  pressed: { borderRadius: 8, backgroundColor: colors.lightGrayAlpha2 },
});
