/** The bundler's asset id of a picture. */
declare module '*.webp' {
  const asset: number;
  export default asset;
}

declare module '*.mp4' {
  const asset: number;
  export default asset;
}
