import { useEffect, useState } from 'react';
import { Image, useWindowDimensions } from 'react-native';

const USUAL = 200;
/** The window's width for which the pictures were designed. */
const WINDOW = 1600;

/** The height of a picture, scaled to this window. */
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
