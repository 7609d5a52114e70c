import type { WebViewError } from 'kad-platform/web-view/types';

export function createWebviewError({ url, description, code, statusCode, domain }: WebViewError): Error {
  const pieces = [
    `WebView error at ${url}`,
    `Description: ${description}`,
    typeof code === 'number' && `Code: ${code}`,
    typeof statusCode === 'number' && `Status: ${statusCode}`,
    domain && `Domain: ${domain}`,
  ];
  return new Error(pieces.filter(Boolean).join(' | '));
}
