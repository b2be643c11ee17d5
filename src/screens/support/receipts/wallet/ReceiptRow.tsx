/*
 * Shows one receipt as a pressable row of the wallet list: an icon, the name with the day of
 * purchase below it, and the state of the warranty at the right. The warranty is not read from the
 * receipt but worked out on each render from the purchase date and the present day. The row keeps
 * no state and passes a press on to its parent.
 */
import { Box } from '@/_shared/design-system/components/Box';
import { ItemFrame } from '@/_shared/design-system/components/items/ItemFrame';
import { Remark } from '@/_shared/design-system/components/Remark';
import { Typography } from '@/_shared/design-system/components/Typography';
import type { SemanticColorKey } from '@/_shared/design-system/model/tokens/createSemanticTokens';
import { translate } from '@/app/core/translate';
import { useToday } from '@/app/core/useToday';
import { ReceiptIcon } from '@/generated/icons/signs';
import type { Receipt } from '@/services/model/records/Receipt';
import { dayInWords } from '../model/receiptDates';
import { warrantyEnd, warrantyState, type WarrantyState } from '../model/warranty';

/**
 * Typed as a Record over WarrantyState, so a state added there does not compile until it has a
 * colour here.
 */
export const warrantyColours: Record<WarrantyState, SemanticColorKey> = {
  VALID: 'kuv_sem_color_state_onSuccessContainer',
  ENDING: 'kuv_sem_color_state_onWarningContainer',
  OVER: 'kuv_sem_color_onSurface_secondary',
};

export function ReceiptRow({ receipt, onPress }: { receipt: Receipt; onPress: () => void }) {
  const today = useToday();
  const { receiptName, purchaseDate } = receipt;
  const end = warrantyEnd(purchaseDate);
  // Without an end there is no state either, and both the line with the end and the coloured label
  // are left out.
  const state = end && warrantyState(end, today);
  return (
    <ItemFrame onPress={onPress} testID="receipt">
      <Box
        width={44}
        height={44}
        alignItems="center"
        justifyContent="center"
        borderRadius={10}
        backgroundColorKey="kuv_sem_color_surface_mid"
      >
        <ReceiptIcon width={28} height={28} viewBox="0 0 32 32" />
      </Box>
      <Box flex={1}>
        <Typography variant="body_md_bold" numberOfLines={2}>
          {receiptName || translate('CVC.VIRTUAL_WALLET.MY_RECEIPT')}
        </Typography>
        <Remark>
          {purchaseDate
            ? translate('RECEIPTS.BOUGHT', { date: dayInWords(purchaseDate) })
            : translate('RECEIPTS.NO_DATE')}
        </Remark>
        {end && <Remark>{`${translate('RECEIPTS.WARRANTY_END')} ${dayInWords(end)}`}</Remark>}
      </Box>
      {state && (
        <Typography variant="body_sm_bold" colorKey={warrantyColours[state]}>
          {translate(`RECEIPTS.WARRANTY.${state}`)}
        </Typography>
      )}
    </ItemFrame>
  );
}
