import type { Named } from '@/appliances/model/ParameterName';

declare module '@/appliances/model/ParameterName' {
  /** The type of jug on a blender. */
  interface StatusParameters extends Named<'jugType'> {}
}
