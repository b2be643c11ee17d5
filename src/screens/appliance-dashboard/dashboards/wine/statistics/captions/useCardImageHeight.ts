import { useEffect, useState } from 'react';
import { Image, useWindowDimensions } from 'react-native';

const USUAL = 200;
/** The window for which the pictures are made. */
const WINDOW = 1600;

/** How high a picture stands in this window. */
export function useCardImageHeight(address: string): number {
  const [natural, setNatural] = useState<number>();
  const { height } = useWindowDimensions();
  useEffect(() => {
    if (!address) return;
    let isWanted = true;
    const keep = (size?: number) => isWanted && setNatural(size);
    Image.getSize(
      address,
      (_, size) => keep(size),
      () => keep(undefined),
    );
    return () => {
      isWanted = false;
    };
  }, [address]);
  return address && natural ? (natural * height) / WINDOW : USUAL;
}
