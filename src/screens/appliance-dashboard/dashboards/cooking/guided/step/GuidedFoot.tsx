import { useIsFocused } from '@react-navigation/native';
import { useState, type PropsWithChildren } from 'react';
import { View } from 'react-native';
import { Box } from '@/_shared/design-system/components/Box';
import { useKeepClear } from '@/_shared/design-system/components/sheet/sheetClearance';
import { FadingFoot } from '@/programs/detail/components/FadingFoot';

/**
 * The bottom buttons of a page. The toast with a disabled button's reason is placed above this row, so that it doesn't
 * cover the back button.
 */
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
