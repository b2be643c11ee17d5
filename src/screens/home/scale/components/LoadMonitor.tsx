/*
 * Shows the current load against the capacity as figures and as a bar, with a notice when the drum
 * is full or overloaded. It derives nothing itself: the figures arrive in the user's unit and the
 * status already decided, both from useLoad.
 */
import { Box } from '@/_shared/design-system/components/Box';
import { Typography } from '@/_shared/design-system/components/Typography';
import { Spoken } from '@/app/core/Spoken';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { translate } from '@/app/core/translate';
import { WeightIcon } from '@/generated/icons/widgetPages';
import type { Load } from '../model/load';
import { scaleNumber } from '../model/mass';

/**
 * Must have an entry for each VirtualScaleLoadStatus; undefined means that no notice is shown.
 */
const notices = {
  REGULAR: undefined,
  FULL: { text: 'HUBS.VIRTUAL_SCALE.FULL_CAPACITY', color: colors.easternBlu },
  OVERLOAD: { text: 'HUBS.VIRTUAL_SCALE.OVERLOAD_CAPACITY', color: colors.orangeRed },
};

/**
 * The bar is capped while the figures aren't: 10 kg in an 8 kg drum is 125 %, which gives a full
 * bar in the overload colour beside "10,00 / 8,00 kg". The full status changes the notice but not
 * the bar's colour.
 */
export function LoadMonitor({ currentLoad, maxLoadCapacity, unitSymbol, percentage, status }: Load) {
  const notice = notices[status];
  return (
    <Box gap={8}>
      {notice && (
        <Spoken text={translate(notice.text)}>
          <Typography variant="body_md_bold" color={notice.color} numberOfLines={2}>
            {translate(notice.text)}
          </Typography>
        </Spoken>
      )}
      <Box flexDirection="row" alignItems="center" gap={8}>
        <WeightIcon />
        <Box flex={1}>
          <Typography variant="body_md_regular">{translate('HUBS.VIRTUAL_SCALE.BASKET_FILLING')}</Typography>
        </Box>
        <Typography variant="body_md_bold">
          {`${scaleNumber(currentLoad)} / ${scaleNumber(maxLoadCapacity)}\u00A0${unitSymbol}`}
        </Typography>
      </Box>
      <Box height={8} borderRadius={4} backgroundColor={colors.alto}>
        <Box
          height={8}
          width={`${Math.min(percentage, 100)}%`}
          borderRadius={4}
          backgroundColor={status === 'OVERLOAD' ? colors.orangeRed : colors.veniceBlu}
        />
      </Box>
    </Box>
  );
}
