/*
 * Shows the parts that frame a screen: the navigator's header, a screen's own header bar, body
 * titles and curved sub-headers. No real navigator is involved. Two small objects stand in for its
 * navigation prop, and the headers differ by which of them they get, by their title and by their
 * variant.
 */
import {
  CuravoLogo,
  CustomText,
  ScreenBodyTitle,
  ScreenCurvedSubHeader,
  ScreenHeader,
  ScreenHeaderBar,
  ScreenSubHeaderContainer,
  ScreenWrapper,
  SearchIcon,
} from 'kad-ui-library';
import { View } from 'react-native';
import { Group } from '../Group';

/**
 * Offers just getState and goBack, with two routes in the state, as on a screen that was opened
 * from another. Going back does nothing, so pressing it leaves the gallery where it is. A header
 * that comes to use more of the navigation object needs it added here and in `first`.
 */
const deep = { getState: () => ({ routes: [1, 2] }), goBack: () => {} };
/**
 * A single route, as on the first screen of a stack. The header that gets it has a title in its
 * options and no `back`.
 */
const first = { getState: () => ({ routes: [1] }), goBack: () => {} };

/**
 * The fixed height gives the first group's header and wrapper a bounded space, as a device's
 * screen would. In the headers below, the title comes from `options` for the first route and from
 * `back` for the deeper ones.
 */
export function ScreensPage() {
  return (
    <>
      <Group title="A screen">
        <View style={{ height: 320 }}>
          <ScreenHeader navigation={deep} back={{ title: 'My Shop' }} />
          <ScreenWrapper>
            <ScreenBodyTitle title="My orders" icon={<SearchIcon size={40} />} />
            <CustomText value="What the screen shows." style={{ margin: 24 }} />
            <ScreenBodyTitle title="Frequently asked questions" icon={<SearchIcon size={40} />} />
          </ScreenWrapper>
        </View>
      </Group>
      <Group title="The navigator's header">
        <ScreenHeader navigation={first} options={{ title: 'Discover' }} />
        <ScreenHeader navigation={deep} back={{ title: 'kad-module-rushko-Home' }} marginLeft={16} />
        <ScreenHeader navigation={deep} back={{ title: 'My Profile' }} variant="light" />
      </Group>
      <Group title="A screen's own header">
        <ScreenHeaderBar
          navigation={deep}
          title="Payment"
          rightComponent={<CustomText value="Help" fontColor="white" />}
        />
        <ScreenHeaderBar navigation={deep} title="Payment" variant="light" />
        <ScreenHeaderBar navigation={deep} variant="curavo" centerComponent={<CuravoLogo />} />
      </Group>
      <Group title="Curved sub-header">
        <ScreenCurvedSubHeader title="My basket" />
        <ScreenCurvedSubHeader
          title="Prescriptions and scripts"
          variant="curavo"
          fontColor="#027D6A"
          primaryContentTopPadding={10}
          primaryContentBottomPadding={10}
          rightSlot={<SearchIcon size={40} hasBackgroundColor />}
        />
        <ScreenSubHeaderContainer>
          <CustomText value="Under the header" fontColor="white" />
        </ScreenSubHeaderContainer>
      </Group>
    </>
  );
}
