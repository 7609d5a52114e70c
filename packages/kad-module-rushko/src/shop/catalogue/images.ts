import { settings } from 'kad-platform/settings';

export function getImageURIFromFileId(fileId?: string): string {
  return fileId ? `${settings.services.catalogue}/files/${encodeURIComponent(fileId)}` : '';
}

/** The size counts only when both sides are given. */
export function getImageURIUsingDimensions(height?: number, width?: number, fileId?: string | null): string {
  if (!fileId) return '';
  const size = height && width ? `?width=${width}&height=${height}` : '';
  return `${settings.services.catalogue}/v2/files/${encodeURIComponent(fileId)}${size}`;
}

export interface Mission {
  imageLarge?: string;
  imageMedium?: string;
  imageSmall?: string;
}

/** Nothing uses it yet. */
export function mapMission<Fields extends Mission>(mission: Fields) {
  return {
    ...mission,
    largeImageURI: getImageURIFromFileId(mission.imageLarge),
    mediumImageURI: getImageURIFromFileId(mission.imageMedium),
    smallImageURI: getImageURIFromFileId(mission.imageSmall),
  };
}
