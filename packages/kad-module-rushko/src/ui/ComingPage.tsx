/*
 * Fills a route that has no page of its own yet. The route's name decides which of two looks is
 * drawn: the first page of a tab gets its own drawing and words, every other route a common text
 * with a way back. The tab pages stand in a map below the component, which is fine because it is
 * read only when the component renders, after the module has loaded.
 */
import { useNavigation, useRoute } from '@react-navigation/native';
import { QuietPage } from 'kad-engine';
import { Button } from 'kad-ui-library';
import {
  appleLine,
  basketLine,
  bottleLine,
  cupcakeLine,
  drumstickLine,
  fileLine,
  heartLine,
  houseLine,
  leafLine,
  magnifierLine,
  sparkleLine,
  starLine,
} from 'kad-ui-library/artwork';
import type { ComponentProps } from 'react';
import { routeOf, Screens } from '../constants';
import { goBackOrHome } from '../navigation/resets';

/** In place of a page that the shop doesn't have yet. */
export function ComingPage() {
  const navigation = useNavigation();
  // Both hooks run before the early return, as React needs them in the same order on each render.
  const firstOfTab = tabPages.get(useRoute().name);
  // The first page of a tab gets no button, since the tabs themselves lead elsewhere.
  if (firstOfTab) return <QuietPage {...firstOfTab} />;

  return (
    <QuietPage
      drawing={sparkleLine}
      title="We’re still setting this up"
      text="This part of the shop opens soon. Thank you for your patience."
    >
      <Button variant="primary" title="Go Back" onPress={() => goBackOrHome(navigation)} />
    </QuietPage>
  );
}

/**
 * Keys must be built with routeOf, because they are compared with the full name of the current
 * route. A key in another form would never match, and that tab would show the common text with its
 * "Go Back" button.
 */
const tabPages = new Map<string, ComponentProps<typeof QuietPage>>([
  [
    routeOf(Screens.Home),
    {
      drawing: houseLine,
      company: [appleLine, cupcakeLine, leafLine],
      title: 'Fresh shelves are on their way',
      text: 'Soon you will find the deals of the week and your favourites here.',
    },
  ],
  [
    routeOf(Screens.Discover),
    {
      drawing: magnifierLine,
      company: [drumstickLine, bottleLine, appleLine],
      title: 'Looking for something?',
      text: 'Search and all departments will be waiting for you here.',
    },
  ],
  [
    routeOf(Screens.MyShop),
    {
      drawing: heartLine,
      company: [fileLine, starLine, cupcakeLine],
      title: 'A shop of your own',
      text: 'Your lists and the things you buy often will be kept here.',
    },
  ],
  [
    routeOf(Screens.Basket),
    {
      drawing: basketLine,
      company: [appleLine, bottleLine, leafLine],
      title: 'Your basket is empty',
      text: 'What you choose will be gathered here.',
    },
  ],
]);
