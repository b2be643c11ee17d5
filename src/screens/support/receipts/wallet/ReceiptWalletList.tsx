/*
 * Groups the receipts by category into the sections of a SectionList and offers to delete a
 * category from its heading. Sections are derived anew on each render from the stored categories
 * and the receipts given, so the list itself remembers nothing but the category in question.
 * Pressing a row requests that receipt and opens its page. With no receipts there are no sections
 * at all, not even for people's own categories, which leaves the place to the list's empty
 * component.
 */
import { useState } from 'react';
import { SectionList, StyleSheet, View, type SectionListProps } from 'react-native';
import { QuestionDialog } from '@/_shared/blocks/question-dialog/QuestionDialog';
import { Box } from '@/_shared/design-system/components/Box';
import { IconButton } from '@/_shared/design-system/components/button/IconButton';
import { useDesignSystem } from '@/_shared/design-system/components/DesignSystemProvider';
import { Separator } from '@/_shared/design-system/components/items/Separator';
import { Typography } from '@/_shared/design-system/components/Typography';
import { pageColumn } from '@/_shared/design-system/model/pageColumn';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { OTHER_RECEIPTS, type Receipt } from '@/services/model/records/Receipt';
import { receiptsSlice } from '../state/receiptsSlice';
import { categoryName, isUsualCategory } from './categoryName';
import { ReceiptRow } from './ReceiptRow';

const { actions, selectors } = receiptsSlice;

/**
 * The sections are made here, so callers cannot pass them. Other list props, such as the header or
 * the refresh handler, go through, but those set below win as they come after the spread.
 */
interface ReceiptWalletListProps extends Omit<SectionListProps<Receipt>, 'sections'> {
  receipts: readonly Receipt[];
}

/** The receipts by their categories, the latest purchase first. Only those near the visible ones are rendered. */
export function ReceiptWalletList({ receipts, ...list }: ReceiptWalletListProps) {
  const dispatch = useAppDispatch();
  const known = useAppSelector(selectors.getAllCategories);
  const { kuv_comp_list_backgroundColor: backgroundColor, kuv_comp_list_cornerRadius: radius } =
    useDesignSystem().componentTkn.list;
  // Holds the stored category rather than its translated name, since the delete action needs the
  // former. Undefined means that no question is open.
  const [deleted, setDeleted] = useState<string>();
  // A Set keeps the order of first appearance: stored categories come first, then those found only
  // on receipts. With Kitchen and Garden stored and receipts in Tools and Kitchen, the order is
  // Kitchen, Garden, Tools. Without the second part, the Tools receipt would not be shown.
  const categories = [...new Set([...known, ...receipts.map(({ category }) => category)])];
  // Sorts a copy, because sort works in place and the array belongs to the caller. Dates are
  // compared as text, which follows the calendar as long as they are written year first:
  // '2024-03-01' comes before '2023-12-31' here. Receipts without a date count as '' and go last.
  const latestFirst = [...receipts].sort((a, b) => (b.purchaseDate ?? '').localeCompare(a.purchaseDate ?? ''));
  // Filtering keeps the order, so sorting once is enough for all sections.
  const sections = categories.map((key) => ({ key, data: latestFirst.filter(({ category }) => category === key) }));
  // An empty category of one's own has a heading too, as it can only be deleted there.
  const shown = sections.filter(({ key, data }) => data.length > 0 || (receipts.length > 0 && !isUsualCategory(key)));

  // The request goes out before the page opens, so the page finds it under way and need not start
  // with a failure or ask again.
  function open({ uuid }: Receipt) {
    dispatch(actions.getSingleReceiptInWallet(uuid));
    NavigationService.navigate('ReceiptWalletDetail', { uuid });
  }

  return (
    <>
      <SectionList
        {...list}
        sections={shown}
        keyExtractor={({ uuid }) => uuid}
        stickySectionHeadersEnabled={false}
        initialNumToRender={8}
        windowSize={5}
        contentContainerStyle={styles.list}
        renderSectionHeader={({ section: { key: category } }) => (
          <View style={styles.heading}>
            <Typography variant="heading_md" headingLevel={2} style={styles.name}>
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
          </View>
        )}
        renderItem={({ item: receipt, index, section: { data } }) => {
          // Each section looks like one card though every row draws its own background. Of three
          // rows, the first rounds its top, the last its bottom and the middle one nothing; a
          // single row is first and last at once and rounds all four corners.
          const top = index === 0 ? radius : 0;
          const bottom = index === data.length - 1 ? radius : 0;
          return (
            <Box
              backgroundColor={backgroundColor}
              borderTopLeftRadius={top}
              borderTopRightRadius={top}
              borderBottomLeftRadius={bottom}
              borderBottomRightRadius={bottom}
            >
              {index > 0 && <Separator />}
              <ReceiptRow receipt={receipt} onPress={() => open(receipt)} />
            </Box>
          );
        }}
      />
      <QuestionDialog
        isVisible={deleted !== undefined}
        title={translate('RECEIPTS.DELETE_CATEGORY', { category: categoryName(deleted ?? '') })}
        description={translate('RECEIPTS.DELETE_CATEGORY_DESCRIPTION')}
        button={{ label: translate('RECEIPTS.DELETE'), variant: 'dangerPrimary', testID: 'confirm-delete' }}
        onAnswer={(isConfirmed) => {
          if (isConfirmed && deleted !== undefined) dispatch(actions.deleteCategoryWallet(deleted));
          // Either answer closes the question; the deletion is dispatched before the category is
          // forgotten.
          setDeleted(undefined);
        }}
      />
    </>
  );
}

/**
 * The name may shrink, so that a long one wraps instead of pushing the delete button out of the
 * heading.
 */
const styles = StyleSheet.create({
  list: { ...pageColumn, paddingHorizontal: 16, paddingBottom: 32 },
  heading: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 44,
    marginTop: 24,
    marginBottom: 4,
  },
  name: { flexShrink: 1 },
});
