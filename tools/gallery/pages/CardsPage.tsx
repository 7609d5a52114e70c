import {
  AddIcon,
  BannerCard,
  Chip,
  EditIcon,
  InformationCard,
  PendingIcon,
  ProfileAvatar,
  QuickLink,
  RoundedIconContainer,
  SelecetableImageTile,
  StatusTag,
  Tracker,
  TrashIcon,
} from 'kad-ui-library';
import { useState } from 'react';
import { View } from 'react-native';
import { Group } from '../Group';

const nothing = () => {};
const row = { flexDirection: 'row', gap: 16, alignItems: 'center' } as const;
/** A picture without a file. */
const drawing = (colour: string) => ({
  uri: `data:image/svg+xml,${encodeURIComponent(
    `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 48 48"><rect width="48" height="48" rx="12" fill="${colour}"/><circle cx="24" cy="24" r="10" fill="white"/></svg>`,
  )}`,
});

export function CardsPage() {
  const [tile, setTile] = useState(0);
  return (
    <>
      <Group title="Banner card">
        <BannerCard
          leftSlot={
            <RoundedIconContainer>
              <TrashIcon size={20} />
            </RoundedIconContainer>
          }
          primaryText="Remove photo"
          showChevron
          onPress={nothing}
        />
        <BannerCard primaryText="Medical aid" secondaryText="Member since 2019" rightLabel="Edit" onPress={nothing} />
        <BannerCard
          primaryText="A very long name of a patient who has many names and goes by all of them"
          primaryTextNumberOfLines={1}
          secondaryText="Without an action"
          borderWidth={1}
          rightSlot={<ProfileAvatar fullName="Thandi Mokoena" size={{ conatinerSize: 40, fontSize: 15 }} />}
        />
      </Group>
      <Group title="Avatar">
        <View style={row}>
          <ProfileAvatar fullName="Thandi Mokoena" />
          <ProfileAvatar />
          <ProfileAvatar fullName="Pieter" image={drawing('#38A8AE')} avatarBadge={drawing('#FF8E32')} />
          <ProfileAvatar fullName="Broken Picture" image={{ uri: 'data:image/png,none' }} />
        </View>
      </Group>
      <Group title="Image tile and status tag">
        <View style={{ flexDirection: 'row' }}>
          {['Myself', 'My child', 'Someone else'].map((label, place) => (
            <SelecetableImageTile
              key={label}
              label={label}
              image={drawing('#00A289')}
              isSelected={tile === place}
              onPress={() => setTile(place)}
            />
          ))}
        </View>
        <StatusTag label="Ready to collect" />
        <StatusTag
          label="Profile is being checked"
          icon={<PendingIcon color="#9F5A22" />}
          backgroundColor="#FFF2D1"
          fontColor="#9F5A22"
        />
      </Group>
      <Group title="Information card">
        <InformationCard
          hasBorder
          title="Thandi Mokoena"
          subtitle="Main member"
          profileAvatar={{ fullName: 'Thandi Mokoena' }}
          buttonConfig={{ title: 'Edit', icon: <EditIcon size={16} />, onPress: nothing }}
          sections={[
            {
              hasBottomDivider: true,
              items: [
                { title: 'Scheme', body: 'Open Health' },
                { title: 'Plan', body: 'Comprehensive' },
                { title: 'Address', body: '12 Long Street, Cape Town, 8001', isFullRow: true },
              ],
            },
            { items: [{ title: 'Dependant code', body: '00' }] },
          ]}
        />
      </Group>
      <View style={{ marginHorizontal: -16, padding: 16, gap: 24, backgroundColor: '#F4F6F8' }}>
        <Group title="Chip">
          <Chip value="Where is my order?" onPress={nothing} />
          <Chip value="Add two loaves of brown bread" variant="dark" position="end" />
        </Group>
        <Group title="Tracker">
          <Tracker
            title="Your script is being checked"
            userAvatarDetails={{ fullName: 'Thandi Mokoena' }}
            eta={{ message: 'Ready by 14:30' }}
            onPress={nothing}
          />
          <Tracker
            title="Your medicine is ready"
            secondaryButtonDetails={{
              title: 'View script',
              buttonStyles: {
                buttonColor: 'transparent',
                titleColor: '#00A289',
                fontSize: 12,
                height: 24,
                width: 'auto',
              },
            }}
            primaryButtonDetails={{
              title: 'add to basket',
              buttonStyles: {
                titleColor: 'white',
                buttonColor: '#00A289',
                fontSize: 12,
                borderRadius: 12,
                paddingVertical: 12,
                paddingHorizontal: 16,
              },
            }}
          />
        </Group>
        <Group title="Quick links">
          <View style={row}>
            <QuickLink title="Add new script" image={drawing('#00A289')} onPress={nothing} />
            <QuickLink title="Order again" image={drawing('#38A8AE')} onPress={nothing} />
            <QuickLink title="Find a clinic" image={drawing('#FF8E32')} onPress={nothing} />
          </View>
          <View style={row}>
            <QuickLink title="Add New Script" variant="horizontal" image={drawing('#00A289')} onPress={nothing} />
            <QuickLink title="Script History" variant="horizontal" image={drawing('#38A8AE')} onPress={nothing} />
          </View>
        </Group>
        <RoundedIconContainer size={48}>
          <AddIcon size={24} color="#38A8AE" />
        </RoundedIconContainer>
      </View>
    </>
  );
}
