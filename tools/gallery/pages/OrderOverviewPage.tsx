/*
 * Shows the order overview section in its three brands, with varying numbers of items, pictures
 * and claims. The page has no state, and all its presses go to an empty function.
 */
import {
  BrindleHyperOrderOverviewSection,
  BrindleOrderOverviewSection,
  CuravoOrderOverviewSection,
} from 'kad-ui-library';
import { View } from 'react-native';
import { Group } from '../Group';
import { groceries } from '../groceries';

const nothing = () => {};
const { apple, bread, milk } = groceries;
/**
 * Used as it is for an open claim; the last section copies it and adds `pending`, so both differ
 * in that alone.
 */
const claim = { title: 'Covered by your medical aid', mainText: 'R 128.50', actionLabel: 'Claim', onPress: nothing };

export function OrderOverviewPage() {
  // The negative margin lets the sections reach 16 further out on both sides than the group's
  // other content would.
  return (
    <Group title="What a delivery holds">
      <View style={{ marginHorizontal: -16 }}>
        <BrindleOrderOverviewSection
          numberOfItems={12}
          imageUris={[apple, bread, milk, bread, apple, milk]}
          onPressHeader={nothing}
        />
        <BrindleHyperOrderOverviewSection numberOfItems={1} onPressHeader={nothing} />
        <CuravoOrderOverviewSection numberOfItems={2} imageUris={[milk, milk]} onPressHeader={nothing} />
        <CuravoOrderOverviewSection numberOfItems={2} claimConfig={claim} onPressHeader={nothing} />
        <CuravoOrderOverviewSection
          numberOfItems={2}
          claimConfig={{ ...claim, pending: true }}
          onPressHeader={nothing}
        />
      </View>
    </Group>
  );
}
