/** The bundler's number of a picture. */
declare module '*.webp' {
  const asset: number;
  export default asset;
}
