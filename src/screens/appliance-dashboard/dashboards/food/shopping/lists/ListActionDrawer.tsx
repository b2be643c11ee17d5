import type { ReactNode } from 'react';
import { ActionButton } from '@/_shared/design-system/components/button/ActionButton';
import { ButtonGroup } from '@/_shared/design-system/components/button/ButtonGroup';
import { BottomSheet } from '@/_shared/design-system/components/sheet/BottomSheet';
import { translate } from '@/app/core/translate';
import { GlyphMap } from '@/generated/icons/glyphs';
import { turnOf, type ListAction } from '../model/ListAction';

interface ListActionDrawerProps {
  isVisible: boolean;
  name: string;
  /** Shown for a completed list, which can be repeated. */
  repeatItem: boolean;
  isCartEmpty: boolean;
  onPressAction: (action: ListAction | 'EDIT') => void;
  /** Starts the selection mode with this list, as an alternative to a long press. */
  onSelect: () => void;
  closeAction: () => void;
  /** A dialog on top of the drawer. On phones it's only visible if it's rendered inside the drawer. */
  children?: ReactNode;
}

/** The actions for one list. */
export function ListActionDrawer(props: ListActionDrawerProps) {
  const { repeatItem, isCartEmpty, onPressAction, closeAction } = props;
  const rows = [
    { action: 'EDIT', icon: 'pencil', variant: 'secondary' },
    { action: turnOf({ completed: repeatItem }), icon: 'checkmark', variant: 'secondary' },
    { action: 'DELETE', icon: 'trash-can', variant: 'dangerPrimary' },
  ] as const;

  function press(action: ListAction | 'EDIT') {
    onPressAction(action);
    if (action !== 'EDIT') closeAction();
  }
  function select() {
    props.onSelect();
    closeAction();
  }

  return (
    <BottomSheet.Standard isVisible={props.isVisible} title={props.name} onClose={closeAction}>
      <ButtonGroup buttonGhost={{ label: translate('REF.SHOPPING_LIST.SELECT_SEVERAL'), onPress: select }}>
        {rows.map(({ action, icon, variant }) => (
          <ActionButton
            key={action}
            label={translate(`REF.SHOPPING_LIST.${action}_ITEM_DRAWER`).toUpperCase()}
            iconMonochromeName={GlyphMap[icon]}
            variant={variant}
            isFullWidth
            isDisabled={action === 'COMPLETE' && isCartEmpty}
            disabledReason={translate('REF.SHOPPING_LIST.CART_IS_EMPTY')}
            onPress={() => press(action)}
          />
        ))}
      </ButtonGroup>
      {props.children}
    </BottomSheet.Standard>
  );
}
