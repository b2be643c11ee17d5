import { useIsFocused } from '@react-navigation/native';
import { useState, type PropsWithChildren } from 'react';
import { View } from 'react-native';
import { Box } from '@/_shared/design-system/components/Box';
import { useKeepClear } from '@/_shared/design-system/components/sheet/sheetClearance';
import { FadingFoot } from '@/programs/detail/components/FadingFoot';

/** The row of a page's buttons. The toast that tells why one is disabled stands above it, not over the way back. */
export function GuidedFoot({ children }: PropsWithChildren) {
  const [height, setHeight] = useState(0);
  useKeepClear(useIsFocused(), height, height);
  return (
    <View onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}>
      <FadingFoot>
        <Box flexDirection="row" alignItems="center" gap={12}>
          {children}
        </Box>
      </FadingFoot>
    </View>
  );
}
