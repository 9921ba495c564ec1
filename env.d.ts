/** Build settings. The bundler writes their values in, so each is read in full: process.env.EXPO_PUBLIC_BRAND. */
interface BuildSettings {
  /** "ZV", "RV" or "YL". */
  EXPO_PUBLIC_BRAND?: string;
  /** "PRODUCTION" or "STAGING". */
  EXPO_PUBLIC_ENV?: string;
}

declare const process: { env: BuildSettings };
