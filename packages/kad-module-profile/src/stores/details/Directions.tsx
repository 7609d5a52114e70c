import type { Coordinates } from 'kad-contracts/common';
import type { Store } from 'kad-contracts/stores';
import { KadModal, showToast, ToastyType } from 'kad-engine';
import { copyText } from 'kad-platform/clipboard';
import { mapAppsFor } from 'kad-platform/map-apps';
import type { MapApp } from 'kad-platform/map-apps/types';
import { CustomText, Fonts, ModalPresentationStyles, TouchRoom, theme } from 'kad-ui-library';
import { useState } from 'react';
import { ScrollView, StyleSheet, TouchableOpacity } from 'react-native';
import { SvgIcon } from '../../icons/SvgIcon';
import { NavItem } from '../../ui/NavItem';
import { addressOf, coordinatesOf } from '../storeRules';

/** The button, and the sheet of map apps that it opens. */
export function Directions({ store }: { store: Store }) {
  const [apps, setApps] = useState<MapApp[]>([]);
  const [isOpen, setIsOpen] = useState(false);
  const point = coordinatesOf(store);
  const close = () => setIsOpen(false);

  async function offerApps(to: Coordinates) {
    const found = await mapAppsFor(to).catch(() => undefined);
    if (!found) return;
    setApps(found.sort((one, other) => one.name.localeCompare(other.name)));
    setIsOpen(true);
  }

  async function copyAddress() {
    const isCopied = await copyText(addressOf(store) || `${point?.latitude}, ${point?.longitude}`).catch(() => false);
    close();
    if (isCopied) showToast({ message: 'Address copied to clipboard', type: ToastyType.Success });
  }

  return (
    <>
      <TouchableOpacity
        accessibilityRole="button"
        disabled={!point}
        onPress={() => point && offerApps(point)}
        style={[styles.button, !point && styles.disabled]}
      >
        <TouchRoom />
        <CustomText value="Directions" fontSize={14} fontFamily={Fonts.OpenSansSemiBold600} />
        <SvgIcon icon="Directions" />
      </TouchableOpacity>
      <KadModal
        title="Directions"
        isModalVisible={isOpen}
        setIsModalShown={setIsOpen}
        handleCloseButton={close}
        isModalTransparent
        modalPresentationStyle={ModalPresentationStyles.OverFullScreen}
        borderTopLeftRadius={30}
        borderTopRightRadius={30}
        displayDivider
      >
        <ScrollView contentContainerStyle={styles.apps}>
          {apps.map(({ id, name, open }) => (
            <NavItem key={id} title={name} height={48} isDividerShown onPress={() => open().then(close, close)} />
          ))}
          <NavItem title="Copy Address" height={48} isDividerShown onPress={copyAddress} />
        </ScrollView>
      </KadModal>
    </>
  );
}

const styles = StyleSheet.create({
  button: {
    width: 115,
    height: 32,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    borderRadius: 10,
    backgroundColor: theme.colors.skyLight,
  },
  disabled: { opacity: 0.5 },
  apps: { paddingTop: 10, paddingBottom: 50 },
});
