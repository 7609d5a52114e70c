import { fileNameFor, showToast, ToastyType } from 'kad-engine';
import { downloadFile } from 'kad-platform/downloads';
import { Platform } from 'react-native';
import { isSafeLeafletUrl, pdfUrlOf } from './leafletAddresses';

const PDF = 'application/pdf';
const LONGEST_NAME = 96;

export async function downloadLeaflet(name: string, url: string) {
  // `fileNameFor` keeps only what follows the last slash, but here the slash is part of a title.
  const fileName = fileNameFor(`${name.replace(/[/\\?#]/g, '-').slice(0, LONGEST_NAME)}.pdf`, PDF);
  try {
    if (!isSafeLeafletUrl(url)) throw new Error('This kind of address is not downloaded');
    await downloadFile({ url: pdfUrlOf(url), fileName, mimeType: PDF });
    if (Platform.OS === 'ios') showToast({ message: 'Leaflet saved to Files', type: ToastyType.Success });
  } catch {
    // Android's download manager tells the outcome itself.
    if (Platform.OS === 'android') return;
    showToast({ message: "We couldn't download this leaflet. Please try again.", type: ToastyType.Error });
  }
}
