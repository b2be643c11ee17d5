import type { Named } from '@/appliances/model/ParameterName';

declare module '@/appliances/model/ParameterName' {
  /** The jug that stands on a blender. */
  interface StatusParameters extends Named<'jugType'> {}
}
