/*
 * Tests photo picking inside a shop opened with the returns feature and its backend service, while
 * the image picker itself is mocked. The first test drives the hook through a small screen of its
 * own and follows one run of failures up to a usable photo. The second goes through the uploader's
 * sheet and checks when the library opens.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { safeNavigate } from 'kad-engine';
import { imagePicker } from 'kad-platform/image-picker';
import { returnsService } from 'local-backend/src/returns/service';
import { Text } from 'react-native';
import { openShop } from '../../../customer/orders/testing';
import { returnsFeature } from '../../returns/feature';
import { ProductMediaUploader } from './ProductMediaUploader';
import { usePhotoPicker } from './usePhotoPicker';

/**
 * The size is exactly the largest that passes: 5 MB counts as 5,000,000 bytes here, so one byte
 * more is refused below.
 */
const PHOTO = { path: 'file:///photo.jpg', data: 'QUJD', mime: 'image/jpeg', size: 5_000_000, width: 800, height: 600 };

test('a photo that cannot be used is explained, and its source opens again', async () => {
  const onPhoto = jest.fn();
  function TellUsMoreScreen() {
    const open = usePhotoPicker(onPhoto);
    return (['camera', 'library'] as const).map((source) => (
      <Text key={source} onPress={() => open(source)}>
        {source}
      </Text>
    ));
  }
  const shop = await openShop(
    '+27820000001',
    { TellUsMoreScreen },
    { features: [returnsFeature], services: [returnsService] },
  );
  await shop.does(() => safeNavigate('kad-module-rushko-TellUsMoreScreen', {}));
  const opens = (source: string) => shop.does(() => fireEvent.press(screen.getByText(source)));
  const dialog = () => shop.store.getState().ui.modal.config;

  // The answers are used up in order: cancelled, too large, without data, usable. The two presses
  // on "library" take the first two, and the buttons of the two dialogs take the others.
  jest
    .spyOn(imagePicker, 'openLibrary')
    .mockRejectedValueOnce(new Error('The customer cancelled the choice'))
    .mockResolvedValueOnce([{ ...PHOTO, size: 5_000_001 }])
    .mockResolvedValueOnce([{ ...PHOTO, data: null }])
    .mockResolvedValueOnce([PHOTO]);
  // A cancelled choice is no error to the customer, so no dialog may appear.
  await opens('library');
  expect(shop.sees().dialog).toBeUndefined();

  await opens('library');
  // Each pass checks the dialog left by the previous answer, then presses its button, which opens
  // the library again and brings the next answer.
  for (const [title, primaryActionText] of [
    ['File Too Large', 'Retake'],
    ['Something Went Wrong', 'Try Again'],
  ]) {
    expect(dialog()).toMatchObject({ isVisible: true, title, primaryActionText });
    await shop.does(() => dialog().primaryAction?.());
  }
  // One call in all proves that the refused files never reached the owner.
  expect(onPhoto.mock.calls).toEqual([[{ image: 'QUJD', fileType: 'image/jpeg' }]]);

  jest.spyOn(imagePicker, 'checkCameraPermission').mockResolvedValue('blocked');
  await opens('camera');
  expect(dialog()).toMatchObject({
    isVisible: true,
    title: 'Camera Access Denied',
    primaryActionText: 'Open Settings',
  });
});

test('the library opens once the sheet that offers it has slid away', async () => {
  // The reset drops calls and answers left on the spy by the test above, which would upset the
  // count below.
  const openLibrary = jest.spyOn(imagePicker, 'openLibrary').mockReset().mockResolvedValue([PHOTO]);
  const uploader = <ProductMediaUploader onImagesChange={() => {}} scrollToUploadImage={() => {}} />;
  const shop = await openShop(
    '+27820000001',
    { TellUsMoreScreen: () => uploader },
    { features: [returnsFeature], services: [returnsService] },
  );
  await shop.does(() => safeNavigate('kad-module-rushko-TellUsMoreScreen', {}));
  await shop.does(() => fireEvent.press(screen.getByText('Add')));
  await shop.does(() => fireEvent.press(screen.getByText('Choose from library')));
  // The press alone must not open the library; it may do so only after time has passed.
  expect(openLibrary).not.toHaveBeenCalled();
  await shop.pass(1000);
  expect(openLibrary).toHaveBeenCalledTimes(1);
});
