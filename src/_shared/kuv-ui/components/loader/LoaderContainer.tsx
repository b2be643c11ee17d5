/*
 * Shows a spinner while something loads and the children once it has. The spinner is a Lottie
 * animation whose address is looked up by key, with a plain `Spinner` of the same size and colour
 * scheme as its `still`.
 */
import type { ReactNode } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';
import { Spinner } from '@/_shared/design-system/components/Spinner';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { translate } from '@/app/core/translate';
import { CachedLottieView } from '../animation/CachedLottieView';
import { useAssetAddress } from '../animation/useAssetAddress';

interface LoaderContainerProps {
  /**
   * The children aren't mounted while this is true, so turning it on again discards their state.
   */
  loading: boolean;
  /**
   * 40 for "large", the default, and 24 for "small", as width and height.
   */
  size?: 'small' | 'large';
  /**
   * Applies to the box around the spinner and not to the children.
   */
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** The spinner that the cloud offers, or a plain one. */
function LoadingSpinner({ size }: { size: number }) {
  const uri = useAssetAddress('ANIMAT', 'LOADING_SPINNER');
  return (
    <CachedLottieView
      autoPlay
      loop
      isEssential
      source={{ uri }}
      still={<Spinner size={size} color={colors.veniceBlu} />}
      style={{ width: size, height: size }}
    />
  );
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
      <LoadingSpinner size={size === 'large' ? 40 : 24} />
    </View>
  ) : (
    children
  );
