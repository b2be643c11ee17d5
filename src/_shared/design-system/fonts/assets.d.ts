/** The bundler's number of a file, or its address. */
declare module '*.ttf' {
  const asset: number | string;
  export default asset;
}
