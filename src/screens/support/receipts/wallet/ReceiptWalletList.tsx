import { useState } from 'react';
import { QuestionDialog } from '@/_shared/blocks/question-dialog/QuestionDialog';
import { Box } from '@/_shared/design-system/components/Box';
import { IconButton } from '@/_shared/design-system/components/button/IconButton';
import { List } from '@/_shared/design-system/components/items/List';
import { Typography } from '@/_shared/design-system/components/Typography';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { OTHER_RECEIPTS, type Receipt } from '@/services/model/records/Receipt';
import { receiptsSlice } from '../state/receiptsSlice';
import { categoryName } from './categoryName';
import { ReceiptRow } from './ReceiptRow';

const { actions, selectors } = receiptsSlice;

/** The receipts by their categories, the latest purchase first. */
export function ReceiptWalletList({ receipts }: { receipts: readonly Receipt[] }) {
  const dispatch = useAppDispatch();
  const known = useAppSelector(selectors.getAllCategories);
  const [deleted, setDeleted] = useState<string>();
  const categories = [...new Set([...known, ...receipts.map(({ category }) => category)])];
  const latestFirst = [...receipts].sort((a, b) => (b.purchaseDate ?? '').localeCompare(a.purchaseDate ?? ''));

  function open({ uuid }: Receipt) {
    dispatch(actions.getSingleReceiptInWallet(uuid));
    NavigationService.navigate('ReceiptWalletDetail', { uuid });
  }

  return (
    <>
      {categories.map((category) => {
        const own = latestFirst.filter((receipt) => receipt.category === category);
        if (own.length === 0) return null;
        return (
          <Box key={category} gap={4}>
            <Box flexDirection="row" alignItems="center" justifyContent="space-between" minHeight={44}>
              <Typography variant="heading_md" headingLevel={2} style={{ flexShrink: 1 }}>
                {categoryName(category)}
              </Typography>
              {category !== OTHER_RECEIPTS && (
                <IconButton
                  variant="ghost"
                  iconMonochromeName="icon.cross.delete"
                  accessibilityLabel={translate('RECEIPTS.DELETE_CATEGORY', { category: categoryName(category) })}
                  onPress={() => setDeleted(category)}
                />
              )}
            </Box>
            <List.Item>
              {own.map((receipt) => (
                <ReceiptRow key={receipt.uuid} receipt={receipt} onPress={() => open(receipt)} />
              ))}
            </List.Item>
          </Box>
        );
      })}
      <QuestionDialog
        isVisible={deleted !== undefined}
        title={translate('RECEIPTS.DELETE_CATEGORY', { category: categoryName(deleted ?? '') })}
        description={translate('RECEIPTS.DELETE_CATEGORY_DESCRIPTION')}
        button={{ label: translate('RECEIPTS.DELETE'), variant: 'dangerPrimary', testID: 'confirm-delete' }}
        onAnswer={(isConfirmed) => {
          if (isConfirmed && deleted !== undefined) dispatch(actions.deleteCategoryWallet(deleted));
          setDeleted(undefined);
        }}
      />
    </>
  );
}
