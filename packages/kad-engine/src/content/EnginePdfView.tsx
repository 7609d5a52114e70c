import { PdfView } from 'kad-platform/pdf';
import type { PdfViewProps } from 'kad-platform/pdf/types';
import { View } from 'react-native';
import { useAuthenticatedSource } from './useAuthenticatedSource';

interface EnginePdfViewProps extends PdfViewProps {
  /** Sends the customer's live token with the source's headers, to a configured origin only. */
  authenticated?: boolean;
}

export function EnginePdfView({ authenticated, ...pdf }: EnginePdfViewProps) {
  const withToken = useAuthenticatedSource(authenticated ? pdf.source : undefined);
  const source = authenticated ? withToken : pdf.source;
  return source ? <PdfView {...pdf} source={source} /> : <View style={pdf.style} />;
}
