import { screen } from '@testing-library/react-native';
import { safeNavigate } from 'kad-engine';
import { listsService } from 'local-backend/src/lists/service';
import { getMyListByUserId, updateMyListName } from '../../../customer/lists/api';
import { currentUserId } from '../../../customer/lists/listActions';
import { openShop } from '../../../customer/orders/testing';
import { listsFeature } from '../feature';
import { MyShop } from './MyShop';

test('a list keeps its new name, although an older load ends later', async () => {
  const shop = await openShop('+27820000001', { MyShop }, { features: [listsFeature], services: [listsService] });
  const visit = async () => {
    await shop.does(() => safeNavigate('kad-module-rushko-Home'));
    await shop.does(() => safeNavigate('kad-module-rushko-MyShop'));
  };
  const older = shop.backend.holdNext('/get-lists');
  await visit();
  await shop.does(async () => {
    const list = (await getMyListByUserId(currentUserId())).result?.lists?.find(({ Name }) => Name === 'Weekly Basics');
    await updateMyListName({ listId: list?.id ?? '', name: 'Party' });
  });
  await visit();
  expect(screen.getByLabelText('Party')).toBeTruthy();

  await shop.does(async () => (await older).deliver());
  expect(screen.getByLabelText('Party')).toBeTruthy();
});
