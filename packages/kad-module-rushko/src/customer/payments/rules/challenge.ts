import { envConfig } from '../../../api/environment';

const originOf = (url: string) => (URL.canParse(url) ? new URL(url).origin : undefined);

/** The page is shown as the bank's own, so it must come over https; only a local payments service may use http. */
export function isValidPaymentChallengePayload(
  orderGroupId: string | null | undefined,
  digitalOrderId: string | null | undefined,
  url: string | null | undefined,
): url is string {
  if (!(orderGroupId || digitalOrderId) || !url || !URL.canParse(url)) return false;
  return (
    /^https:\/\//i.test(url) || (/^http:\/\//i.test(url) && originOf(url) === originOf(envConfig.PAYMENTS_BASE_URL))
  );
}
