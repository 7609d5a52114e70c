export * from './bankCards';
export { isEmailAddress } from './email';
export { containsSupportedHtml, encodeHtmlEntities, hasVisibleHtmlText } from './html';
export { formatDate, rearrangeDummyPassportNumber, removeNonNumber } from './identity';
export { containsIgnoreCase, escapeRegex } from './matching';
export { getFormattedAmount } from './money';
export { formatAccessiblePrice, formatAccessibleRandValueText } from './spokenMoney';
export { pluralize, toTimeString } from './wording';
