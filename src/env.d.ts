declare const __VERSION__: string;

declare module 'virtual:app-config' {
  /** Null when the file is missing or can't be read. */
  const config: unknown;
  export default config;
}
