import { LOGIN_PARAMS, utmTracking } from '../attribution';

/** Where the customer came from, as the back end wants it with a login. */
export async function readAttributionFields(): Promise<Record<string, string>> {
  const [source, medium, campaign, click] = await Promise.all(LOGIN_PARAMS.map(utmTracking.getUtmPram));
  const utmSource = source?.value ?? '';
  return {
    utmSource,
    lastUtmSource: source?.lastValue ?? '',
    ...(utmSource === 'trackier' && { clickId: click?.value ?? '' }),
    utmMedium: medium?.value ?? '',
    utmCampaign: campaign?.value ?? '',
  };
}
