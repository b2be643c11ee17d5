/** The bundler's asset id of a file, or its URL. */
declare module '*.ttf' {
  const asset: number | string;
  export default asset;
}
