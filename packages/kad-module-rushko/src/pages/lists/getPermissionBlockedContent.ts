/** The texts of the dialog that leads to the phone's settings, for a refusal of the camera service. */
export function getPermissionBlockedContent({ message }: { message?: string | null }) {
  return message?.toLowerCase().includes('camera')
    ? {
        title: 'Camera Access Denied',
        message: 'In order to take a photo, please allow the Rushko app access to your camera.',
      }
    : {
        title: 'Photo Library Access',
        message: 'In order to choose a photo, please allow the Rushko app access to your photo library.',
      };
}
