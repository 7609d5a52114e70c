import { useNavigation, useRoute } from '@react-navigation/native';
import { QuietPage } from 'kad-engine';
import { Button } from 'kad-ui-library';
import { lines } from 'kad-ui-library/artwork';
import { routeOf, Screens } from '../constants';
import { resetToHome } from '../navigation/resets';

/** In place of a page that the shop doesn't have yet. */
export function ComingPage() {
  const navigation = useNavigation();
  const firstOfTab = tabPages.get(useRoute().name);
  if (firstOfTab) return <QuietPage {...firstOfTab} />;

  const goBack = () => (navigation.canGoBack() ? navigation.goBack() : resetToHome());
  return (
    <QuietPage
      drawing={lines.sparkle}
      title="We’re still setting this up"
      text="This part of the shop opens soon. Thank you for your patience."
    >
      <Button variant="primary" title="Go Back" onPress={goBack} />
    </QuietPage>
  );
}

const tabPages = new Map<string, { drawing: string; title: string; text: string }>([
  [
    routeOf(Screens.Home),
    {
      drawing: lines.house,
      title: 'Fresh shelves are on their way',
      text: 'Soon you will find the deals of the week and your favourites here.',
    },
  ],
  [
    routeOf(Screens.Discover),
    {
      drawing: lines.magnifier,
      title: 'Looking for something?',
      text: 'Search and all departments will be waiting for you here.',
    },
  ],
  [
    routeOf(Screens.MyShop),
    {
      drawing: lines.heart,
      title: 'A shop of your own',
      text: 'Your lists and the things you buy often will be kept here.',
    },
  ],
  [
    routeOf(Screens.Basket),
    {
      drawing: lines.basket,
      title: 'Your basket is empty',
      text: 'What you choose will be gathered here.',
    },
  ],
]);
