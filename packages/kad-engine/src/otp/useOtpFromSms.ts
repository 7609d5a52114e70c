import { listenForSms } from 'kad-platform/sms-code';
import { useEffect, useState } from 'react';
import { codeIn } from './codeIn';

/** The one-time PIN of the first suitable SMS; empty until it arrives, and always where no SMS can be read. */
export function useOtpFromSms(): string {
  const [code, setCode] = useState('');
  useEffect(() => {
    if (code) return;
    return listenForSms((text) => setCode(codeIn(text)));
  }, [code]);
  return code;
}
