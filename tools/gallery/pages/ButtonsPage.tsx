import { AddIcon, BackButtonArrow, Button, Checkbox, Switch } from 'kad-ui-library';
import { useState } from 'react';
import { View } from 'react-native';
import { Group } from '../Group';

const variants = ['primary', 'secondary', 'ecommerce', 'ecommerceSecondary', 'link'] as const;
const row = { flexDirection: 'row', gap: 16, alignItems: 'center' } as const;

export function ButtonsPage() {
  const [isOn, setIsOn] = useState(true);
  const [isChecked, setIsChecked] = useState(true);
  return (
    <>
      {variants.map((variant) => (
        <Group key={variant} title={variant}>
          <Button variant={variant} title="Add to Basket" />
          <Button variant={variant} title="Add to Basket" disabled />
        </Group>
      ))}
      <Group title="outlined, negative">
        <Button variant="primary" title="Outlined primary" outlined />
        <Button variant="secondary" title="Outlined secondary" outlined />
        <Button variant="primary" title="Outlined and disabled" outlined disabled />
        <Button variant="primary" title="Negative" negative />
      </Group>
      <Group title="plain">
        <View style={row}>
          <Button title="Plain" titleColor="white" />
          <Button title="Disabled" disabled />
          <Button title="Round" titleColor="white" borderRadius={24} buttonColor="#161C23" />
        </View>
      </Group>
      <Group title="with icons">
        <Button variant="primary" title="Back" LeadingIcon={<BackButtonArrow />} />
        <Button
          variant="primary"
          title="Deliver everything together tomorrow morning"
          LeadingIcon={<BackButtonArrow />}
          paddingHorizontal={16}
        />
        <Button variant="primary" outlined title="Add a card" Icon={<AddIcon size={24} color="#161C23" />} />
      </Group>
      <Group title="Switch and checkbox">
        <View style={row}>
          <Switch isOn={isOn} onSwitchChange={setIsOn} accessibilityLabel="Offers" />
          <Switch isOn={!isOn} onSwitchChange={(isNowOn) => setIsOn(!isNowOn)} accessibilityLabel="Other offers" />
          <Checkbox isChecked={isChecked} setIsChecked={setIsChecked} accessibilityLabel="Accept" />
          <Checkbox isChecked={!isChecked} setIsChecked={(is) => setIsChecked(!is)} accessibilityLabel="Decline" />
          <Checkbox isChecked setIsChecked={setIsChecked} color="#3DA960" disabled accessibilityLabel="Fixed" />
        </View>
      </Group>
    </>
  );
}
