import type { Store } from 'kad-contracts/stores';
import { openLinkIfAllowed } from 'kad-engine';
import { CustomText, Fonts, theme } from 'kad-ui-library';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { openContact } from '../../help/openContact';
import { SvgIcon } from '../../icons/SvgIcon';
import { ContactType } from '../constants';

const kinds = new Map<string, { icon: string; open?: (value: string) => void }>([
  [ContactType.MANAGER, { icon: 'ProfileIcon' }],
  [ContactType.PHONE, { icon: 'Phone', open: (number) => openLinkIfAllowed(`tel:${number}`) }],
  [ContactType.EMAIL, { icon: 'Message', open: (address) => openContact('email', address) }],
]);

export function StoreContacts({ store }: { store: Store }) {
  const contacts = (store.contact ?? []).flatMap(({ type, value }, place) => {
    const kind = kinds.get(type);
    return kind && value && value !== 'null' ? { ...kind, value, key: `${type}-${place}` } : [];
  });
  if (contacts.length === 0) return null;
  return (
    <View style={styles.block}>
      {contacts.map(({ key, icon, value, open }) => (
        <TouchableOpacity
          key={key}
          accessibilityRole={open ? 'link' : undefined}
          disabled={!open}
          onPress={() => open?.(value)}
          style={styles.contact}
        >
          <SvgIcon icon={icon} width={20} height={20} />
          <CustomText value={value} fontSize={12} fontFamily={Fonts.OpenSansRegular400} style={styles.value} />
          <SvgIcon icon="ChevronRight" />
        </TouchableOpacity>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  block: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    columnGap: 12,
    paddingVertical: 4,
    paddingHorizontal: 12,
    borderRadius: 15,
    backgroundColor: theme.colors.skyLight,
  },
  contact: { flexGrow: 1, maxWidth: '100%', minHeight: 44, flexDirection: 'row', alignItems: 'center' },
  value: { flexGrow: 1, flexShrink: 1, marginLeft: 10, marginRight: 4 },
});
