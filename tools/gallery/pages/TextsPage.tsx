import {
  CustomText,
  EmptyState,
  Fonts,
  SectionTitle,
  SectionTitleWithLink,
  SectionTitleWithSwitch,
} from 'kad-ui-library';
import { useState } from 'react';
import { View } from 'react-native';
import { Group } from '../Group';

export function TextsPage() {
  const [isOn, setIsOn] = useState(true);
  return (
    <>
      <Group title="Faces">
        {Object.values(Fonts).map((face) => (
          <CustomText key={face} value={`${face}  R 129.99`} fontFamily={face} fontSize={16} />
        ))}
      </Group>
      <Group title="Section titles">
        <SectionTitle title="Large" titleSize="large" />
        <SectionTitle title="Medium with a subtitle" subtitle="Delivered today between 14:00 and 15:00" />
        <SectionTitleWithLink title="Recent orders" linkConfig={{ label: 'see all', onPress: () => {} }} />
        <SectionTitleWithSwitch
          title="Allow generics where my doctor has named a brand that costs more"
          titleSize="small"
          switchConfig={{ isOn, onSwitchChange: setIsOn, accessibilityLabel: 'Allow generics' }}
        />
      </Group>
      <Group title="Empty state">
        <View style={{ height: 160 }}>
          <EmptyState title="No orders yet" description="What you order shows up here." />
        </View>
      </Group>
    </>
  );
}
