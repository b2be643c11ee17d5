/*
 * Draws a checkbox or a radio button as a single icon in a box that can be pressed. It keeps no
 * state: a press only calls `onPressHandler`, and the icon changes once the caller passes a new
 * `selected`.
 */
import { KitBox } from '@/_shared/design-system/components/layout/KitBox';
import { KitIcon } from '@/media/icons/KitIcon';

export interface KitChoiceProps {
  /**
   * Missing counts as false: a radio button then shows "RadioBlank" and reports itself unchecked.
   */
  selected?: boolean;
  onPressHandler?: () => void;
  testID?: string;
  accessibilityLabel?: string;
}

/** What the kit's checkbox and radio button have in common. */
export const KitChoice = (props: KitChoiceProps & { kind: 'CheckBox' | 'Radio' }) => (
  <KitBox
    alignSelf="flex-start"
    accessibilityRole={props.kind === 'Radio' ? 'radio' : 'checkbox'}
    accessibilityLabel={props.accessibilityLabel}
    accessibilityState={{ checked: props.selected ?? false }}
    testID={props.testID}
    onPress={() => props.onPressHandler?.()}
  >
    <KitIcon name={`${props.kind}${props.selected ? 'Fill' : 'Blank'}`} />
  </KitBox>
);
