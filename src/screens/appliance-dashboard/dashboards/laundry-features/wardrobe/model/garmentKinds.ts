/*
 * Defines the kinds of garments and maps any stored value to one of them and to its packaged
 * picture.
 */
import { packagedAddress } from '@/media/pictures/model/contentPicture';

export const garmentKinds = ['TOP', 'TROUSERS', 'DRESS', 'KNIT', 'COAT', 'SPORT', 'UNDERWEAR', 'HOME'] as const;

/** Unknown kinds are treated as the first one. */
export const kindOf = (kind: unknown) => garmentKinds.find((known) => known === kind) ?? garmentKinds[0];

/**
 * 'KNIT' leads to garment-KNIT, a missing kind to garment-TOP.
 */
export const garmentPicture = (kind: unknown) => ({ uri: packagedAddress(`garment-${kindOf(kind)}`) });
