import { useNavigation, useRoute } from '@react-navigation/native';
import { Button } from 'kad-ui-library';
import {
  appleLine,
  basketLine,
  bottleLine,
  cupcakeLine,
  fileLine,
  heartLine,
  leafLine,
  sparkleLine,
  starLine,
} from 'kad-ui-library/artwork';
import type { ComponentProps } from 'react';
import { BottomTabId, TAB_STACK } from '../constants';
import { engineCore } from '../core/EngineCore';
import { MessagePage } from './MessagePage';

/** In place of a page that the shop doesn't have yet. */
export function ComingPage() {
  const navigation = useNavigation();
  const { name } = useRoute();
  const tab = engineCore.getScreen(name)?.bottomTabId;
  const isFirstOfTab = engineCore.getInitialisedScreens().find(({ bottomTabId }) => bottomTabId === tab)?.name === name;
  const tabPage = tab && isFirstOfTab && tabPages.get(tab);
  if (tabPage) return <MessagePage {...tabPage} />;

  const goBack = () =>
    navigation.canGoBack() ? navigation.goBack() : navigation.reset({ index: 0, routes: [{ name: TAB_STACK }] });

  return (
    <MessagePage
      drawing={sparkleLine}
      title="We’re still setting this up"
      text="This part of the shop opens soon. Thank you for your patience."
    >
      <Button variant="primary" title="Go Back" onPress={goBack} />
    </MessagePage>
  );
}

const tabPages = new Map<BottomTabId, ComponentProps<typeof MessagePage>>([
  [
    BottomTabId.MyShop,
    {
      drawing: heartLine,
      accents: [fileLine, starLine, cupcakeLine],
      title: 'A shop of your own',
      text: 'Your lists and the things you buy often will be kept here.',
    },
  ],
  [
    BottomTabId.Basket,
    {
      drawing: basketLine,
      accents: [appleLine, bottleLine, leafLine],
      title: 'Your basket is empty',
      text: 'What you choose will be gathered here.',
    },
  ],
]);
