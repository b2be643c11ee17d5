import type { ReactNode } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';
import { Spinner } from '@/_shared/design-system/components/Spinner';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { translate } from '@/app/core/translate';

interface LoaderContainerProps {
  loading: boolean;
  size?: 'small' | 'large';
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** Shows that something loads, in the place where it will be. */
export const LoaderContainer = ({ loading, size = 'large', style, children }: LoaderContainerProps) =>
  loading ? (
    <View
      accessible
      accessibilityRole="progressbar"
      accessibilityLabel={translate('DS.ACCESSIBILITY.LOADING')}
      aria-busy
      style={[{ alignItems: 'center', justifyContent: 'center', padding: 16 }, style]}
    >
      <Spinner size={size === 'large' ? 40 : 24} color={colors.veniceBlu} />
    </View>
  ) : (
    children
  );
