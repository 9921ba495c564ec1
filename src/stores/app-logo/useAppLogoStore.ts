import { create } from 'zustand';

interface IAppLogo {
  /** Address of the picture in place of the brand's own logo, null for that one. */
  logoUrl: string | null;
  logoWidth: number;
  logoHeight: number;
}

interface IAppLogoStore extends Partial<IAppLogo> {
  /** A size that the record leaves out is unknown afterwards, not the usual one. */
  setLogo: (logo: Partial<IAppLogo>) => void;
  clearLogo: () => void;
}

const BRAND_LOGO: IAppLogo = { logoUrl: null, logoWidth: 50, logoHeight: 50 };

export const useAppLogoStore = create<IAppLogoStore>((set) => ({
  ...BRAND_LOGO,
  setLogo: ({ logoUrl, logoWidth, logoHeight }) => set({ logoUrl, logoWidth, logoHeight }),
  clearLogo: () => set(BRAND_LOGO),
}));
