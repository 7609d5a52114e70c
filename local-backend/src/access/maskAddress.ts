const SECRETS =
  'token|refreshToken|accessToken|key|otp|mobileNumber|mobile|email|query|identifier|uid|birthdate|geopoint|latlng|origin|destination|input|place_id';

/** An address as it may stand in the log: without tokens and without anything that names a customer. */
export function maskAddress(address: string): string {
  return address
    .replace(/(\/customer-profile\/v2\/)[^/?]+/, '$1***')
    .replace(new RegExp(`([?&](?:${SECRETS})=)[^&]*`, 'gi'), '$1***');
}
