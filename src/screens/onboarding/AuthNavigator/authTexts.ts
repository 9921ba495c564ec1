import { isEmptyObject } from 'es-toolkit';

import type { IAppConfig, IAuthScreen, IAuthTexts } from '@/config/appConfig';
import { imageUrl } from '@/config/origins';
import { recordOf, textOf } from '@/lumo/src/utils/serverData';
import { DIGITS_PATTERN, patternOf, PHONE_PATTERN } from '@/utils/loginPatterns';

const bannerImage = imageUrl('login');

/** What the login says when the configuration has no texts for it. */
const fallbackAuthConfig = {
  login: {
    title: 'Enter Your Phone Number',
    subtitle: 'An OTP will be sent to this for confirmation',
    cta: { label: 'Get OTP' },
    bannerImage,
  },
  enterOtp: {
    title: 'Verify your number',
    subtitle: 'OTP Sent to 9999999999',
    cta: { label: 'Verify Number' },
    bannerImage,
  },
  enterDetails: { title: 'Enter Your Details', cta: { label: 'Proceed' }, bannerImage },
} satisfies IAuthTexts;

const NAME_PATTERN = String.raw`^[A-Za-z\s]+$`;

/** Server data, made fit to be shown. */
function readScreen(screen: IAuthScreen | undefined, fallback: IAuthScreen & { cta: { label: string } }) {
  const { title, subtitle, cta, bannerImage: image, placeholderTextColor } = recordOf(screen) ?? fallback;
  return {
    title: textOf(title),
    subtitle: textOf(subtitle),
    cta: { label: textOf(recordOf(cta)?.label) || fallback.cta.label },
    bannerImage: textOf(image),
    placeholderTextColor: textOf(placeholderTextColor),
  };
}

/** Texts and patterns of the login's screens. A consultation has texts of its own. */
export function readAuthTexts({ authConfig, login }: IAppConfig, isFromConsult: boolean) {
  const configured = recordOf(isFromConsult ? authConfig?.consult : authConfig?.defaultConfig) ?? {};
  const texts: IAuthTexts = isEmptyObject(configured) ? fallbackAuthConfig : configured;
  return {
    login: {
      ...readScreen(texts.login, fallbackAuthConfig.login),
      mobileNumberPattern: patternOf(login?.mobileNumberPattern, PHONE_PATTERN),
      numberWithCharactersPattern: patternOf(texts.login?.numberWithCharactersPattern, DIGITS_PATTERN),
    },
    enterOtp: readScreen(texts.enterOtp, fallbackAuthConfig.enterOtp),
    enterDetails: {
      ...readScreen(texts.enterDetails, fallbackAuthConfig.enterDetails),
      firstNameWithCharacterPattern: patternOf(texts.enterDetails?.firstNameWithCharacterPattern, NAME_PATTERN),
      lastNameWithCharacterPattern: patternOf(texts.enterDetails?.lastNameWithCharacterPattern, NAME_PATTERN),
    },
  };
}
