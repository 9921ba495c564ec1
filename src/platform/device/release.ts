/** The release: app.config.ts writes it into the phones' builds, and the browser takes it from here. */
export const RELEASE = { version: '1.0.0', build: 1 };
