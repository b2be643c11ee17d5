import { useState } from 'react';
import { ActionButton } from '@/_shared/design-system/components/button/ActionButton';
import { CustomPressable } from '@/_shared/design-system/components/CustomPressable';
import { LinearGradientBox } from '@/_shared/design-system/components/layout/LinearGradientBox';
import { BottomSheet } from '@/_shared/design-system/components/sheet/BottomSheet';
import { Typography } from '@/_shared/design-system/components/Typography';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { translate } from '@/app/core/translate';
import { categoryName } from '../wallet/categoryName';

/** By then the drawer has gone, and its window no longer holds the focus. */
const AFTER_DRAWER_MS = 500;

interface CategoryDrawerProps {
  isVisible: boolean;
  categories: readonly string[];
  onClose: () => void;
  onConfirm: (category: string) => void;
  onAdd: () => void;
}

export function CategoryDrawer({ isVisible, categories, onClose, onConfirm, onAdd }: CategoryDrawerProps) {
  const [selected, setSelected] = useState<string>();
  return (
    <BottomSheet.Standard
      isVisible={isVisible}
      onClose={onClose}
      title={translate('RECEIPTS.CATEGORY')}
      description={translate('HUBS.RECEIPT_WALLET.CATEGORY_DRAWER_SUBTITLE')}
      primaryButton={{
        label: translate('GLOBALS.GENERAL.CONFIRM'),
        isDisabled: selected === undefined,
        disabledReason: translate('BLOCKS.DRAWER.CHOOSE_FIRST'),
        testID: 'confirm-category',
        onPress() {
          onClose();
          if (selected !== undefined) onConfirm(selected);
        },
      }}
    >
      {categories.map((category) =>
        category === selected ? (
          <CustomPressable
            key={category}
            accessibilityRole="button"
            accessibilityState={{ selected: true }}
            onPress={() => setSelected(undefined)}
          >
            <LinearGradientBox colors={[colors.veniceBlu, colors.easternBlu]} height={48} borderRadius={24}>
              <Typography variant="body_md_bold" color={colors.solidWhite}>
                {categoryName(category)}
              </Typography>
            </LinearGradientBox>
          </CustomPressable>
        ) : (
          <ActionButton
            key={category}
            variant="outlined"
            label={categoryName(category)}
            isFullWidth
            onPress={() => setSelected(category)}
          />
        ),
      )}
      <ActionButton
        variant="ghost"
        iconMonochromeName="icon.commmon.plus"
        label={translate('HUBS.RECEIPT_WALLET.ADD_CATEGORY_TEXT')}
        isFullWidth
        testID="add-category"
        onPress={() => {
          onClose();
          setTimeout(onAdd, AFTER_DRAWER_MS);
        }}
      />
    </BottomSheet.Standard>
  );
}
