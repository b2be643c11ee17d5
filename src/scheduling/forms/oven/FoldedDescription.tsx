/*
 * Shows a description that is cut when long, with a button to unfold it and fold it again; a low
 * window gets a single line and no button.
 */
import { useState } from 'react';
import { Text, useWindowDimensions } from 'react-native';
import { useDesignSystem } from '@/_shared/design-system/components/DesignSystemProvider';
import { Typography } from '@/_shared/design-system/components/Typography';
import { translate } from '@/app/core/translate';

const LONG = 95;
const ELLIPSIS = '...';
const SHORT_WINDOW = 667;

/** Collapsed to one line, as small screens have no room for more. */
export function FoldedDescription({ text }: { text: string }) {
  const { colors } = useDesignSystem().semanticTkn;
  // Without the button nothing can unfold the text here, so a long one stays cut.
  const isCramped = useWindowDimensions().height <= SHORT_WINDOW;
  const [isFolded, setIsFolded] = useState(true);
  // A text of 95 characters is already long: 92 of them and the three dots make 95 again. One of
  // 94 is shown whole.
  const isLong = text.length >= LONG;
  return (
    <Typography variant="body_md_regular" numberOfLines={isCramped ? 1 : 5}>
      {isLong && isFolded ? text.slice(0, LONG - ELLIPSIS.length) + ELLIPSIS : text}
      {isLong && !isCramped && (
        <Text
          accessibilityRole="button"
          onPress={() => setIsFolded(!isFolded)}
          style={{ color: colors.kuv_sem_color_accent_primary }}
        >
          {`  ${translate(isFolded ? 'GLOBALS.GENERAL.MORE' : 'GLOBALS.GENERAL.LESS')}`}
        </Text>
      )}
    </Typography>
  );
}
