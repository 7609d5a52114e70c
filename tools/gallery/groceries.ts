import { settings } from 'kad-platform/settings';

/** A picture of the local shop, which the gallery starts for itself. */
export const shopPicture = (fileId: string) => `${settings.services.catalogue}/files/${fileId}`;

export const packPicture = (productNumber: number) => shopPicture(`pack-${String(productNumber).padStart(4, '0')}`);

export const groceries = { apple: packPicture(1), milk: packPicture(45), bread: packPicture(52) };
